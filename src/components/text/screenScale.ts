import { Dimensions, PixelRatio } from 'react-native';

const window = Dimensions.get('window');

/**
 * Turns the sizes of a design into those of this phone's window, in whole physical pixels. Font
 * sizes follow the height.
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

/** Grows with the phone's font scale; given a limit, only once the scale has passed it. */
export const getSizeWithFontScaleApplied = (size: number, limit?: number) => {
  const fontScale = PixelRatio.getFontScale();
  return size * (limit === undefined ? fontScale : Math.max(fontScale / limit, 1));
};
