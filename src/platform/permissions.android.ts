import { type Permission, PermissionsAndroid, Platform } from 'react-native';
import type { RequestPhotoPermission } from './permissions';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

/** Since Android 13 there has been a separate permission for pictures. */
const libraryPermission = (): Permission =>
  Number(Platform.Version) >= 33
    ? PERMISSIONS.READ_MEDIA_IMAGES
    : PERMISSIONS.WRITE_EXTERNAL_STORAGE;

export const requestPhotoPermission: RequestPhotoPermission = async (source) => {
  const result = await PermissionsAndroid.request(
    source === 'camera' ? PERMISSIONS.CAMERA : libraryPermission(),
  );
  if (result === RESULTS.GRANTED) {
    return 'granted';
  }
  return result === RESULTS.NEVER_ASK_AGAIN ? 'blocked' : 'refused';
};
