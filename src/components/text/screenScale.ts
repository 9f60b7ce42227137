import { Dimensions, PixelRatio } from 'react-native';

const window = Dimensions.get('window');

/**
 * Converts the sizes of a design to this phone's screen, rounded to whole pixels. Font sizes follow
 * the height.
 */
export const generateCustomScaleObject = (designWidth: number, designHeight: number) => {
  const scaleTo = (windowSize: number, designSize: number) => (size: number) =>
    PixelRatio.roundToNearestPixel((size * windowSize) / designSize);
  const getHeightWithScaleFactor = scaleTo(window.height, designHeight);
  return {
    getWidthWithScaleFactor: scaleTo(window.width, designWidth),
    getHeightWithScaleFactor,
    getFontWithScaleFactor: getHeightWithScaleFactor,
  };
};

export const { getWidthWithScaleFactor, getHeightWithScaleFactor, getFontWithScaleFactor } =
  generateCustomScaleObject(414, 900);

/** Scales a size with the phone's font scale. With a limit, only a font scale above it counts. */
export const getSizeWithFontScaleApplied = (size: number, limit?: number) => {
  const fontScale = PixelRatio.getFontScale();
  return size * (limit === undefined ? fontScale : Math.max(fontScale / limit, 1));
};
