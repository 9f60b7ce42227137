import {
  designName,
  deviceName as givenName,
  manufacturer,
  modelId,
  modelName,
  osVersion,
} from 'expo-device';
import { Platform } from 'react-native';

/** The phone's model, such as "iPhone15,3" or "oriole". */
export const deviceModel: string = modelId ?? designName ?? modelName ?? 'unknown';

/** Such as "Apple". */
export const deviceManufacturer: string = manufacturer ?? 'unknown';

/** The name that the customer gave the phone, or else the model's. */
export const deviceName: string = givenName ?? modelName ?? deviceModel;

/** "android", "ios" or "web". */
export const operatingSystem = Platform.OS;

/** Such as "14" or "17.2"; empty if unknown. */
export const operatingSystemVersion = osVersion ?? '';
