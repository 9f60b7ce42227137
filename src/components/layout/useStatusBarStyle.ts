import { useIsFocused } from '@react-navigation/native';
import type { BarStyles } from '@/config/appearance';
import { useStatusBarEntry } from './useStatusBarInitialStyle';

/** A screen's own status bar while it has the focus; what is not given follows the colour scheme. */
export const useStatusBarDynamicStyle = (
  barStyle?: BarStyles,
  backgroundColor?: string,
  hidden?: boolean,
) => useStatusBarEntry(useIsFocused(), { barStyle, backgroundColor, hidden });
