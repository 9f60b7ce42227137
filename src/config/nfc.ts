/** Constants of the native module that reads and writes smartcards. Times are in milliseconds. */
export const NFC = {
  EVENT_NAME: 'QUAV_NFC_EVENT',
  SCAN_TIMEOUT: 30000,
  A11Y_NFC_ALERT_DELAY: 3000,
  NO_TRANSACTION: 'NO_TRANSACTION',
  RETRY_ERROR: 'ERROR_ON_ERROR_RETRYING',
} as const;

/**
 * The numbers are not flags that can be combined: 1 for viewing and 2 for loading add up to 3,
 * which is `FLEXI_ACTIVATION`, while viewing with loading is 4. Counting starts at 1, so no mode
 * is falsy.
 */
export const NFCModes = {
  VIEWING_PRODUCTS: 1,
  LOADING_PRODUCTS: 2,
  FLEXI_ACTIVATION: 3,
  VIEWING_AND_LOADING_PRODUCTS: 4,
} as const;
export type NFCModes = (typeof NFCModes)[keyof typeof NFCModes];

/**
 * Each value repeats its key. Viewing with loading has a completion name of its own,
 * `ON_VIEW_AND_LOAD_COMPLETE`, so a listener for `ON_LOAD_COMPLETE` or `ON_READ_COMPLETE` does not
 * match it.
 */
export const NativeEvents = {
  NFC_STARTED: 'NFC_STARTED',
  NFC_STOPPED: 'NFC_STOPPED',
  ON_CANCEL: 'ON_CANCEL',
  ON_PAUSE: 'ON_PAUSE',
  ON_CARD_DETECTED: 'ON_CARD_DETECTED',
  ON_ISRN_READ: 'ON_ISRN_READ',
  ON_LOAD_COMPLETE: 'ON_LOAD_COMPLETE',
  ON_VIEW_AND_LOAD_COMPLETE: 'ON_VIEW_AND_LOAD_COMPLETE',
  ON_LOG: 'ON_LOG',
  ON_READ_ERROR: 'ON_READ_ERROR',
  ON_READ_COMPLETE: 'ON_READ_COMPLETE',
  ON_FLEXI_COMPLETE: 'ON_FLEXI_COMPLETE',
  ON_RESUME: 'ON_RESUME',
  ON_PAYMENT_SUCCESS: 'ON_PAYMENT_SUCCESS',
} as const;
export type NativeEvents = (typeof NativeEvents)[keyof typeof NativeEvents];

/**
 * `NFC.RETRY_ERROR` and `NFC.NO_TRANSACTION` are not part of this set, so a check against these
 * two values does not cover them.
 */
export const NFCErrors = {
  ERROR_RTD_NOT_PERFORMED: 'ERROR_RTD_NOT_PERFORMED',
  ERROR_RTD_NO_TXN: 'ERROR_RTD_NO_TXN',
} as const;
export type NFCErrors = (typeof NFCErrors)[keyof typeof NFCErrors];
