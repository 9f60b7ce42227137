import { Linking, Platform } from 'react-native';

/** Both are fixed for a build; in a browser neither holds. */
export const isAndroid = () => Platform.OS === 'android';
export const isIOS = () => Platform.OS === 'ios';

export const canOpenAddress = (address: string) => Linking.canOpenURL(address);

/** Hands the address to whichever application of the phone owns it. */
export const openAddress = async (address: string) => {
  await Linking.openURL(address);
};
