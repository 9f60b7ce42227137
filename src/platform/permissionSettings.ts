import { Linking } from 'react-native';
import { isAndroid, isIOS } from './system';

/** Shows the app's page in the phone's settings; a browser has none to show. */
export const openAppSettings = async () => {
  if (isAndroid() || isIOS()) {
    await Linking.openSettings();
  }
};
