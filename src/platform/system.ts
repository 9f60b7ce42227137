import { Linking, Platform } from 'react-native';

/** In a browser, both functions return false. */
export const isAndroid = () => Platform.OS === 'android';
export const isIOS = () => Platform.OS === 'ios';

export const canOpenAddress = (address: string) => Linking.canOpenURL(address);

/** Opens the address in the app that handles it. */
export const openAddress = async (address: string) => {
  await Linking.openURL(address);
};

/** Opens the app's page in the phone's settings. Does nothing in a browser. */
export const openAppSettings = async () => {
  if (isAndroid() || isIOS()) {
    await Linking.openSettings();
  }
};
