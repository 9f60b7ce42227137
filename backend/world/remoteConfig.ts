import { FirebaseRemoteConfig } from '@/config/remoteConfig';

/** The published values, all of them texts; tests and developers change them in place. */
export const createRemoteConfig = (): Record<string, string> => ({
  [FirebaseRemoteConfig.APPLE_PAY]: 'true',
  [FirebaseRemoteConfig.GOOGLE_PAY]: 'true',
  [FirebaseRemoteConfig.ENABLE_TMJ_FF]: 'true',
  [FirebaseRemoteConfig.OS_FLAG]: 'true',
  [FirebaseRemoteConfig.ENABLE_OVAL]: 'true',
});
