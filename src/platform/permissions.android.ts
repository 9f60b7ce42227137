import { type Permission, PermissionsAndroid, Platform } from 'react-native';
import type { RequestPhotoPermission } from './permissions';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

/** From Android 13 on, pictures have a permission of their own. */
const libraryPermission = (): Permission =>
  Number(Platform.Version) >= 33
    ? PERMISSIONS.READ_MEDIA_IMAGES
    : PERMISSIONS.WRITE_EXTERNAL_STORAGE;

export const requestPhotoPermission: RequestPhotoPermission = async (source) => {
  const answer = await PermissionsAndroid.request(
    source === 'camera' ? PERMISSIONS.CAMERA : libraryPermission(),
  );
  if (answer === RESULTS.GRANTED) {
    return 'granted';
  }
  return answer === RESULTS.NEVER_ASK_AGAIN ? 'blocked' : 'refused';
};
