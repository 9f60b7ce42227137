/**
 * Choices and limits for one-click Delay Repay: how the customer is notified, how compensation is
 * paid, and times of day in minutes.
 */
export const OCDRSetupNotificationOptions = {
  EMAIL: 'EMAIL',
  APP_NOTIFICATION: 'APP_NOTIFICATION',
  EMAIL_AND_APP_NOTIFICATION: 'EMAIL_AND_APP_NOTIFICATION',
  NONE: 'NONE',
} as const;
export type OCDRSetupNotificationOptions =
  (typeof OCDRSetupNotificationOptions)[keyof typeof OCDRSetupNotificationOptions];

/**
 * The keys do not predict the values: `BANK_TRANSFER` is 'bacs' and `CHARITY` is 'rail-charity'.
 */
export const OCDRCompensationMethods = {
  E_VOUCHER: 'e-vouchers',
  PAYPAL: 'paypal',
  BANK_TRANSFER: 'bacs',
  CHARITY: 'rail-charity',
} as const;
export type OCDRCompensationMethods =
  (typeof OCDRCompensationMethods)[keyof typeof OCDRCompensationMethods];

/** From this number of journeys on, the customer sees their number and the limit. */
export const OCDR_JOURNEYS_DISPLAY_NUM = 40;

/**
 * 22 × 60 = 1320; the constant below is 2 × 60 = 120.
 */
export const HOURS_22_TO_MINS = 1320;
export const HOURS_2_TO_MINS = 120;
