import { AccessibilityInfo } from 'react-native';
import type { FocusScreenReader, OnScreenReaderChange } from './screenReader';

export const focusScreenReader: FocusScreenReader = (element) =>
  AccessibilityInfo.sendAccessibilityEvent(element, 'focus');

/** On phones, the screen reader can move without taking the keyboard's focus from a field. */
export const isTyping = () => false;

export const isScreenReaderOn = () => AccessibilityInfo.isScreenReaderEnabled();

export const onScreenReaderChange: OnScreenReaderChange = (listener) => {
  const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener);
  return () => subscription.remove();
};
