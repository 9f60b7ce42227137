import type { JSXElementConstructor } from 'react';
import LibrarySvg, { Path as LibraryPath } from 'react-native-svg';
import type { PathProps, SvgProps } from './svg';

export const Svg: JSXElementConstructor<SvgProps> = LibrarySvg;
export const Path: JSXElementConstructor<PathProps> = LibraryPath;
