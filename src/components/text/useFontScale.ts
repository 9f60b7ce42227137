import { useState } from 'react';
import { PixelRatio } from 'react-native';
import { SystemFontSizes } from '@/config/appearance';

/** The phone's font scale, read once when the component mounts. */
export const useFontScale = () => {
  const [fontScale] = useState(() => PixelRatio.getFontScale());
  return { fontScale, isLargeFont: fontScale >= SystemFontSizes.LARGE };
};
