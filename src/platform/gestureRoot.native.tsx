import { GestureHandlerRootView } from 'react-native-gesture-handler';
import type { GestureRoot as Type } from './gestureRoot';

export const GestureRoot: Type = ({ children }) => (
  <GestureHandlerRootView>{children}</GestureHandlerRootView>
);
