import type { ElementType, PropsWithChildren } from 'react';

/** Its parts take the `fill` unless they have one, and the `color` where they say "currentColor". */
export type SvgProps = PropsWithChildren<{
  width: string;
  height: string;
  viewBox: string;
  color?: string;
  fill?: string;
}>;

export type PathProps = {
  d: string;
  fill?: string;
  fillOpacity?: number;
  fillRule?: 'evenodd';
  stroke?: string;
  strokeWidth?: number;
  strokeLinecap?: 'round';
  strokeLinejoin?: 'round';
};

// A browser draws these by itself.
export const Svg: ElementType<SvgProps> = 'svg';
export const Path: ElementType<PathProps> = 'path';
