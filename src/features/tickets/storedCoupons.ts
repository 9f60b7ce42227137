import { SecuredItem, StoredItem } from '@/config/storageKeys';
import { isSameId } from '@/model/build';
import { ServiceTime } from '@/model/ServiceTime';
import { plainStore } from '@/platform/storage/plainStore';
import { secureStore } from '@/platform/storage/secureStore';
import type { CouponRecord } from './CouponRecord';
import { createStoredList, type StoredList } from './storedList';

/** Made while the phone was online, one for each ticket. */
export const primaryCoupons = createStoredList<CouponRecord>(
  secureStore,
  SecuredItem.QORB_PRIMARY_COUPONS,
);

/** Made ahead, to be shown when no primary coupon can be had in time. */
export const backupCoupons = createStoredList<CouponRecord>(
  plainStore,
  StoredItem.QORB_BACKUP_COUPONS,
);

/**
 * Coupons can arrive, and their events wait, after their customer has signed out. While the phone is locked it may
 * not tell who is signed in, and then they count as own.
 */
export const isOwn = async () => {
  const owner = await secureStore.getItem(SecuredItem.CUSTOMER_ID).catch(() => undefined);
  return ({ customerId }: Pick<CouponRecord, 'customerId'>) =>
    owner === undefined || isSameId(owner, customerId);
};

export const isCouponValid = ({ validTo }: CouponRecord) =>
  Boolean(validTo) && new ServiceTime(validTo) > ServiceTime.now();

export const findValidCoupon = async (
  coupons: StoredList<CouponRecord>,
  ticketId: CouponRecord['ticketId'],
) =>
  (await coupons.read()).find(
    (coupon) => isSameId(coupon.ticketId, ticketId) && isCouponValid(coupon),
  );

/** Puts the coupon in place of its ticket's former one. Also drops what other customers have left. */
export const replaceCoupon = (held: readonly CouponRecord[], coupon: CouponRecord) => [
  ...held.filter(
    ({ customerId, ticketId }) =>
      isSameId(customerId, coupon.customerId) && !isSameId(ticketId, coupon.ticketId),
  ),
  coupon,
];
