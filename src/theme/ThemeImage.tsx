import type { ComponentProps } from 'react';
import {
  Animated,
  Image,
  type ImageLoadEvent,
  type ImageProps,
  type ImageSourcePropType,
} from 'react-native';
import { ColorSchemas } from '@/config/appearance';
import { useTheme } from './ThemeProvider';

export type PictureProps = Omit<ImageProps, 'source' | 'style'> & {
  /** Set it if the style has animated values. */
  isAnimated?: boolean;
  style?: ComponentProps<typeof Animated.Image>['style'];
};

/** In browsers the load event lacks the image's natural size, but `source` has it. */
const withSize = (event: ImageLoadEvent, source: ImageSourcePropType) =>
  event.nativeEvent.source
    ? event
    : { ...event, nativeEvent: { source: source as ImageLoadEvent['nativeEvent']['source'] } };

/** Shows the image for the current colour scheme, or nothing if there is none. */
export const ThemeImage = ({
  lightUri,
  darkUri,
  isAnimated = false,
  onLoad,
  ...rest
}: PictureProps & { lightUri?: ImageSourcePropType; darkUri?: ImageSourcePropType }) => {
  const { colorSchema } = useTheme();
  const source = colorSchema === ColorSchemas.LIGHT ? lightUri : darkUri;
  if (!source) return null;

  const Picture = (isAnimated ? Animated.Image : Image) as typeof Animated.Image;
  return (
    <Picture
      {...rest}
      source={source}
      onLoad={onLoad && ((event) => onLoad(withSize(event, source)))}
    />
  );
};
