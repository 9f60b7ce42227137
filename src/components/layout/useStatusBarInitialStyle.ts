import { useEffect } from 'react';
import { BarStyles, ColorSchemas } from '@/config/appearance';
import { whenIdle } from '@/platform/idle';
import { type StatusBarEntry, statusBar } from '@/platform/statusBar';
import { useTheme } from '@/theme/ThemeProvider';

export const useStatusBarEntry = (isShown: boolean, given: Partial<StatusBarEntry> = {}) => {
  const { colorSchema, semantic } = useTheme();
  const {
    barStyle = colorSchema === ColorSchemas.DARK ? BarStyles.LIGHT : BarStyles.DARK,
    backgroundColor = semantic.background.app,
    hidden,
  } = given;

  useEffect(() => {
    if (!isShown) {
      return;
    }
    let entry: unknown;
    let isOver = false;
    whenIdle(() => {
      if (!isOver) {
        entry = statusBar.push({ barStyle, backgroundColor, hidden });
      }
    });
    return () => {
      isOver = true;
      if (entry) {
        statusBar.pop(entry);
      }
    };
  }, [isShown, barStyle, backgroundColor, hidden]);
};

/** The app's default status bar, for the root component. */
export const useStatusBarInitialStyle = () => useStatusBarEntry(true);
