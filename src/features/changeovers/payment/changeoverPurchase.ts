import { Routes } from '@/config/routes';
import { getChangeoverTransactionMerchantRef } from '@/features/paymentAttempt/merchantReferences';
import {
  beginPaymentAttempt,
  isPaymentInHand,
  leavePaymentAttempt,
} from '@/features/paymentAttempt/paymentAttempt';
import type { PurchaseRules } from '@/features/paymentAttempt/purchaseRules';
import { completePayment, settleAttempts } from '@/features/paymentAttempt/settlePayment';
import { getPaymentAttempts, type PaymentAttempt } from '@/features/paymentAttempt/storedAttempts';
import { getQorbs } from '@/features/tickets/requests';
import { isSameId } from '@/model/build';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { getCustomerId } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import type { Journey } from '../changeoverParameters';
import { isExchangeable } from '../isExchangeable';
import { getScreenInFront, openChangeoverSuccess } from '../openChangeoverSuccess';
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
  readonly journey?: Journey;
}

const getFormerTickets = ({ extras }: PaymentAttempt) => extras as FormerTickets;

/** The new ticket is a record of its own, or comes in the old one's place. */
const describe = ({ id, origin, destination, routeCode, ticketClass }: QorbRecord) =>
  [id, origin?.nlc, destination?.nlc, routeCode, ticketClass].join('/');

const readQorbs = (customerId: number | null, orderId: string) =>
  getQorbs(customerId ?? '', { orderIdFilter: orderId });

interface ChangeoverPayment extends Pick<PaymentAttempt, 'means' | 'totalPrice' | 'voucherAmount'> {
  readonly changeoverId: number | string;
}

/**
 * Stores the attempt to pay for the drafted changeover, or to have money back. Call it before eVouchers
 * are held or a wallet opens. Amounts are in pence. Rejects if the ticket can no longer be exchanged: it may have been
 * refunded or exchanged since the draft, on another phone too.
 */
export const beginChangeoverPayment = async ({ changeoverId, ...payment }: ChangeoverPayment) => {
  const state = store.getState();
  const draft = getChangeoversDraft(state);
  const customerId = getCustomerId(state);
  if (!draft || !customerId || !isSameId(draft.id, changeoverId)) {
    throw new Error('There is no changeover to pay for.');
  }
  const orderId = `${draft.orderId}`;
  const qorbs = await readQorbs(customerId, orderId);
  const exchangeable = qorbs.filter(
    (qorb) => isExchangeable(qorb) && (draft.ticketPrice ?? qorb.price) === qorb.price,
  );
  // A ticket that has taken its place may cost the same.
  const former = exchangeable.find(({ id }) => isSameId(id, draft.ticketId));
  if (!former) {
    throw new Error('The ticket can no longer be exchanged.');
  }
  const [origin, destination] = [former.origin?.name, former.destination?.name];
  const extras: FormerTickets = {
    orderId,
    tickets: qorbs.map(describe),
    ticketId: exchangeable.length === 1 ? former.id : undefined,
    journey: origin && destination ? { origin, destination } : undefined,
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

/**
 * Call it when the ticket is certainly changed: the old one can no longer be shown from then on. A customer who has
 * gone meanwhile hears of it when they are back, as the payment stays unsettled until then.
 */
export const completeChangeover = (attempt: PaymentAttempt) => {
  const { customerId } = attempt;
  if (!customerId || getCustomerId(store.getState()) !== customerId) {
    leavePaymentAttempt(attempt);
    return;
  }
  const isAwaited = isPaymentInHand(attempt) && getScreenInFront() === Routes.CHANGEOVERS_PAYMENT;
  const { orderId, ticketId, journey } = getFormerTickets(attempt);
  completePayment(attempt);
  if (ticketId !== undefined) {
    retireTicket(ticketId);
  }
  dispatch(updateQorb({ customerId, orderId }));
  if (!isAwaited) {
    openChangeoverSuccess(journey);
  }
};

/** Finds out what became of all earlier payments to change season tickets. Ask before the next draft. */
export const settleSeasons = () => settleAttempts(getPaymentAttempts({ kind: 'changeover' }));

/** The same for the ticket of one order. Ask before the next payment. */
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
