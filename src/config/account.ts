/** Paths of the My Account web pages; replace each `:word` before navigating. */
export const MyAccountSections = {
  MAIN: '',
  CANCEL_CARD: 'account/smartcard-replacement',
  GET_SMARTCARD: 'account/smartcard-apply',
  JOURNEY_HISTORY: 'account/smartcard-history',
  JOURNEY_HISTORY_VEXOGO: 'account/smartcard-vexogo-history',
  LINKED_ACCOUNTS: 'account/smartcard-link',
  TICKETS: 'account/orders',
  QORBS: 'account/qorbs',
  REFUND: 'account/refunds/:orderId',
  AMEND: 'account/amend/:orderId',
  ORDER_DETAILS: 'account/orders/:orderId',
  SMARTCARD_VEXOGO: 'account/smartcard-vexogo',
} as const;
/**
 * One import gives both the object and this type. It is the union of the path texts, with
 * `:orderId` still literal in them, so a path with a real order id filled in, such as
 * 'account/orders/123', is a plain string and no longer fits.
 */
export type MyAccountSections = (typeof MyAccountSections)[keyof typeof MyAccountSections];

export const DeactivationAccountStatus = {
  CANCELLED: 'CANCELLED',
  COMPLETED: 'COMPLETED',
  PENDING: 'PENDING',
} as const;
export type DeactivationAccountStatus =
  (typeof DeactivationAccountStatus)[keyof typeof DeactivationAccountStatus];
