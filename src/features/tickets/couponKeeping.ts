import { QorbsEventType } from '@/config/qorbs';
import { StoredItem } from '@/config/storageKeys';
import { isSameId } from '@/model/build';
import { ServiceTime } from '@/model/ServiceTime';
import { plainStore } from '@/platform/storage/plainStore';
import { getCustomerId } from '@/services/session/sessionSlice';
import { setItem } from '@/services/storage';
import { dispatch, store } from '@/store/handle';
import type { CouponRecord } from './CouponRecord';
import { type CouponEvent, sendQorbsEvent } from './couponEvents';
import { getQorbsImage } from './getQorbsImage';
import { postBackupCoupon, postPrimaryCoupon } from './requests';
import { backupCoupons, findValidCoupon, primaryCoupons, replaceCoupon } from './storedCoupons';
import { setBackupCouponsForTicketIdSurfacedDate } from './ticketsSlice';

type TicketId = CouponRecord['ticketId'];

const readCustomerId = () => getCustomerId(store.getState());

/** False for a coupon that comes after its customer has signed out. */
export const isOwnCoupon = ({ customerId }: CouponRecord) => isSameId(customerId, readCustomerId());

/** The customer does not wait for the report. Nothing is reported for a guest. */
const report = (event: Omit<CouponEvent, 'createdDate'>, ticketId: TicketId) => {
  const customerId = readCustomerId();
  if (customerId) {
    const createdDate = new ServiceTime().formatISOForAPI();
    sendQorbsEvent([{ ...event, createdDate }], ticketId, customerId);
  }
};

export const addQorbPrimaryCoupon = async (coupon: CouponRecord) => {
  await primaryCoupons.change((held) => (isOwnCoupon(coupon) ? replaceCoupon(held, coupon) : held));
};

const addBackupCoupon = async (coupon: CouponRecord) => {
  await backupCoupons.change((held) => (isOwnCoupon(coupon) ? replaceCoupon(held, coupon) : held));
  if (isOwnCoupon(coupon)) {
    dispatch(setBackupCouponsForTicketIdSurfacedDate(`${coupon.ticketId}`, ''));
    report({ event: QorbsEventType.BACKUP_COUPON_STORED, couponId: coupon.id }, coupon.ticketId);
  }
};

/** Asks the back end; when that fails, gives the stored backup coupon, if there is one. */
export const generateNewPrimaryCouponByTicketId = async (ticketId: TicketId) => {
  try {
    const coupon = await postPrimaryCoupon(readCustomerId(), ticketId);
    addQorbPrimaryCoupon(coupon);
    return coupon;
  } catch {
    report({ event: QorbsEventType.PRIMARY_COUPON_FAILED }, ticketId);
    return findValidCoupon(backupCoupons, ticketId);
  }
};

export const getPrimaryCouponByTicketId = async (ticketId: TicketId) =>
  (await findValidCoupon(primaryCoupons, ticketId)) ?? generateNewPrimaryCouponByTicketId(ticketId);

/** Gives nothing when the back end makes no coupon. */
export const generateNewBackupCouponByTicketId = async (ticketId: TicketId) => {
  try {
    const coupon = await postBackupCoupon(readCustomerId(), ticketId);
    await addBackupCoupon(coupon);
    return coupon;
  } catch {
    report({ event: QorbsEventType.BACKUP_COUPON_FAILED }, ticketId);
  }
};

/** Keeps the holder's photo on the phone. Gives an empty text when there is none. */
export const storeQorbImage = async () => {
  const customerId = readCustomerId();
  try {
    const photo = await getQorbsImage(customerId);
    if (!photo || customerId !== readCustomerId()) {
      return '';
    }
    await setItem(StoredItem.QORB_IMAGE, photo);
    return photo;
  } catch {
    return '';
  }
};

/** The photo as a data address, null when none is kept. */
export const getQorbImageFromLocalStorage = async () =>
  readCustomerId() ? plainStore.getItem(StoredItem.QORB_IMAGE).catch(() => '') : undefined;
