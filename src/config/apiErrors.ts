/** Error codes of the HTTP client for a timeout and for a missing response. */
export const NETWORK_TIMEOUT_CODE = 'ECONNABORTED';
export const NETWORK_ERROR_MESSAGE = 'Network Error';

/** The ends of message ids under "api.error.". */
export const APIErrorMessage = {
  UNSPECIFIED: 'unspecified',
  EMAIL_IN_USE: 'email-in-use',
  INVALID_POSTCODE: 'invalid-postcode',
  LOGIN_AUTH_FAILED: 'login-auth-failed',
  LOGIN_MAX_ATTEMPTS_REACHED: 'login-max-attempts-reached',
  LOGIN_ACCOUNT_DORMANT: 'login-account-dormant',
  LOGIN_ACCOUNT_LOCKED: 'login-account-locked',
  NETWORK_FAIL: 'network-fail',
  SMARTCARD_REQUEST_FAIL: 'smartcard-request-fail',
  NO_ORDER_ID: 'no-order-id',
  NO_RAILCARD_ID: 'no-railcard-id',
  DDM_MAX_REACHED: 'ddm-max-reached',
  ONE_CLICK_MAX_REACHED: 'one-click-max-reached',
  FAVORITE_MAX_REACHED: 'favorite-max-reached',
  ADDRESS_SETUP: 'address-setup',
  ADDRESS_SELECT: 'address-select',
  NOTIFICATION_SETUP: 'notification-setup',
  REPAYMENT_SETUP: 'repayment-setup',
  OCDR_SETUP: 'ocdr-setup',
  RESET_REPAYMENT: 'reset-repayment',
  ASSISTANCE_CANCELLED: 'assistance-cancelled',
  UNKNOWN: 'unknown',
} as const;
export type APIErrorMessage = (typeof APIErrorMessage)[keyof typeof APIErrorMessage];

/** The back end's error codes for a refused addition to the basket. */
export const API_ERROR_CODES = {
  tripsLimit: '7001',
  noAvailability: '12000',
  promoAlreadyInUse: '0',
} as const;
export type API_ERROR_CODES = (typeof API_ERROR_CODES)[keyof typeof API_ERROR_CODES];

/** Error codes of the request for the app's configuration. */
export const AppVersioningErrorCodes = {
  blacklisted: 'blacklisted',
  maintenance: 'maintenance',
  timeout: 'ECONNABORTED',
} as const;
export type AppVersioningErrorCodes =
  (typeof AppVersioningErrorCodes)[keyof typeof AppVersioningErrorCodes];
