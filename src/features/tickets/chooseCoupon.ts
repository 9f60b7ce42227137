import { Config } from '@/config/Config';
import { QorbCouponType } from '@/config/qorbs';
import { ServiceTime } from '@/model/ServiceTime';
import { dispatch, store } from '@/store/handle';
import type { CouponRecord } from './CouponRecord';
import {
  generateNewBackupCouponByTicketId,
  generateNewPrimaryCouponByTicketId,
  isOwnCoupon,
} from './couponKeeping';
import { backupCoupons, findValidCoupon, primaryCoupons } from './storedCoupons';
import { getTickets, setBackupCouponsForTicketIdSurfacedDate } from './ticketsSlice';

/** For how long a backup coupon is shown again before the back end is asked for a better one. */
const REUSE_HOURS = 3;

const waitForTimeout = () =>
  new Promise<void>((resolve) => setTimeout(resolve, Config.qorbCouponGenerateTimeout));

/** Whether the work ended in time. It goes on in any case, for the next showing. */
const endsInTime = (work: Promise<unknown>) =>
  Promise.race([work.then(() => true), waitForTimeout().then(() => false)]);

/** A new primary coupon or, when the back end takes too long, the stored backup coupon. */
const raceCoupons = async (ticketId: CouponRecord['ticketId']) => {
  const backup = await findValidCoupon(backupCoupons, ticketId);
  return Promise.race([
    generateNewPrimaryCouponByTicketId(ticketId),
    waitForTimeout().then(() => backup),
  ]);
};

/**
 * The coupon to show now, if there is one. A valid stored primary coupon needs no connection. Without one,
 * the customer waits for the back end only as long as the build allows. Never rejects.
 */
export const getCouponByTicketId = async (ticketId: CouponRecord['ticketId']) => {
  const now = new ServiceTime();
  const primary = await findValidCoupon(primaryCoupons, ticketId);
  const backup = await findValidCoupon(backupCoupons, ticketId);
  const { backupCouponsForTicketIdSurfacedDates: shownDates } = getTickets(store.getState());
  const lastShown = shownDates[ticketId];
  const isReusable = lastShown && now.diff(new ServiceTime(lastShown), 'hours').hours < REUSE_HOURS;
  const isBackupDue = !backup || (lastShown && !isReusable);

  if (primary) {
    if (isBackupDue) {
      generateNewBackupCouponByTicketId(ticketId);
    }
    return primary;
  }
  if (backup && isReusable) {
    return backup;
  }
  const renewal = isBackupDue && generateNewBackupCouponByTicketId(ticketId);
  if (renewal && !backup) {
    await renewal;
  }
  // A connection that leaves one request unanswered is not asked again while the customer waits.
  const isHanging = renewal && backup && !(await endsInTime(renewal));
  const coupon = isHanging ? backup : await raceCoupons(ticketId);
  if (coupon?.type === QorbCouponType.BACKUP && isOwnCoupon(coupon)) {
    dispatch(setBackupCouponsForTicketIdSurfacedDate(`${ticketId}`, now.formatISOForAPI()));
  }
  return coupon;
};
