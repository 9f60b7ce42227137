import { PaymentValidation } from '@/config/payments';
import { type GatewayError, isRefusedForGood } from '@/services/gateway/gatewayError';
import { getCustomerId } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';
import { askForCharge } from './cardCharge';
import {
  endPaymentAttempt,
  getAttemptDeviceToken,
  getPaymentAge,
  isCardVerdictDue,
  isPaymentInHand,
  noteAcceptance,
  noteClearLook,
  noteFailedLook,
} from './paymentAttempt';
import { paymentTimes } from './paymentTimes';
import { getPurchaseRules, type PurchaseRules } from './purchaseRules';
import {
  getPaymentAttempt,
  getPaymentAttempts,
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

const READS_AFTER_FULFILMENT = 4;

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Whether the back end does not know, or no longer, what was asked for. */
export const isUnknownPurchase = (failure: unknown) => {
  const { status } = ((failure ?? {}) as Partial<GatewayError>).response ?? {};
  return status === 404 || status === 410;
};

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

const findOut = async (known: Known): Promise<Finding> => {
  if (await finishIfPaid(known)) {
    return 'paid';
  }
  const { attempt, deviceToken } = known;
  if (attempt.means !== 'card') {
    // A wallet or eVouchers pay in the same step in which they are charged.
    return 'notCharged';
  }
  const isCharged =
    attempt.isCharged ||
    (await askForCharge({ ...attempt, deviceToken })) === PaymentValidation.PAYMENT_EXISTS;
  return isCharged ? 'charged' : 'notCharged';
};

const fulfil = async (known: Known): Promise<Settlement> => {
  await known.rules.fulfil({ ...known.attempt, deviceToken: known.deviceToken });
  const acceptance = noteAcceptance(known.attempt);
  for (let reads = 0; reads < READS_AFTER_FULFILMENT; reads += 1) {
    if (await finishIfPaid(known)) {
      return 'paid';
    }
    await wait(paymentTimes.orderRead);
  }
  if (acceptance >= paymentTimes.givenUp) {
    throw new Error('What the card was charged for is never issued.');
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

/** Whether the back end has said something, even if nobody can read it. */
const isAnswered = (failure: unknown) => {
  const { response, hasRefreshFailed } = (failure ?? {}) as Partial<GatewayError>;
  return failure instanceof Error || (response !== undefined && !hasRefreshFailed);
};

/** Whether nothing will ever be found out: such a payment must not block the basket for good. */
const isHopeless = ({ attempt, rules }: Known, failure: unknown, age: number) =>
  age >= paymentTimes.givenUp &&
  (isRefusedForGood(failure) || Boolean(isAnswered(failure) && rules.hasExpired?.(attempt))) &&
  noteFailedLook(attempt) >= paymentTimes.outage;

/** Frees what was to be paid although the customer was charged for it, or may have been. */
const giveUp = (known: Known): Settlement => {
  const { rules } = known;
  const attempt = getPaymentAttempt(known.attempt) ?? known.attempt;
  if (attempt.isCharged && !rules.giveUp) {
    return 'unsettled';
  }
  const settlement = free(known);
  if (settlement === 'free') {
    rules.giveUp?.(attempt);
  }
  return settlement;
};

const settle = async (attempt: PaymentAttempt): Promise<Settlement> => {
  const rules = getPurchaseRules(attempt.kind);
  const known = { attempt, rules, deviceToken: (await getAttemptDeviceToken()) ?? '' };
  const age = getPaymentAge(attempt);
  if (age === undefined) {
    return free(known);
  }
  const isAtProvider = attempt.means === 'card' && isCardVerdictDue(attempt);
  const { cardVerdict, underWay } = paymentTimes;
  const isOver = age >= (isAtProvider ? cardVerdict : underWay);
  try {
    const finding = await findOut(known);
    if (finding === 'charged') {
      return await fulfil(known);
    }
    noteClearLook(attempt);
    if (finding === 'notCharged' && isOver) {
      return free(known);
    }
    return finding === 'paid' ? 'paid' : 'unsettled';
  } catch (thrown) {
    const failure = thrown instanceof UnknownPaymentOutcome ? thrown.cause : thrown;
    if (isUnknownPurchase(failure) && isOver) {
      // Nothing that a wallet or eVouchers have paid is ever forgotten.
      return attempt.means === 'card' ? giveUp(known) : free(known);
    }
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

/** Settles whatever was asked for less than `maxAge` milliseconds ago, or is about to be given up. */
export const settlePayments = (maxAge = Number.POSITIVE_INFINITY) =>
  Promise.all(
    getPaymentAttempts()
      .filter(isAskable)
      .filter((attempt) => attempt.failingSince || (getPaymentAge(attempt) ?? 0) < maxAge)
      .map(settleOnce),
  );

/** Call it when the purchase is certainly paid: what was held of eVouchers has been spent. */
export const completePayment = (purchase: Required<Purchase>) => {
  forgetVoucherHold(purchase);
  endPaymentAttempt(undefined, purchase);
};
