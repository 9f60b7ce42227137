/** What the HTTP client reports when a request ran out of time or got no answer. */
export const NETWORK_TIMEOUT_CODE = 'ECONNABORTED';
export const NETWORK_ERROR_MESSAGE = 'Network Error';

/** Each value ends a message id under "api.error.". */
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
  UNKNOWN: 'unknown',
} as const;
export type APIErrorMessage = (typeof APIErrorMessage)[keyof typeof APIErrorMessage];

/** Codes with which the back end refuses to add to the basket. */
export const API_ERROR_CODES = {
  tripsLimit: '7001',
  noAvailability: '12000',
  promoAlreadyInUse: '0',
} as const;
export type API_ERROR_CODES = (typeof API_ERROR_CODES)[keyof typeof API_ERROR_CODES];

/** Codes of a refused app-configuration request. */
export const AppVersioningErrorCodes = {
  blacklisted: 'blacklisted',
  maintenance: 'maintenance',
  timeout: 'ECONNABORTED',
} as const;
export type AppVersioningErrorCodes =
  (typeof AppVersioningErrorCodes)[keyof typeof AppVersioningErrorCodes];
