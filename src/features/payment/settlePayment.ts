import { PaymentValidation } from '@/config/payments';
import {
  endPaymentAttempt,
  getAttemptDeviceToken,
  getPaymentAge,
  getPaymentAttempt,
  isCardVerdictDue,
  isPaymentInHand,
  markCardCharged,
  type PaymentAttempt,
} from '@/features/order/paymentAttempt';
import { getOrder } from '@/features/order/requests';
import type { GatewayError } from '@/services/gateway/gatewayError';
import { CONFIRMATION_DELAY_MS, finishPayment } from './finishPayment';
import { postPaymentFulfil, postPaymentValidate } from './paymentRequests';
import { paymentTimes } from './paymentTimes';
import { deletePreAuthVouchers } from './preAuthVouchers';

/**
 * - `free`: no payment is unsettled, so the order may be changed and paid.
 * - `paid`: the order turned out to be paid; the basket is empty and the confirmation opens.
 * - `unsettled`: the customer may have been charged. Change nothing, and say so.
 */
export type Settlement = 'free' | 'paid' | 'unsettled';

const READS_AFTER_FULFILMENT = 4;

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Whether the back end has clearly answered that it will not do what was asked. */
export const isRefusal = (failure: unknown) => {
  const { response, hasRefreshFailed } = (failure ?? {}) as Partial<GatewayError>;
  return response !== undefined && response.status < 500 && !hasRefreshFailed;
};

const isUnknownOrder = (failure: unknown) => {
  const { status } = ((failure ?? {}) as Partial<GatewayError>).response ?? {};
  return status === 404 || status === 410;
};

interface Known {
  readonly attempt: PaymentAttempt;
  readonly deviceToken: string;
}

type Finding = 'paid' | 'charged' | 'notCharged' | 'unknown';

const finishIfPaid = async ({ attempt, deviceToken }: Known) => {
  const order = await getOrder(attempt.orderId, deviceToken);
  if (!order.id) {
    throw new Error('The answer holds no order.');
  }
  // The payment screen may have been told in the meantime.
  if (order.isPaid() && getPaymentAttempt()?.orderId === attempt.orderId) {
    finishPayment(order, CONFIRMATION_DELAY_MS);
  }
  return order.isPaid();
};

const askForCard = async ({ attempt, deviceToken }: Known): Promise<Finding> => {
  if (attempt.isCharged) {
    return 'charged';
  }
  const { status } = await postPaymentValidate({ ...attempt, deviceToken });
  if (status === PaymentValidation.PAYMENT_EXISTS) {
    markCardCharged(attempt.merchantRef);
    return 'charged';
  }
  return status === PaymentValidation.NO_PAYMENT ? 'notCharged' : 'unknown';
};

const findOut = async (known: Known): Promise<Finding> => {
  if (await finishIfPaid(known)) {
    return 'paid';
  }
  // A wallet or eVouchers pay the order in the same step in which they are charged.
  return known.attempt.means === 'card' ? askForCard(known) : 'notCharged';
};

const fulfil = async (known: Known): Promise<Settlement> => {
  await postPaymentFulfil({ ...known.attempt, deviceToken: known.deviceToken });
  for (let reads = 0; reads < READS_AFTER_FULFILMENT; reads += 1) {
    if (await finishIfPaid(known)) {
      return 'paid';
    }
    await wait(paymentTimes.orderRead);
  }
  return 'unsettled';
};

const free = ({ attempt, deviceToken }: Known): Settlement => {
  if (attempt.voucherAmount > 0) {
    deletePreAuthVouchers({ orderId: attempt.orderId, deviceToken }).catch(() => {});
  }
  endPaymentAttempt();
  return 'free';
};

const settle = async (attempt: PaymentAttempt): Promise<Settlement> => {
  const known = { attempt, deviceToken: (await getAttemptDeviceToken()) ?? '' };
  const age = getPaymentAge();
  if (age === undefined) {
    return free(known);
  }
  const isAtProvider = attempt.means === 'card' && isCardVerdictDue();
  const { cardVerdict, underWay, givenUp } = paymentTimes;
  const isOver = age >= (isAtProvider ? cardVerdict : underWay);
  try {
    const finding = await findOut(known);
    if (finding === 'charged') {
      return await fulfil(known);
    }
    if (finding === 'notCharged' && isOver) {
      return free(known);
    }
    return finding === 'paid' ? 'paid' : 'unsettled';
  } catch (failure) {
    const isHopeless = isUnknownOrder(failure) ? isOver : isRefusal(failure) && age >= givenUp;
    return isHopeless ? free(known) : 'unsettled';
  }
};

let running: Promise<Settlement> | undefined;

/**
 * Finds out what became of a payment whose outcome is unknown. Ask before paying, before changing
 * the order and before saying that it has expired. Never rejects.
 */
export const settlePayment = (): Promise<Settlement> => {
  const attempt = getPaymentAttempt();
  if (!attempt) {
    return Promise.resolve('free');
  }
  if (isPaymentInHand()) {
    return Promise.resolve('unsettled');
  }
  running ??= settle(attempt)
    .catch((): Settlement => 'unsettled')
    .finally(() => {
      running = undefined;
    });
  return running;
};
