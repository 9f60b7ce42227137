import type { ImageSourcePropType } from 'react-native';
import { type PictureProps, ThemeImage } from '../ThemeImage';

/** A picture of its own for the dark scheme, or the same one for both. */
export const toPicture =
  (light: ImageSourcePropType, dark = light) =>
  (props: PictureProps) => <ThemeImage {...props} lightUri={light} darkUri={dark} />;
