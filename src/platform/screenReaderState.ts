import { AccessibilityInfo } from 'react-native';
import { isAndroid, isIOS } from './system';

/** A browser does not tell, and its pages need not know. */
export const isScreenReaderOn = async () =>
  (isAndroid() || isIOS()) && AccessibilityInfo.isScreenReaderEnabled();
