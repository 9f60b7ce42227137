import { useIsFocused } from '@react-navigation/native';
import type { BarStyles } from '@/config/appearance';
import { useStatusBarEntry } from './useStatusBarInitialStyle';

/**
 * Styles the status bar while the screen has the focus; what is left out follows the colour scheme.
 */
export const useStatusBarDynamicStyle = (
  barStyle?: BarStyles,
  backgroundColor?: string,
  hidden?: boolean,
) => useStatusBarEntry(useIsFocused(), { barStyle, backgroundColor, hidden });
