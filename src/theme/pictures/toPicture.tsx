import type { ImageSourcePropType } from 'react-native';
import { type PictureProps, ThemeImage } from '../ThemeImage';

/** Makes an image component. Without a dark image, both colour schemes show the light one. */
export const toPicture =
  (light: ImageSourcePropType, dark = light) =>
  (props: PictureProps) => <ThemeImage {...props} lightUri={light} darkUri={dark} />;
