import { ORDER_FULFILMENT_DELAY_MS } from '@/config/orders';

/** How long payments wait, in milliseconds. Tests shorten it. */
export const paymentTimes = {
  /** Between two looks at an order that is not paid yet. */
  orderRead: ORDER_FULFILMENT_DELAY_MS,
  fulfilmentRetry: 30_000,
  /**
   * Then the customer hears that it takes too long, and may go on with something else. By then the third try
   * to issue the ticket has been answered.
   */
  overdue: 70_000,
  /** Between two looks for a charge of which the card provider says nothing. */
  chargeLook: 10_000,
  /** For the provider's verdict: the bank may ask the customer for a confirmation. */
  cardVerdict: 10 * 60_000,
  /** A payment may arrive this long after it was sent, or failed: a "no" that comes sooner may be wrong. */
  underWay: 60_000,
  /** Between two looks at a payment whose outcome is unknown. */
  settlement: 10_000,
  /** After that, a payment of which nothing can be found out does not block the basket any longer. */
  givenUp: 60 * 60_000,
  /** Failures count only when they have gone on for so long: a short outage must not cost anybody a paid ticket. */
  outage: 5 * 60_000,
  /** Between two failures further apart the app was away. Browsers let a hidden tab look once a minute. */
  outageGap: 2 * 60_000,
};
