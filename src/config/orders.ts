/**
 * States, delivery codes, timings and limits for orders, from the basket to the ticket wallet.
 * Delivery is described by three kinds of value: type texts, display names and five-digit
 * fulfilment codes, and none of them can stand in for another. Durations come in different units,
 * which the names end with: `DAYS`, `MIN` or `MS`.
 */
export const OrderStates = {
  INCOMPLETE: 'Incomplete',
  COMPLETE: 'Complete',
  EXPIRED: 'Expired',
  PENDING: 'Pending',
  REFUNDED: 'Refunded',
  UNDER_REVIEW: 'UnderReview',
  FULFILLED: 'Fulfilled',
  FRAUD: 'Fraud',
  AMENDING: 'Amending',
} as const;
export type OrderStates = (typeof OrderStates)[keyof typeof OrderStates];

export const OrderDeliveryType = {
  QORB: 'qorb',
  SMARTCARD: 'the-vexo-smartcard',
  STATION: 'collect-from-station',
  ETICKET: 'e-ticket',
} as const;
export type OrderDeliveryType = (typeof OrderDeliveryType)[keyof typeof OrderDeliveryType];

/**
 * Each key equals its value, so looking up a known name returns the name itself and an unknown one
 * gives `undefined`. 'the vexo smartcard' is written with spaces here but with hyphens in
 * `OrderDeliveryType`.
 */
export const OrderDeliveryName = {
  'Royal Mail Special Delivery': 'Royal Mail Special Delivery',
  'Royal Mail Recorded Delivery': 'Royal Mail Recorded Delivery',
  'Collect from station': 'Collect from station',
  '1st Class Mail': '1st Class Mail',
  'the vexo smartcard': 'the vexo smartcard',
  eTicket: 'eTicket',
  qorb: 'qorb',
} as const;
export type OrderDeliveryName = (typeof OrderDeliveryName)[keyof typeof OrderDeliveryName];

/**
 * The codes are texts and their leading zeros count: '00001' turned into a number becomes 1 and no
 * longer matches. The sequence skips '00008'.
 */
export const FULFILMENT_METHOD = {
  SMARTCARD: '00001',
  M_TICKET: '00002',
  SELF_PRINT: '00003',
  PAPER_ROLL: '00004',
  TOD: '00005',
  E_TICKET: '00006',
  QORB: '00007',
  CCST: '00009',
} as const;
export type FULFILMENT_METHOD = (typeof FULFILMENT_METHOD)[keyof typeof FULFILMENT_METHOD];

/** The same codes under the names that the delivery models use. */
export const FulfilmentType = {
  COLLECTION: '00005',
  E_TICKET: '00006',
  POSTAL: '00009',
  PRINT_AT_HOME: '00003',
  SMARTCARD: '00001',
  QORB: '00007',
} as const;
/**
 * Covers fewer codes than `FULFILMENT_METHOD`: '00002' and '00004' have no name here. `COLLECTION`
 * is the code of `TOD`, and `POSTAL` is that of `CCST`.
 */
export type FulfilmentType = (typeof FulfilmentType)[keyof typeof FulfilmentType];

export const COLLECTION_WINDOW_DAYS_DEFAULT = 9;

export const ORDER_FULFILMENT_DELAY_MS = 2000;
export const RAILCARD_FULFILMENT_DELAY_MS = 2000;
export const CHECK_E_TICKET_TIMEOUT_MS = 1000;

/**
 * In minutes, while the check interval below is in milliseconds: 60000 ms is one minute. A check
 * at that interval can notice the expiry up to a minute late.
 */
export const BASKET_EXPIRY_MIN = 30;
export const CHECK_BASKET_EXPIRY_INTERVAL_MS = 60000;

export const TICKETS_WALLET_LIMIT = 5;

/**
 * Upper case, unlike `OrderStates`: 'EXPIRED' here and 'Expired' there are not equal, so a wallet
 * status cannot be compared with an order state directly.
 */
export const WalletTicketStatus = {
  ACTIVE: 'ACTIVE',
  EXPIRED: 'EXPIRED',
  REFUNDED: 'REFUNDED',
} as const;
export type WalletTicketStatus = (typeof WalletTicketStatus)[keyof typeof WalletTicketStatus];

/**
 * Numbers, unlike the fulfilment codes. A code that arrives as the text '91354' must be converted
 * before a strict comparison.
 */
export const SundryCodes = {
  BOOKING_FEE: 91354,
  FERNHOP_DISCOUNT: 55555,
} as const;
export type SundryCodes = (typeof SundryCodes)[keyof typeof SundryCodes];

/** The sales channel, sent with searches and orders. */
export const CHANNEL_NAME = 'app';
