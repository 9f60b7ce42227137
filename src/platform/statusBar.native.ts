import { StatusBar, type StatusBarProps } from 'react-native';
import type { StatusBarStack } from './statusBar';

export const statusBar: StatusBarStack = {
  push: (entry) => StatusBar.pushStackEntry({ ...entry, animated: true }),
  pop: (entry) => StatusBar.popStackEntry(entry as StatusBarProps),
};
