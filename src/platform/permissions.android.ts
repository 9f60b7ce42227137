import { type Permission, PermissionsAndroid, Platform } from 'react-native';
import type { RequestPhotoPermission } from './permissions';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

/** Any of them is enough: since Android 14 the customer can also allow selected photos only. */
const getLibraryPermissions = (): Permission[] => {
  const version = Number(Platform.Version);
  if (version >= 34) {
    return [PERMISSIONS.READ_MEDIA_IMAGES, PERMISSIONS.READ_MEDIA_VISUAL_USER_SELECTED];
  }
  return [version === 33 ? PERMISSIONS.READ_MEDIA_IMAGES : PERMISSIONS.WRITE_EXTERNAL_STORAGE];
};

export const requestPhotoPermission: RequestPhotoPermission = async (source) => {
  const permissions = source === 'camera' ? [PERMISSIONS.CAMERA] : getLibraryPermissions();
  // Who has selected photos before would otherwise have to select them at every request.
  const held = await Promise.all(permissions.map((name) => PermissionsAndroid.check(name)));
  if (held.includes(true)) {
    return 'granted';
  }
  const answers = Object.values(await PermissionsAndroid.requestMultiple(permissions));
  if (answers.includes(RESULTS.GRANTED)) {
    return 'granted';
  }
  return answers.includes(RESULTS.NEVER_ASK_AGAIN) ? 'blocked' : 'refused';
};
