import { SecuredItem, SYNC_STORE_KEYS } from '@/config/storageKeys';
import type { OrderExtras } from '@/features/delivery/deliveryParameters';
import { secureStore } from '@/platform/storage/secureStore';
import { syncStore } from '@/platform/storage/syncStore';
import { getCustomerId } from '@/services/session/sessionSlice';
import { store as appStore, dispatch } from '@/store/handle';
import { lockOrder, unlockOrder } from './orderSlice';

export type PaymentMeans = 'card' | 'payPal' | 'applePay' | 'googlePay' | 'vouchers';

/**
 * One try to pay for the open order. It is stored before anything is sent and removed once the
 * outcome is known, so it outlives the payment screen and the app.
 */
export interface PaymentAttempt {
  readonly orderId: string;
  /** Null for a guest. */
  readonly customerId: number | null;
  readonly means: PaymentMeans;
  /** The card is sent, asked for and fulfilled under it, whatever the delivery is by then. */
  readonly merchantRef: string;
  /** In pence, as `voucherAmount`. */
  readonly totalPrice: number;
  readonly voucherAmount: number;
  /** For the confirmation. */
  readonly extras?: OrderExtras;
  /** In milliseconds; until then no money can have moved. */
  readonly sentAt?: number;
  /** Set once it is certain that the card was charged. */
  readonly isCharged?: boolean;
}

export const getPaymentAttempt = (): PaymentAttempt | undefined => {
  try {
    return JSON.parse(syncStore.getString(SYNC_STORE_KEYS.PAYMENT_ATTEMPT) ?? '') ?? undefined;
  } catch {
    return undefined;
  }
};

/**
 * Whether a payment is under way or its outcome is unknown. `settlePayment` finds out; until then
 * the order is locked: nobody may change, clear or pay it, or call it expired.
 */
export const isPaymentUnsettled = () => getPaymentAttempt() !== undefined;

const store = (attempt: PaymentAttempt) =>
  syncStore.set(SYNC_STORE_KEYS.PAYMENT_ATTEMPT, JSON.stringify(attempt));

let isInHand = false;

/** Whether a payment screen is busy with the attempt and will find out its outcome by itself. */
export const isPaymentInHand = () => isInHand;

/** The payment screen gives up waiting, or closes: from now on `settlePayment` finds out. */
export const leavePaymentAttempt = () => {
  isInHand = false;
};

/** Locks the order. Rejects, and leaves it free, if the attempt cannot be stored. */
export const beginPaymentAttempt = async (attempt: PaymentAttempt, deviceToken: string) => {
  dispatch(lockOrder());
  isInHand = true;
  try {
    await secureStore.setItem(SecuredItem.PAYMENT_DEVICE_TOKEN, deviceToken);
    store(attempt);
  } catch (failure) {
    isInHand = false;
    dispatch(unlockOrder());
    throw failure;
  }
};

let isVerdictDue = false;

/** Whether the card provider has yet to say what became of the card: the bank may be asking the customer. */
export const isCardVerdictDue = () => isVerdictDue;

/**
 * Call it in the very step that asks for money. Throws if the payment has been given up meanwhile, or if
 * somebody else has signed in; `signal` is that of the screen's service.
 */
export const markPaymentSent = (signal: AbortSignal) => {
  const attempt = getPaymentAttempt();
  const customerId = getCustomerId(appStore.getState());
  const isOthers = customerId !== null && customerId !== attempt?.customerId;
  if (signal.aborted || !attempt || isOthers) {
    throw new Error('The payment has been given up.');
  }
  store({ ...attempt, sentAt: Date.now() });
  isVerdictDue = attempt.means === 'card';
};

/** How long ago money was asked for, in milliseconds. Undefined if it was not. */
export const getPaymentAge = () => {
  const attempt = getPaymentAttempt();
  if (attempt?.sentAt === undefined) {
    return undefined;
  }
  const now = Date.now();
  if (attempt.sentAt > now) {
    // The phone's clock has been put back.
    store({ ...attempt, sentAt: now });
  }
  return Math.max(now - attempt.sentAt, 0);
};

/** The card was certainly charged under this reference. */
export const markCardCharged = (merchantRef: string | undefined) => {
  const attempt = getPaymentAttempt();
  if (attempt && attempt.merchantRef === merchantRef) {
    store({ sentAt: Date.now(), ...attempt, isCharged: true });
  }
};

/** What the card provider has said, whether or not a payment screen is still open. */
export const noteCardVerdict = (merchantRef: string, isCharged: boolean) => {
  isVerdictDue = false;
  if (isCharged) {
    markCardCharged(merchantRef);
  }
};

/** The device token of the attempt's order. */
export const getAttemptDeviceToken = () => secureStore.getItem(SecuredItem.PAYMENT_DEVICE_TOKEN);

/**
 * Frees the order: it is paid, or the answer was that no money was taken. A screen's service gives
 * its signal: once it has been stopped, the attempt is somebody else's.
 */
export const endPaymentAttempt = (signal?: AbortSignal) => {
  if (signal?.aborted) {
    return;
  }
  isInHand = false;
  syncStore.remove(SYNC_STORE_KEYS.PAYMENT_ATTEMPT);
  dispatch(unlockOrder());
  secureStore.removeItem(SecuredItem.PAYMENT_DEVICE_TOKEN).catch(() => {});
};
