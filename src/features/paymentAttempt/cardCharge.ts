import { PaymentValidation } from '@/config/payments';
import { endPaymentAttempt, isPaidElsewhere, markCharged, mayChargeArrive } from './paymentAttempt';
import { paymentTimes } from './paymentTimes';
import { getPurchaseRules, type SentCard } from './purchaseRules';
import { getPaymentAttempt } from './storedAttempts';
import { UnknownPaymentOutcome } from './UnknownPaymentOutcome';

const { PAYMENT_EXISTS, NO_PAYMENT, ERROR } = PaymentValidation;

/**
 * Asks whether the card was charged, and keeps a "yes" in mind. Rejects with `UnknownPaymentOutcome` unless the
 * answer is clear; the cause is what was answered instead, and is missing if no answer came.
 */
export const askForCharge = async (card: SentCard) => {
  const { status } = await getPurchaseRules(card.kind)
    .validate(card)
    .catch((failure) => {
      throw new UnknownPaymentOutcome(failure);
    });
  if (status === PAYMENT_EXISTS) {
    markCharged(card.merchantRef);
  }
  if (status === PAYMENT_EXISTS || status === NO_PAYMENT) {
    return status;
  }
  throw new UnknownPaymentOutcome(
    status === ERROR
      ? new Error('The answer does not say whether the card was charged.')
      : undefined,
  );
};

/** Asks until the answer is certain: a charge may arrive after the failure. Rejects as `askForCharge` does. */
const askUntilCertain = async (card: SentCard, signal: AbortSignal) => {
  for (;;) {
    const attempt = getPaymentAttempt(card);
    const isEarly = attempt !== undefined && mayChargeArrive(attempt);
    // The screen may have heard of the failure before the attempt says whose decision it was.
    const isOver = () => !isEarly || getPaymentAttempt(card)?.isDeclined || signal.aborted;
    const status = await askForCharge(card).catch((failure) => {
      if (isOver()) {
        throw failure;
      }
    });
    if (status === PAYMENT_EXISTS || (status && isOver())) {
      return status;
    }
    await new Promise((resolve) => setTimeout(resolve, paymentTimes.chargeLook));
  }
};

/**
 * Whether the card was charged although the provider, or the app, reported a failure. If not, what was to be
 * paid is free again.
 */
export const validateFailedCard = async (card: SentCard, signal: AbortSignal) => {
  const attempt = getPaymentAttempt(card);
  if (attempt?.sentAt && isPaidElsewhere(card)) {
    // The other tab's payment is still under way, so that a "no" would say nothing about it.
    endPaymentAttempt(signal, card);
    throw new UnknownPaymentOutcome();
  }
  const isUnsent = attempt && attempt.sentAt === undefined;
  const status = isUnsent ? NO_PAYMENT : await askUntilCertain(card, signal);
  if (status === NO_PAYMENT) {
    endPaymentAttempt(signal, card);
  }
  return { status };
};
