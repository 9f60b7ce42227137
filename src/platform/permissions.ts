/** "blocked" means that the phone does not ask again, and only its settings can change it. */
export type PermissionAnswer = 'granted' | 'refused' | 'blocked';

/** Asks for permission on Android. Call it before opening the camera or the photo library. */
export type RequestPhotoPermission = (source: 'camera' | 'library') => Promise<PermissionAnswer>;

/** Browsers and iOS ask by themselves. */
export const requestPhotoPermission: RequestPhotoPermission = async () => 'granted';
