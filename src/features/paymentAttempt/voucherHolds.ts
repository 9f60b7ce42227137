import { SecuredItem } from '@/config/storageKeys';
import { secureStore } from '@/platform/storage/secureStore';
import { type GatewayError, isRefusedForGood } from '@/services/gateway/gatewayError';
import { getCustomerId } from '@/services/session/sessionSlice';
import { createQueue } from '@/services/tasks/createQueue';
import { store } from '@/store/handle';
import { paymentTimes } from './paymentTimes';
import { getPurchaseRules } from './purchaseRules';
import { isFor, isPaymentUnsettled, type Purchase } from './storedAttempts';
import { isNotFound } from './UnknownPaymentOutcome';

/** eVouchers that are held for a purchase, and can pay for nothing else until they are released. */
export interface VoucherHold extends Purchase {
  readonly id: string;
  readonly customerId: number | null;
  /** Of an order. */
  readonly deviceToken?: string;
  /** In milliseconds. */
  readonly heldAt?: number;
}

/**
 * Holds and releases of eVouchers, and payments with them, run one after another: a release that is
 * still under way would undo the hold sent after it.
 */
export const afterVoucherChanges = createQueue();

/**
 * Holds outlive their order in the basket and the app: nobody else would ever release them. Rejects if they cannot be
 * read just now, as a list without them would be stored in their place.
 */
export const getVoucherHolds = async (): Promise<readonly VoucherHold[]> => {
  const stored = await secureStore.getItem(SecuredItem.VOUCHER_HOLDS);
  try {
    return JSON.parse(stored ?? '[]');
  } catch {
    return [];
  }
};

const getOthers = async (purchase: Purchase) =>
  (await getVoucherHolds()).filter((hold) => !isFor(purchase)(hold));

/** Whether anything is held for the purchase, once the changes under way have ended. */
export const areVouchersHeld = (purchase: Purchase) =>
  afterVoucherChanges(
    async () => (await getOthers(purchase)).length < (await getVoucherHolds()).length,
  );

const storeHolds = (holds: readonly VoucherHold[]) =>
  secureStore.setItem(SecuredItem.VOUCHER_HOLDS, JSON.stringify(holds));

const forget = async (purchase: Purchase) => storeHolds(await getOthers(purchase));

/** Remembers the hold, and sends it. */
export const holdVouchers = (hold: VoucherHold, send: () => Promise<unknown>) =>
  afterVoucherChanges(async () => {
    await storeHolds([...(await getOthers(hold)), { ...hold, heldAt: Date.now() }]);
    return send();
  });

/** The back end forgets some time after it has expired what eVouchers were held for. */
const isLongAgo = async (purchase: Purchase) => {
  const { heldAt = 0 } = (await getVoucherHolds()).find(isFor(purchase)) ?? {};
  return Date.now() - heldAt > paymentTimes.givenUp;
};

/** Whether nobody needs to ask again. Whose sign-in has expired can do so after the next one. */
const isAnswerFinal = async (purchase: Purchase, failure: unknown) =>
  isNotFound(failure)
    ? isLongAgo(purchase)
    : isRefusedForGood(failure) && (failure as GatewayError).status !== 401;

/** Sends the release, and forgets the hold once that has been answered. */
export const releaseVouchers = (purchase: Purchase, send: () => Promise<unknown>) =>
  afterVoucherChanges(async () => {
    try {
      await send();
    } catch (failure) {
      if (await isAnswerFinal(purchase, failure)) {
        await forget(purchase);
      }
      throw failure;
    }
    await forget(purchase);
  });

/** What was held has been spent. */
export const forgetVoucherHold = (purchase: Purchase) =>
  afterVoucherChanges(() => forget(purchase)).catch(() => {});

/** Another customer would be refused, and the eVouchers would stay held. */
const isReleasable = (hold: VoucherHold) => {
  const customerId = getCustomerId(store.getState());
  const isOpenToGuests = !getPurchaseRules(hold.kind).isForCustomer;
  return (
    !isPaymentUnsettled(hold) &&
    (hold.customerId === customerId ||
      (isOpenToGuests && (hold.customerId === null || customerId === null)))
  );
};

const releaseAbandoned = async (purchase?: Purchase) => {
  // What has just been spent is about to be forgotten.
  for (const hold of await afterVoucherChanges(getVoucherHolds)) {
    // Asked right before the release is sent: a payment may have begun in the meantime.
    if (isReleasable(hold)) {
      await getPurchaseRules(hold.kind)
        .releaseVouchers(hold)
        .catch(() => {});
    }
  }
  return !purchase || !(await areVouchersHeld(purchase));
};

/**
 * Gives back what is held for purchases that nobody is paying for. Never rejects; returns whether it is certain that
 * nothing is left of `purchase`.
 */
export const releaseAbandonedVouchers = (purchase?: Purchase) =>
  releaseAbandoned(purchase).catch(() => false);
