import { getPaymentAge } from '@/features/paymentAttempt/paymentAttempt';
import { paymentTimes } from '@/features/paymentAttempt/paymentTimes';
import { settlePayment } from '@/features/paymentAttempt/settlePayment';
import {
  getPaymentAttempts,
  type PaymentAttempt,
  type Purchase,
} from '@/features/paymentAttempt/storedAttempts';

const isInDoubt = (attempt: PaymentAttempt) =>
  attempt.isRefused === true && (getPaymentAge(attempt) ?? 0) < paymentTimes.underWay;

/**
 * Settles earlier payments, and waits until a refused one has certainly failed. A wallet may have been charged
 * all the same: browsers and phones send a request again when the connection breaks, and the second one is
 * refused because the first has paid. Nothing but the railcard tells, which may be issued only after a while.
 */
export const settleEarlier = async (purchase: Purchase, signal: AbortSignal) => {
  const isRefused = getPaymentAttempts(purchase).some((attempt) => attempt.isRefused);
  while (!signal.aborted && getPaymentAttempts(purchase).some(isInDoubt)) {
    if ((await settlePayment(purchase)) === 'paid') {
      return 'paid';
    }
    await new Promise((resolve) => setTimeout(resolve, paymentTimes.orderRead));
  }
  const settlement = await settlePayment(purchase);
  // Somebody else may have asked for that answer while the refusal was still in doubt.
  return settlement === 'unsettled' && isRefused ? settlePayment(purchase) : settlement;
};
