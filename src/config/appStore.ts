/** Add the app's store id to the end. */
export const StoreLinks = {
  ANDROID: 'https://play.google.com/store/apps/details?id=',
  IOS: 'itms-apps://apps.apple.com/tr/app/',
} as const;

export const Rating = {
  MIN_APP_VISITS: 3,
  MIN_MONTH_DELAY: 3,
} as const;
