import { SecuredItem } from '@/config/storageKeys';
import { secureStore } from '@/platform/storage/secureStore';
import { isAndroid, isIOS } from '@/platform/system';
import { getCustomerId } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';
import { paymentTimes } from './paymentTimes';
import { getPurchaseRules } from './purchaseRules';
import {
  getPaymentAttempt,
  getPaymentAttempts,
  isChargedApart,
  isFor,
  isPaymentUnsettled,
  openOrder,
  type PaymentAttempt,
  type Purchase,
  removeAttempts,
  storeAttempt,
} from './storedAttempts';
import { UnknownPaymentOutcome } from './UnknownPaymentOutcome';

/** The attempts with which a payment screen is busy. */
const inHand = new Set<PaymentAttempt>();

/** When the payments of this run of the app have begun. */
const ownBeginnings = new Set<number | undefined>();

/**
 * Whether another browser tab may have just begun to pay, and be about to ask for the money. On a phone an earlier run of
 * the app has ended.
 */
export const isBeginningElsewhere = ({ sentAt, begunAt = 0 }: PaymentAttempt) =>
  !isAndroid() &&
  !isIOS() &&
  sentAt === undefined &&
  !ownBeginnings.has(begunAt) &&
  Math.abs(Date.now() - begunAt) < paymentTimes.underWay;

const getInHand = (purchase: Purchase) => [...inHand].find(isFor(purchase));

/** Whether a payment screen is busy with the purchase and will find out the outcome by itself. */
export const isPaymentInHand = (purchase: Purchase) => getInHand(purchase) !== undefined;

/** Whether the stored attempt is not the one in hand: another browser tab is paying. */
export const isPaidElsewhere = (purchase = openOrder) => {
  const own = getInHand(purchase);
  const stored = getPaymentAttempt(purchase);
  return Boolean(own && stored && (stored.begunAt !== own.begunAt || stored.means !== own.means));
};

/** The payment screen gives up waiting, or closes: from now on `settlePayment` finds out. */
export const leavePaymentAttempt = (purchase = openOrder) => {
  for (const attempt of [...inHand].filter(isFor(purchase))) {
    const isOwn = isPaymentUnsettled(attempt) && !isPaidElsewhere(attempt);
    inHand.delete(attempt);
    if (!isOwn) {
      // Another browser tab has taken over or ended it, and this one would not hear of its end.
      getPurchaseRules(attempt.kind).unlock?.();
    }
  }
};

/**
 * Call it before anything is sent, eVouchers included. Rejects, and leaves an order free, if the attempt
 * cannot be stored.
 */
export const beginPaymentAttempt = async (payment: PaymentAttempt, deviceToken?: string) => {
  const attempt = { ...payment, begunAt: Date.now() };
  const { lock, unlock } = getPurchaseRules(attempt.kind);
  leavePaymentAttempt(attempt);
  lock?.();
  ownBeginnings.add(attempt.begunAt);
  inHand.add(attempt);
  try {
    if (deviceToken) {
      await secureStore.setItem(SecuredItem.PAYMENT_DEVICE_TOKEN, deviceToken);
    }
    storeAttempt(attempt);
  } catch (failure) {
    inHand.delete(attempt);
    unlock?.();
    throw failure;
  }
};

/** Payments by a card of which the provider has yet to speak, as the bank may be asking the customer; by reference. */
const verdictsDue = new Map<string, PaymentAttempt>();

/**
 * Call it in the very step that asks for money. Throws if the payment has been given up meanwhile, or if
 * somebody else has signed in or is paying; `signal` is that of the screen's service.
 */
export const markPaymentSent = (signal: AbortSignal | undefined, purchase = openOrder) => {
  const attempt = getPaymentAttempt(purchase);
  const customerId = getCustomerId(store.getState());
  const isOthers = customerId !== null && customerId !== attempt?.customerId;
  if (signal?.aborted || !attempt || isOthers) {
    throw new Error('The payment has been given up.');
  }
  if (isPaidElsewhere(purchase) || attempt.sentAt !== getInHand(purchase)?.sentAt) {
    // The other tab's attempt protects the order, and this one would not hear of its end.
    getPurchaseRules(attempt.kind).unlock?.();
    throw attempt.sentAt === undefined
      ? new Error('Another payment has begun.')
      : new UnknownPaymentOutcome();
  }
  const sent = { ...attempt, sentAt: Date.now(), isRefused: false };
  storeAttempt(sent);
  if (isChargedApart(sent)) {
    verdictsDue.set(sent.merchantRef, sent);
  }
};

/**
 * Call it instead of `endPaymentAttempt` where what was paid for shows a payment only after a while: from now
 * on `settlePayment` finds out whether the refusal was right.
 */
export const doubtRefusal = (signal: AbortSignal, purchase: Purchase) => {
  const attempt = getPaymentAttempt(purchase);
  if (!signal.aborted && attempt) {
    storeAttempt({ ...attempt, isRefused: true });
    leavePaymentAttempt(purchase);
  }
};

/** How long ago money was asked for, in milliseconds. Undefined if it was not. */
export const getPaymentAge = (attempt: PaymentAttempt) => {
  if (attempt.sentAt === undefined) {
    return undefined;
  }
  const now = Date.now();
  if (attempt.sentAt > now) {
    // The phone's clock has been put back.
    storeAttempt({ ...attempt, sentAt: now });
  }
  return Math.max(now - attempt.sentAt, 0);
};

/** Whether a charge may still arrive: until then the answer that there is none says nothing. */
export const mayChargeArrive = (attempt: PaymentAttempt) => {
  const isVerdictDue = isChargedApart(attempt) && verdictsDue.has(attempt.merchantRef);
  const patience = isVerdictDue ? paymentTimes.cardVerdict : paymentTimes.underWay;
  return !attempt.isDeclined && (getPaymentAge(attempt) ?? patience) < patience;
};

/** The customer was certainly charged under this reference. */
export const markCharged = (merchantRef: string | undefined) => {
  const attempt = getPaymentAttempts().find((stored) => stored.merchantRef === merchantRef);
  if (attempt) {
    storeAttempt({ sentAt: Date.now(), ...attempt, isCharged: true });
  }
};

/** The back end has agreed to issue what was paid for. Returns how long ago it first did, in milliseconds. */
export const noteAcceptance = (purchase: Purchase) => {
  const attempt = getPaymentAttempt(purchase);
  const acceptedAt = attempt?.acceptedAt ?? Date.now();
  if (attempt) {
    storeAttempt({ ...attempt, acceptedAt });
  }
  return Date.now() - acceptedAt;
};

/**
 * What the card provider has said, whether or not a payment screen is still open. If it lost the connection, say, the
 * card may be charged all the same.
 */
export const noteCardVerdict = (
  merchantRef: string,
  verdict: 'charged' | 'declined' | 'inDoubt',
) => {
  const sent = verdictsDue.get(merchantRef);
  verdictsDue.delete(merchantRef);
  const attempt = sent && getPaymentAttempt(sent);
  if (verdict === 'charged') {
    if (sent && !attempt) {
      // It came so late that the payment counted as failed.
      storeAttempt(sent);
    }
    markCharged(merchantRef);
  } else if (attempt && attempt.begunAt === sent?.begunAt) {
    const isDeclined = verdict === 'declined';
    storeAttempt({ ...attempt, isDeclined, sentAt: isDeclined ? attempt.sentAt : Date.now() });
  }
};

/** The payment is settled, whatever the provider still says. */
export const forgetCardVerdict = (purchase: Purchase) =>
  verdictsDue.delete(getPaymentAttempt(purchase)?.merchantRef ?? '');

/** The device token of the order that is being paid. */
export const getAttemptDeviceToken = () => secureStore.getItem(SecuredItem.PAYMENT_DEVICE_TOKEN);

/**
 * Frees what was to be paid: it is paid, or the answer was that no money was taken. A screen's service
 * gives its signal: once it has been stopped, or another tab pays, the attempt is somebody else's.
 */
export const endPaymentAttempt = (signal?: AbortSignal, purchase = openOrder) => {
  if (signal?.aborted) {
    return;
  }
  const isOthers = signal !== undefined && isPaidElsewhere(purchase);
  const isKnown = isPaymentInHand(purchase) || isPaymentUnsettled(purchase);
  const { merchantRef = '' } = getPaymentAttempt(purchase) ?? {};
  leavePaymentAttempt(purchase);
  if (isKnown && !isOthers) {
    removeAttempts(purchase);
    // If the provider tells of a charge after all, the order can be issued only with its token.
    if (purchase.kind === 'order' && !verdictsDue.has(merchantRef)) {
      secureStore.removeItem(SecuredItem.PAYMENT_DEVICE_TOKEN).catch(() => {});
    }
  }
  if (isKnown) {
    getPurchaseRules(purchase.kind).unlock?.();
  }
};
