import { getChangeoverTransactionMerchantRef } from '@/features/paymentAttempt/merchantReferences';
import { beginPaymentAttempt, isPaymentInHand } from '@/features/paymentAttempt/paymentAttempt';
import type { PurchaseRules } from '@/features/paymentAttempt/purchaseRules';
import { completePayment, settleAttempts } from '@/features/paymentAttempt/settlePayment';
import { getPaymentAttempts, type PaymentAttempt } from '@/features/paymentAttempt/storedAttempts';
import { getQorbs } from '@/features/tickets/requests';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { getCustomerId } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import { openChangeoverSuccess } from '../openChangeoverSuccess';
import { changeoverSteps } from '../operationSteps';
import { retireTicket } from '../retireTicket';
import { getChangeoversDraft } from '../selectors';
import { updateQorb } from '../updateQorb';
import { postChangeoverPay360Checkout, validateChangeoverCard } from './cardRequests';
import { deletePreAuthChangeoverVouchers } from './voucherHolds';

export const getChangeoverPurchase = (id: string | number) =>
  ({ kind: 'changeover', id: `${id}` }) as const;

/** The order of the season ticket, as it was before the payment. */
interface FormerTickets {
  readonly orderId: string;
  readonly tickets: readonly string[];
  /** The ticket that is given up. */
  readonly ticketId?: QorbRecord['id'];
}

const getFormerTickets = ({ extras }: PaymentAttempt) => extras as FormerTickets;

/** The new ticket is a record of its own, or comes in the old one's place. */
const describe = ({ id, origin, destination, routeCode, ticketClass }: QorbRecord) =>
  [id, origin?.nlc, destination?.nlc, routeCode, ticketClass].join('/');

const readQorbs = (customerId: number | null, orderId: string) =>
  getQorbs(customerId ?? '', { orderIdFilter: orderId });

/**
 * Stores the attempt to pay for the drafted changeover, or to have money back. Call it before eVouchers
 * are held or a wallet opens. Amounts are in pence.
 */
export const beginChangeoverPayment = async (
  payment: Pick<PaymentAttempt, 'means' | 'totalPrice' | 'voucherAmount'>,
) => {
  const state = store.getState();
  const draft = getChangeoversDraft(state);
  const customerId = getCustomerId(state);
  if (!draft || !customerId) {
    throw new Error('There is no changeover to pay for.');
  }
  const orderId = `${draft.orderId}`;
  const qorbs = await readQorbs(customerId, orderId);
  const exchangeable = qorbs.filter(
    ({ canBeChangedOver, price }) => canBeChangedOver && price === draft.oldPrice,
  );
  const extras: FormerTickets = {
    orderId,
    tickets: qorbs.map(describe),
    ticketId: exchangeable.length === 1 ? exchangeable[0]?.id : undefined,
  };
  await beginPaymentAttempt({
    ...payment,
    ...getChangeoverPurchase(draft.id),
    customerId,
    merchantRef: getChangeoverTransactionMerchantRef({ changeoverId: `${draft.id}` }),
    extras,
  });
};

/** The order's tickets, once the new one is among them. */
export const readChangedTickets = async (attempt: PaymentAttempt) => {
  const { orderId, tickets } = getFormerTickets(attempt);
  const qorbs = await readQorbs(attempt.customerId, orderId);
  return qorbs.some((qorb) => !tickets.includes(describe(qorb))) ? qorbs : undefined;
};

/** Call it when the ticket is certainly changed: the old one can no longer be shown from then on. */
export const completeChangeover = (attempt: PaymentAttempt) => {
  const isAwaited = isPaymentInHand(attempt);
  const { orderId, ticketId } = getFormerTickets(attempt);
  completePayment(attempt);
  if (ticketId !== undefined) {
    retireTicket(ticketId);
  }
  if (attempt.customerId) {
    dispatch(updateQorb({ customerId: attempt.customerId, orderId }));
  }
  if (!isAwaited && getCustomerId(store.getState()) === attempt.customerId) {
    openChangeoverSuccess();
  }
};

/** Finds out what became of earlier payments to change the ticket of an order. Ask before the next one. */
export const settleSeason = (orderId?: number | string) =>
  settleAttempts(
    getPaymentAttempts({ kind: 'changeover' }).filter(
      (attempt) => getFormerTickets(attempt).orderId === `${orderId}`,
    ),
  );

/** How the payment for a changeover is settled. The order's Qorbs say whether the ticket is changed. */
export const changeoverPurchase: PurchaseRules<readonly QorbRecord[]> = {
  isForCustomer: true,
  readPaid: readChangedTickets,
  validate: ({ id, merchantRef }) => validateChangeoverCard({ merchantRef, changeoverId: id }),
  fulfil: ({ id, merchantRef }) => postChangeoverPay360Checkout({ merchantRef, changeoverId: id }),
  releaseVouchers: ({ id }) => deletePreAuthChangeoverVouchers({ changeoverId: id }),
  finish: (attempt) => {
    if (`${getChangeoversDraft(store.getState())?.id}` === attempt.id) {
      dispatch(changeoverSteps.fulfilPay360.fulfilled({ success: true }));
    }
    completeChangeover(attempt);
  },
};
