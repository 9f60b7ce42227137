import { AccessibilityInfo } from 'react-native';
import type { FocusScreenReader } from './screenReader';

export const focusScreenReader: FocusScreenReader = (element) =>
  AccessibilityInfo.sendAccessibilityEvent(element, 'focus');
