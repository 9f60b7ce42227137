import { PaymentValidation } from '@/config/payments';
import { isAnswered } from '@/services/gateway/gatewayError';
import { getCustomerId } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';
import { askForCharge } from './cardCharge';
import { noteClearLook, noteFailedLook } from './failedLooks';
import { noteLostPayment } from './lostPayments';
import {
  endPaymentAttempt,
  forgetCardVerdict,
  getAttemptDeviceToken,
  getPaymentAge,
  isBeginningElsewhere,
  isPaymentInHand,
  mayChargeArrive,
  noteAcceptance,
} from './paymentAttempt';
import { paymentTimes } from './paymentTimes';
import { getPurchaseRules, type PurchaseRules } from './purchaseRules';
import {
  getPaymentAttempt,
  getPaymentAttempts,
  isChargedApart,
  isPaymentUnsettled,
  openOrder,
  type PaymentAttempt,
  type Purchase,
} from './storedAttempts';
import { UnknownPaymentOutcome } from './UnknownPaymentOutcome';
import { forgetVoucherHold } from './voucherHolds';

/**
 * - `free`: no payment is unsettled, so the purchase may be changed and paid.
 * - `paid`: it turned out to be paid. Of an order, the basket is empty and the confirmation opens.
 * - `unsettled`: the customer may have been charged. Change nothing, and say so.
 */
export type Settlement = 'free' | 'paid' | 'unsettled';

/** What is paid for may show that only after a few of them. */
const READS = 4;

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

interface Known {
  readonly attempt: PaymentAttempt;
  readonly rules: PurchaseRules;
  readonly deviceToken: string;
}

type Finding = 'paid' | 'charged' | 'notCharged';

const finishIfPaid = async ({ attempt, rules, deviceToken }: Known) => {
  const paid = await rules.readPaid(attempt, deviceToken);
  // The payment screen may have been told in the meantime.
  if (paid !== undefined && isPaymentUnsettled(attempt)) {
    rules.finish(attempt, paid);
  }
  return paid !== undefined;
};

/** Also if nobody can read what the back end has said. */
const hasAnswer = (failure: unknown) => failure instanceof Error || isAnswered(failure);

const findOut = async (known: Known): Promise<Finding> => {
  const { attempt, deviceToken } = known;
  const isApart = isChargedApart(attempt);
  const isPaid = await finishIfPaid(known).catch((failure) => {
    // What was to be bought cannot be read, but the charge may be known.
    if (!isApart || !hasAnswer(failure)) {
      throw failure;
    }
  });
  if (isPaid) {
    return 'paid';
  }
  if (attempt.isCharged) {
    return 'charged';
  }
  const status = isApart && (await askForCharge({ ...attempt, deviceToken }));
  return status === PaymentValidation.PAYMENT_EXISTS ? 'charged' : 'notCharged';
};

const finishOnceIssued = async (known: Known) => {
  for (let reads = 0; reads < READS; reads += 1) {
    if (await finishIfPaid(known)) {
      return true;
    }
    await wait(paymentTimes.orderRead);
  }
  return false;
};

const fulfil = async (known: Known): Promise<Settlement> => {
  const { attempt, rules, deviceToken } = known;
  if (isChargedApart(attempt)) {
    await rules.fulfil({ ...attempt, deviceToken });
  }
  const acceptance = noteAcceptance(attempt);
  if (await finishOnceIssued(known)) {
    return 'paid';
  }
  if (acceptance >= paymentTimes.givenUp) {
    throw new Error('What the customer was charged for is never issued.');
  }
  return 'unsettled';
};

const free = ({ attempt, rules, deviceToken }: Known): Settlement => {
  if (isPaymentInHand(attempt)) {
    // The customer has begun to pay again while this was found out.
    return 'unsettled';
  }
  if (attempt.voucherAmount > 0) {
    rules.releaseVouchers({ ...attempt, deviceToken }).catch(() => {});
  }
  endPaymentAttempt(undefined, attempt);
  return 'free';
};

/**
 * Whether nothing will ever be found out: such a payment must not block the basket for good. No answer says so by
 * itself: a gateway also answers 404 while a service restarts. What has expired may have been issued long ago.
 */
const isHopeless = ({ attempt, rules }: Known, failure: unknown, age: number) =>
  age >= paymentTimes.givenUp &&
  hasAnswer(failure) &&
  rules.hasExpired?.(attempt) !== false &&
  noteFailedLook(attempt) >= paymentTimes.outage;

/** Frees what was to be paid although the customer was charged for it, or may have been. */
const giveUp = (known: Known): Settlement => {
  const attempt = getPaymentAttempt(known.attempt) ?? known.attempt;
  const settlement = free(known);
  if (settlement === 'free') {
    noteLostPayment(attempt);
    known.rules.forget?.(attempt);
  }
  return settlement;
};

const look = async (known: Known): Promise<Settlement> => {
  // Known before the question: a charge may arrive while it is answered.
  const isEarly = mayChargeArrive(known.attempt);
  const finding = await findOut(known);
  if (finding === 'charged') {
    return fulfil(known);
  }
  if (finding === 'notCharged') {
    if (isEarly) {
      return 'unsettled';
    }
    // Nothing else tells whether a wallet was charged, and this may be the first look since the app was closed.
    const isIssued = !isChargedApart(known.attempt) && (await finishOnceIssued(known));
    return isIssued ? 'paid' : free(known);
  }
  return 'paid';
};

const settle = async (attempt: PaymentAttempt): Promise<Settlement> => {
  const rules = getPurchaseRules(attempt.kind);
  const known = { attempt, rules, deviceToken: (await getAttemptDeviceToken()) ?? '' };
  const age = getPaymentAge(attempt);
  if (age === undefined) {
    return isBeginningElsewhere(attempt) ? 'unsettled' : free(known);
  }
  try {
    const settlement = await look(known);
    noteClearLook(attempt);
    return settlement;
  } catch (thrown) {
    const failure = thrown instanceof UnknownPaymentOutcome ? thrown.cause : thrown;
    return isHopeless(known, failure, age) ? giveUp(known) : 'unsettled';
  }
};

/** A payment that only its customer may ask about waits for their sign-in. */
const isAskable = ({ kind, customerId }: PaymentAttempt) =>
  !getPurchaseRules(kind).isForCustomer || customerId === getCustomerId(store.getState());

const running = new Map<string, Promise<Settlement>>();

const settleOnce = (attempt: PaymentAttempt): Promise<Settlement> => {
  if (isPaymentInHand(attempt)) {
    return Promise.resolve('unsettled');
  }
  const name = `${attempt.kind} ${attempt.id}`;
  const own =
    running.get(name) ??
    settle(attempt)
      .catch((): Settlement => 'unsettled')
      .finally(() => running.delete(name));
  running.set(name, own);
  return own;
};

/** Finds out what became of all these payments; one that is unsettled counts most. Never rejects. */
export const settleAttempts = async (attempts: readonly PaymentAttempt[]): Promise<Settlement> => {
  const found = await Promise.all(attempts.filter(isAskable).map(settleOnce));
  return (['unsettled', 'paid'] as const).find((one) => found.includes(one)) ?? 'free';
};

/**
 * Finds out what became of a payment whose outcome is unknown. Ask before paying, before changing
 * the order and before saying that it has expired. Never rejects.
 */
export const settlePayment = (purchase = openOrder) => settleAttempts(getPaymentAttempts(purchase));

export const settlePayments = () => settleAttempts(getPaymentAttempts());

/** Call it when the purchase is certainly paid: what was held of eVouchers has been spent. */
export const completePayment = (purchase: Required<Purchase>) => {
  forgetVoucherHold(purchase);
  forgetCardVerdict(purchase);
  endPaymentAttempt(undefined, purchase);
};
