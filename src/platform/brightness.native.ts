import { getBrightnessAsync, setBrightnessAsync } from 'expo-brightness';
import type { Brightness } from './brightness';

export const brightness: Brightness = {
  getLevel: getBrightnessAsync,
  setLevel: setBrightnessAsync,
};
