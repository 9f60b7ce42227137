import { designName, modelId, modelName, osVersion } from 'expo-device';
import { Platform } from 'react-native';

/** The model of the phone, not the one phone: "iPhone15,3", "oriole". */
export const deviceModel: string = modelId ?? designName ?? modelName ?? 'unknown';

/** "android", "ios" or "web". */
export const operatingSystem = Platform.OS;

/** Such as "14" or "17.2"; empty where it is not known. */
export const operatingSystemVersion = osVersion ?? '';
