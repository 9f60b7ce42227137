import { NotificationActionType } from '@/config/pushMessages';
import { QorbsEventType } from '@/config/qorbs';
import { isSameId } from '@/model/build';
import { ServiceTime } from '@/model/ServiceTime';
import type { PushMessage } from '@/platform/notifications/push';
import { parseAlertAction, parseAlertPayload } from '@/services/push/alertAction';
import { getSignIn } from '@/services/session/authTokens';
import type { CouponRecord } from './CouponRecord';
import { sendQorbsEvent } from './couponEvents';
import { getBackupCoupons } from './requests';
import { backupCoupons, isOwn } from './storedCoupons';

const isNewer = (coupon: CouponRecord, than: CouponRecord) =>
  new ServiceTime(coupon.createdDate) > new ServiceTime(than.createdDate);

/** Once there are coupons, a new one must be later than the stored one of the same ticket. */
export const isNewBackupCouponValid = (kept: readonly CouponRecord[]) => (coupon: CouponRecord) =>
  kept.length === 0 ||
  kept.some((other) => isSameId(other.ticketId, coupon.ticketId) && isNewer(coupon, other));

/** Stores the valid coupons among the given ones and returns all stored coupons. */
export const storeQorbBackupCoupons = async (given: readonly CouponRecord[]) => {
  const own = given.filter(await isOwn());
  let taken: readonly CouponRecord[] = [];
  const coupons = await backupCoupons.change((kept) => {
    taken = own.filter(isNewBackupCouponValid(kept));
    const isReplaced = ({ ticketId }: CouponRecord) =>
      taken.some((coupon) => isSameId(coupon.ticketId, ticketId));
    return [...kept.filter((coupon) => !isReplaced(coupon)), ...taken];
  });
  const createdDate = new ServiceTime().formatISOForAPI();
  for (const { id, ticketId, customerId } of taken) {
    const event = { couponId: id, event: QorbsEventType.BACKUP_COUPON_STORED, createdDate };
    sendQorbsEvent([event], ticketId, customerId);
  }
  return coupons;
};

const listBarcodes = (coupons: readonly CouponRecord[]) =>
  JSON.stringify(
    [...coupons]
      .sort((a, b) => `${a.id}`.localeCompare(`${b.id}`, 'en', { numeric: true }))
      .map(({ barcode }) => barcode),
  );

/** Updates the stored coupons from the back end. Never rejects. */
export const updateBackupCoupons = async (customerId: number | string) => {
  const signIn = getSignIn();
  try {
    const active = (await getBackupCoupons(customerId)).filter(({ expired }) => !expired);
    const isChanged = listBarcodes(active) !== listBarcodes(await backupCoupons.read());
    if (isChanged && signIn === getSignIn()) {
      await storeQorbBackupCoupons(active);
    }
  } catch {
    // The stored coupons can still be used.
  }
};

/**
 * Stores the coupons of a push message that arrived while the app was in the background or closed.
 */
export const storeBackupCouponFromClosedState = async ({ data }: PushMessage) => {
  const { type, payload } = parseAlertAction(data?.action ?? '{}');
  const { coupons } = parseAlertPayload(payload);
  if (type === NotificationActionType.BACK_UP_REFRESH && Array.isArray(coupons)) {
    await storeQorbBackupCoupons(coupons);
  }
};
