import { AccessibilityInfo } from 'react-native';
import type { Announce } from './announce';

export const announce: Announce = (text) => {
  setTimeout(() => AccessibilityInfo.announceForAccessibility(text));
};
