import { designName, modelId, modelName } from 'expo-device';
import { Platform } from 'react-native';

/** The model of the phone, not the one phone: "iPhone15,3", "oriole". */
export const deviceModel: string = modelId ?? designName ?? modelName ?? 'unknown';

/** "android", "ios" or "web". */
export const operatingSystem = Platform.OS;
