import { useState } from 'react';
import { PixelRatio } from 'react-native';
import { SystemFontSizes } from '@/config/appearance';

/** The phone's font scale when the element is first shown. */
export const useFontScale = () => {
  const [fontScale] = useState(() => PixelRatio.getFontScale());
  return { fontScale, isLargeFont: fontScale >= SystemFontSizes.LARGE };
};
