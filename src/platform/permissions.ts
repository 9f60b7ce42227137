/** "blocked": the phone does not ask any more, only its settings help. */
export type PermissionAnswer = 'granted' | 'refused' | 'blocked';

/** Asks the customer, where Android wants it, before the camera or the photos are opened. */
export type RequestPhotoPermission = (source: 'camera' | 'library') => Promise<PermissionAnswer>;

/** Browsers and iPhones ask by themselves. */
export const requestPhotoPermission: RequestPhotoPermission = async () => 'granted';
