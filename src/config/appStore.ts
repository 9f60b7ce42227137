/** The store identifier follows the address. */
export const StoreLinks = {
  ANDROID: 'https://play.google.com/store/apps/details?id=',
  IOS: 'itms-apps://apps.apple.com/tr/app/',
} as const;

/** When the rating prompt may show. */
export const Rating = {
  MIN_APP_VISITS: 3,
  MIN_MONTH_DELAY: 3,
} as const;
