import { SYNC_STORE_KEYS } from '@/config/storageKeys';
import { type BackEndRecord, isRecord } from '@/model/build';
import { syncStore } from '@/platform/storage/syncStore';

/** With "refund" the customer gets money back in exchange for a cheaper ticket. */
export type PaymentMeans = 'card' | 'payPal' | 'applePay' | 'googlePay' | 'vouchers' | 'refund';

/**
 * Whether somebody else takes the money, so that the back end has yet to issue what was charged. With any other means
 * it does both in one step.
 */
export const isChargedApart = ({ means }: { readonly means: PaymentMeans }) => means === 'card';

/** What is paid for. Without an `id` it stands for all that are of its kind. */
export interface Purchase {
  readonly kind: 'order' | 'changeover' | 'railcard';
  readonly id?: string;
}

/** There is never more than one. */
export const openOrder: Purchase = { kind: 'order' };

/**
 * One try to pay for something. It is stored before anything is sent and removed once the outcome is
 * known, so it outlives the payment screen and the app. There may be several, for different purchases.
 */
export interface PaymentAttempt extends Purchase {
  readonly id: string;
  /** Null for a guest. */
  readonly customerId: number | null;
  readonly means: PaymentMeans;
  /** The card is sent, asked for and fulfilled under it, whatever the delivery is by then. */
  readonly merchantRef: string;
  /** In pence, as `voucherAmount`. */
  readonly totalPrice: number;
  readonly voucherAmount: number;
  /** What this kind of purchase needs besides, to be found or confirmed. */
  readonly extras?: object;
  /** In milliseconds; tells the attempt from another browser tab's for the same purchase. */
  readonly begunAt?: number;
  /**
   * When money was asked for, or when the card provider reported a failure that leaves the charge in doubt, in
   * milliseconds. Without it no money can have moved.
   */
  readonly sentAt?: number;
  /** The customer or the bank has refused to pay, so that no charge is on its way. */
  readonly isDeclined?: boolean;
  /** The answer was that no money was taken, but what is paid for has yet to prove it. */
  readonly isRefused?: boolean;
  /** Set once it is certain that the customer was charged. */
  readonly isCharged?: boolean;
  /** When the back end first agreed to issue what was paid for, in milliseconds. */
  readonly acceptedAt?: number;
  /** For how long looks at it have failed one after another, and when the last one did, in milliseconds. */
  readonly outage?: { readonly lasted: number; readonly failedAt: number };
}

/** Earlier versions of the app stored no kind: it was always an order. */
const readStored = (record: BackEndRecord) =>
  record.kind ? record : { ...record, ...openOrder, id: record.orderId };

/** Reads what was stored about purchases under this key. */
export const readPurchases = <Stored extends Purchase>(key: SYNC_STORE_KEYS) => {
  try {
    const stored: unknown = JSON.parse(syncStore.getString(key) ?? '');
    return [stored].flat().filter(isRecord).map(readStored) as unknown as readonly Stored[];
  } catch {
    return [];
  }
};

const getAll = () => readPurchases<PaymentAttempt>(SYNC_STORE_KEYS.PAYMENT_ATTEMPT);

export const isFor = (purchase: Purchase) => (attempt: Purchase) =>
  attempt.kind === purchase.kind && (purchase.id ?? attempt.id) === attempt.id;

export const getPaymentAttempts = (purchase?: Purchase) =>
  purchase ? getAll().filter(isFor(purchase)) : getAll();

export const getPaymentAttempt = (purchase = openOrder) => getAll().find(isFor(purchase));

/**
 * Whether a payment is under way or its outcome is unknown. `settlePayment` finds out; until then an
 * order is locked: nobody may change, clear or pay it, or call it expired.
 */
export const isPaymentUnsettled = (purchase = openOrder) =>
  getPaymentAttempt(purchase) !== undefined;

const listeners = new Set<() => void>();

/** Tells when an attempt begins, changes or ends. */
export const subscribeToAttempts = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

const storeAll = (attempts: readonly PaymentAttempt[]) => {
  if (attempts.length > 0) {
    syncStore.set(SYNC_STORE_KEYS.PAYMENT_ATTEMPT, JSON.stringify(attempts));
  } else {
    syncStore.remove(SYNC_STORE_KEYS.PAYMENT_ATTEMPT);
  }
  for (const tell of listeners) {
    tell();
  }
};

export const storeAttempt = (attempt: PaymentAttempt) =>
  storeAll([...getAll().filter((other) => !isFor(attempt)(other)), attempt]);

export const removeAttempts = (purchase: Purchase) =>
  storeAll(getAll().filter((attempt) => !isFor(purchase)(attempt)));
