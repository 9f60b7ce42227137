/*
 * Hands both calls to the library, with the screen's name as the key.
 */
import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';
import type { ScreenCapture } from './screenCapture';

export const screenCapture: ScreenCapture = {
  block: preventScreenCaptureAsync,
  allow: allowScreenCaptureAsync,
};
