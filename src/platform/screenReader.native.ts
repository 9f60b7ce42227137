import { AccessibilityInfo } from 'react-native';
import type { FocusScreenReader } from './screenReader';

export const focusScreenReader: FocusScreenReader = (element) =>
  AccessibilityInfo.sendAccessibilityEvent(element, 'focus');

/** A phone's screen reader moves on its own; the field keeps the keyboard. */
export const isTyping = () => false;
