/**
 * Sorts the failures of a changeover into common ones, those of the search and that of the
 * creation, and lists the ways to pay. The three error objects share no text, so a name belongs to
 * one group only, and code that handles a whole step needs the common type joined with the step's
 * own.
 */
export const ChangeoverCommonError = {
  UNEXPECTED: 'UnexpectedError',
  CANCELLED: 'CancelledError',
  VOUCHER: 'VoucherError',
  TIMEOUT: 'TimeoutError',
} as const;
export type ChangeoverCommonError =
  (typeof ChangeoverCommonError)[keyof typeof ChangeoverCommonError];

export const ChangeoverSearchError = {
  NOT_FOUND: 'FareNotFoundError',
  CANNOT_BE_FULFILLED: 'CannotBeFulfilledAsQorbError',
} as const;
export type ChangeoverSearchError =
  (typeof ChangeoverSearchError)[keyof typeof ChangeoverSearchError];

export const ChangeoverCreateError = {
  AUTH: 'AuthError',
} as const;
export type ChangeoverCreateError =
  (typeof ChangeoverCreateError)[keyof typeof ChangeoverCreateError];

export const ChangeoverPaymentType = {
  AMAZON_PAY: 'amazon-pay',
  APPLE_PAY: 'apple-pay',
  GOOGLE_PAY: 'google-pay',
  CARD: 'card',
  HOSTED_CARD: 'hosted-card',
  PAY_PAL: 'paypal',
  VOUCHER: 'voucher',
} as const;
export type ChangeoverPaymentType =
  (typeof ChangeoverPaymentType)[keyof typeof ChangeoverPaymentType];
