/** Pounds. */
export const RefundTicketFee = {
  ADVANCED_ADMIN_FEE: 10,
  MAXIMUM_ADMIN_FEE: 5,
} as const;

export const ORDER_REFUND_STATUS = {
  NOT_REFUNDED: 0,
  PARTIALLY_REFUNDED: 1,
  FULLY_REFUNDED: 2,
} as const;
export type ORDER_REFUND_STATUS = (typeof ORDER_REFUND_STATUS)[keyof typeof ORDER_REFUND_STATUS];

export const TICKET_REFUND_STATE = {
  REFUNDABLE: 'refundable',
  UNKNOWN: 'unknown',
  REFUNDED: 'refunded',
  INVALID_PLUS_BUS_REQUEST: 'invalid-plus-bus-request',
  INVALID_REQUEST: 'invalid-request',
  INVALID_REQUEST_REASON: 'invalid-request-reason',
  UNSUPPORTED_FULFILMENT_METHOD: 'unsupported-fulfilment-method',
  ITSO_SEASON_FAILED_REQUIREMENTS: 'itso-season-failed-requirements',
  QORB_SEASON_FAILED_REQUIREMENTS: 'qorb-season-failed-requirements',
  SEASON_TICKET_FAILED: 'season-ticket-failed',
  ITSO_SEASON_FAILED_REQUIREMENTS_LESS_THAN_YEAR_EXPIRED:
    'itso-season-failed-requirements-less-than-year-expired',
  QORB_SEASON_FAILED_REQUIREMENTS_LESS_THAN_YEAR_EXPIRED:
    'qorb-season-failed-requirements-less-than-year-expired',
  ITSO_SEASON_RAILCARD: 'itso-season-railcard',
  QORB_SEASON_RAILCARD: 'qorb-season-railcard',
  HAS_PROMOTIONAL_DISCOUNT: 'has-promotional-discount',
  HAS_OPENGOLF_TICKET: 'has-opengolf-ticket',
  ADVANCE_TICKET: 'not-online-advance-ticket',
  SEASON_TICKET: 'not-online-season-ticket',
  PRINTED: 'not-online-printed',
  EXCEEDED_VALIDITY: 'not-online-exceeded-refund-validity-days',
} as const;
export type TICKET_REFUND_STATE = (typeof TICKET_REFUND_STATE)[keyof typeof TICKET_REFUND_STATE];
