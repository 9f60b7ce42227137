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
