import { NotificationActionType } from '@/config/pushMessages';
import { QorbsEventType } from '@/config/qorbs';
import { StoredItem } from '@/config/storageKeys';
import { ServiceTime } from '@/model/ServiceTime';
import type { PushMessage } from '@/platform/notifications/push';
import { apiGateway } from '@/services/gateway/apiGateway';
import { parseAlertAction, parseAlertPayload } from '@/services/push/alertAction';
import { getSignIn } from '@/services/session/authTokens';
import { setItem } from '@/services/storage';
import { readList, sendQorbsEvent } from './couponEvents';

type Identity = string | number;

/** A coupon that shows a ticket without a connection, as the back end sends it. */
export interface BackupCoupon {
  readonly id: Identity;
  readonly ticketId: Identity;
  readonly customerId: Identity;
  readonly createdDate: string;
  readonly barcode?: string;
  readonly expired?: boolean;
}

const readCoupons = () => readList<BackupCoupon>(StoredItem.QORB_BACKUP_COUPONS);

const isNewer = (coupon: BackupCoupon, than: BackupCoupon) =>
  new ServiceTime(coupon.createdDate).getTimestamp() >
  new ServiceTime(than.createdDate).getTimestamp();

/** Once there are coupons, a new one must be later than the stored one of the same ticket. */
export const isNewBackupCouponValid = (kept: readonly BackupCoupon[]) => (coupon: BackupCoupon) =>
  kept.length === 0 ||
  kept.some((other) => other.ticketId === coupon.ticketId && isNewer(coupon, other));

/** Stores the valid coupons among the given ones and returns all stored coupons. */
export const storeQorbBackupCoupons = async (given: readonly BackupCoupon[]) => {
  const kept = await readCoupons();
  const taken = given.filter(isNewBackupCouponValid(kept));
  const coupons = [
    ...kept.filter(({ ticketId }) => !taken.some((coupon) => coupon.ticketId === ticketId)),
    ...taken,
  ];
  await setItem(StoredItem.QORB_BACKUP_COUPONS, JSON.stringify(coupons));
  const createdDate = new ServiceTime().formatISOForAPI();
  for (const { id, ticketId, customerId } of taken) {
    const event = { couponId: id, event: QorbsEventType.BACKUP_COUPON_STORED, createdDate };
    sendQorbsEvent([event], ticketId, customerId);
  }
  return coupons;
};

export const getBackupCoupons = async (customerId: Identity): Promise<readonly BackupCoupon[]> => {
  const { data } = await apiGateway.get(
    `/qorbs/${encodeURIComponent(customerId)}/coupons/backup/active`,
  );
  return data;
};

const listBarcodes = (coupons: readonly BackupCoupon[]) =>
  JSON.stringify(
    [...coupons]
      .sort((a, b) => `${a.id}`.localeCompare(`${b.id}`, 'en', { numeric: true }))
      .map(({ barcode }) => barcode),
  );

/** Updates the stored coupons from the back end. Never rejects. */
export const updateBackupCoupons = async (customerId: Identity) => {
  const signIn = getSignIn();
  try {
    const active = (await getBackupCoupons(customerId)).filter(({ expired }) => !expired);
    const isChanged = listBarcodes(active) !== listBarcodes(await readCoupons());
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
