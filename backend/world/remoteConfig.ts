import { FirebaseRemoteConfig } from '@/config/remoteConfig';

/** All values are texts. Tests and developers may change the object directly. */
export const createRemoteConfig = (): Record<string, string> => ({
  [FirebaseRemoteConfig.APPLE_PAY]: 'true',
  [FirebaseRemoteConfig.GOOGLE_PAY]: 'true',
  [FirebaseRemoteConfig.ENABLE_TMJ_FF]: 'true',
  [FirebaseRemoteConfig.OS_FLAG]: 'true',
  [FirebaseRemoteConfig.ENABLE_OVAL]: 'true',
});
