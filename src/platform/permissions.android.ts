import { PermissionsAndroid, Platform } from 'react-native';
import type { RequestPhotoPermission } from './permissions';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

export const requestPhotoPermission: RequestPhotoPermission = async (source) => {
  // Since Android 13 the phone's own picker gives the app what the customer chooses, and nothing else.
  if (source === 'library' && Number(Platform.Version) >= 33) {
    return 'granted';
  }
  const name = source === 'camera' ? PERMISSIONS.CAMERA : PERMISSIONS.WRITE_EXTERNAL_STORAGE;
  const answer = await PermissionsAndroid.request(name);
  if (answer === RESULTS.GRANTED) {
    return 'granted';
  }
  return answer === RESULTS.NEVER_ASK_AGAIN ? 'blocked' : 'refused';
};
