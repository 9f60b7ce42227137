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

/** A coupon for showing a ticket without a connection, as the back end sends it. */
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

/** With coupons kept, only a later one of the same ticket may take the place of another. */
export const isNewBackupCouponValid = (kept: readonly BackupCoupon[]) => (coupon: BackupCoupon) =>
  kept.length === 0 ||
  kept.some((other) => other.ticketId === coupon.ticketId && isNewer(coupon, other));

/** Takes the new coupons among the given ones, and answers all that are kept now. */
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

/** Brings the kept coupons up to date with the back end's; never fails. */
export const updateBackupCoupons = async (customerId: Identity) => {
  const signIn = getSignIn();
  try {
    const active = (await getBackupCoupons(customerId)).filter(({ expired }) => !expired);
    const isChanged = listBarcodes(active) !== listBarcodes(await readCoupons());
    if (isChanged && signIn === getSignIn()) {
      await storeQorbBackupCoupons(active);
    }
  } catch {
    // The coupons kept before still serve.
  }
};

/** Keeps the coupons of a push message that arrived while the app was not in front. */
export const storeBackupCouponFromClosedState = async ({ data }: PushMessage) => {
  const { type, payload } = parseAlertAction(data?.action ?? '{}');
  const { coupons } = parseAlertPayload(payload);
  if (type === NotificationActionType.BACK_UP_REFRESH && Array.isArray(coupons)) {
    await storeQorbBackupCoupons(coupons);
  }
};
