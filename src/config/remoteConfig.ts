export const FirebaseRemoteConfig = {
  OS_FLAG: 'OSFlag',
  MY_STATIONS: 'MyStations',
  GOOGLE_PAY: 'GooglePay',
  APPLE_PAY: 'ApplePay',
  PROMOTIONAL_MESSAGE: 'PromotionalMessage',
  MAGAZINE: 'Magazine',
  ENABLE_TMJ_FF: 'enableTrackMyJourney',
  ENABLE_OVAL: 'enableOval',
} as const;
export type FirebaseRemoteConfig = (typeof FirebaseRemoteConfig)[keyof typeof FirebaseRemoteConfig];

/** Minimum milliseconds between two requests. */
export const FIREBASE_REMOTE_CONFIG_CACHE = 3600000;
