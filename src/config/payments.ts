/** The parts of payment paths that name the method. */
export const PaymentMethods = {
  PAYPAL: 'paypal',
  RAIL_CARDS_PAYPAL: 'railcards/paypal',
  CHANGEOVER_PAYPAL: 'changeovers/paypal',
  APPLE_PAY: 'apple-pay',
  RAIL_CARDS_APPLE_PAY: 'railcards/apple-pay',
  CHANGEOVER_APPLE_PAY: 'changeovers/apple-pay',
  GOOGLE_PAY: 'google-pay',
  RAIL_CARDS_GOOGLE_PAY: 'railcards/google-pay',
  CHANGEOVER_GOOGLE_PAY: 'changeovers/google-pay',
} as const;
/**
 * Some values hold a slash, such as 'railcards/paypal', and fill two path segments. Encoding the
 * whole value as one segment would turn the slash into %2F and change the path.
 */
export type PaymentMethods = (typeof PaymentMethods)[keyof typeof PaymentMethods];

/**
 * Not interchangeable with `PaymentMethods`: 'apple-pay' and 'google-pay' are the same in both,
 * but PayPal is 'paypal-checkout' here and 'paypal' there.
 */
export const PaymentType = {
  VOUCHER: 'cocs-voucher',
  STORED_CARD: 'paypoint-stored',
  CARD: 'paypoint-card',
  PAY360_HOSTED: 'pay360-hosted',
  PAYPAL: 'paypal-checkout',
  VISA_CHECKOUT: 'visa-checkout',
  AMAZON_PAY: 'amazon-pay',
  APPLE_PAY: 'apple-pay',
  GOOGLE_PAY: 'google-pay',
} as const;
export type PaymentType = (typeof PaymentType)[keyof typeof PaymentType];

/**
 * The cancellation text is the same for PayPal, Apple Pay and Google Pay. It tells that the
 * customer cancelled, but not in which wallet.
 */
export const PayPalCodes = {
  USER_CANCELLATION: 'USER_CANCELLATION',
} as const;
export type PayPalCodes = (typeof PayPalCodes)[keyof typeof PayPalCodes];

export const ApplePayCodes = {
  USER_CANCELLATION: 'USER_CANCELLATION',
  NOT_SUPPORTED_NETWORKS: 'NOT_SUPPORTED_NETWORKS',
} as const;
export type ApplePayCodes = (typeof ApplePayCodes)[keyof typeof ApplePayCodes];

/**
 * Has the same members as `ApplePayCodes`, so the compiler accepts one for the other.
 */
export const GooglePayCodes = {
  USER_CANCELLATION: 'USER_CANCELLATION',
  NOT_SUPPORTED_NETWORKS: 'NOT_SUPPORTED_NETWORKS',
} as const;
export type GooglePayCodes = (typeof GooglePayCodes)[keyof typeof GooglePayCodes];

/** The result of checking whether an order, changeover or railcard was paid already. */
export const PaymentValidation = {
  PAYMENT_EXISTS: 1,
  NO_PAYMENT: 2,
  ERROR: 3,
  ERROR_TIMEOUT: 4,
} as const;
/**
 * All four results are truthy, `NO_PAYMENT` and the errors included, so compare with the
 * constants. An error leaves open whether a payment exists; treating it like `NO_PAYMENT` could
 * lead to paying twice.
 */
export type PaymentValidation = (typeof PaymentValidation)[keyof typeof PaymentValidation];

/**
 * Names the scheme without saying credit or debit. 'VISA' is not a `PAYMENT_CARD_TYPE` value,
 * since that set has `VISA_CREDIT` and `VISA_DEBIT` instead, while 'AMEX' and 'MASTERCARD' occur
 * in both.
 */
export const CardSchemes = {
  AMEX: 'AMEX',
  MASTERCARD: 'MASTERCARD',
  VISA: 'VISA',
} as const;
export type CardSchemes = (typeof CardSchemes)[keyof typeof CardSchemes];

/**
 * One scheme can appear under several values: `MC_CREDIT`, `MC_DEBIT` and `MASTERCARD` sit side by
 * side, so a check for a single one of them misses the others.
 */
export const PAYMENT_CARD_TYPE = {
  AMEX: 'AMEX',
  DINERS: 'DINERS',
  DISCOVER: 'DISCOVER',
  ELECTRON: 'ELECTRON',
  JCB: 'JCB',
  LASER: 'LASER',
  MAESTRO: 'MAESTRO',
  MC_CREDIT: 'MC_CREDIT',
  MC_DEBIT: 'MC_DEBIT',
  SOLO: 'SOLO',
  SWITCH: 'SWITCH',
  VISA_CREDIT: 'VISA_CREDIT',
  VISA_DEBIT: 'VISA_DEBIT',
  MASTERCARD: 'MASTERCARD',
} as const;
export type PAYMENT_CARD_TYPE = (typeof PAYMENT_CARD_TYPE)[keyof typeof PAYMENT_CARD_TYPE];

/**
 * A further spelling of the payment methods, in camel case: Apple Pay is 'applePay' here but
 * 'apple-pay' in `PaymentType`. The key `PAY_PAL` has an underscore, unlike `PAYPAL` elsewhere.
 */
export const ORDER_PAYMENT_KEY = {
  AMAZON_PAY: 'amazonPay',
  APPLE_PAY: 'applePay',
  CARDS: 'cards',
  GOOGLE_PAY: 'googlePay',
  HOSTED_CARDS: 'hostedCards',
  PAY_PAL: 'paypal',
  WARRANTS: 'warrants',
} as const;
export type ORDER_PAYMENT_KEY = (typeof ORDER_PAYMENT_KEY)[keyof typeof ORDER_PAYMENT_KEY];

export const PaymentCommonError = {
  UNEXPECTED: 'UnexpectedError',
  CANCELLED: 'CancelledError',
  SAVE_CARD: 'SaveCardError',
} as const;
export type PaymentCommonError = (typeof PaymentCommonError)[keyof typeof PaymentCommonError];

/** Sent with voucher payments when the customer gave no phone number. */
export const CUSTOMER_PHONE_BLANK = '00000000000';

/** The currency of all wallet payments. */
export const BRAINTREE_CURRENCIES = { GBP: 'GBP' } as const;

/**
 * The three-letter and two-letter ISO codes of the same country. They are not interchangeable, so
 * choose by the receiver.
 */
export const COUNTRY_CODES = {
  /** In billing addresses for the card provider. */
  GBR: 'GBR',
  /** For the wallets and in the addresses of saved cards. */
  GB: 'GB',
} as const;
