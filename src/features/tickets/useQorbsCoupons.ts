import { useMemo, useState } from 'react';
import { getCouponByTicketId } from './chooseCoupon';
import {
  addQorbPrimaryCoupon,
  generateNewBackupCouponByTicketId,
  generateNewPrimaryCouponByTicketId,
  getPrimaryCouponByTicketId,
  getQorbImageFromLocalStorage,
  storeQorbImage,
} from './couponKeeping';

/** The customer's coupons and photo. The functions stay the same as long as the component lives. */
export const useQorbsCoupons = () => {
  const [runningCount, setRunningCount] = useState(0);

  const operations = useMemo(() => {
    const showBusy =
      <Given, Result>(operation: (given: Given) => Promise<Result>) =>
      async (given: Given) => {
        setRunningCount((count) => count + 1);
        try {
          return await operation(given);
        } finally {
          setRunningCount((count) => count - 1);
        }
      };
    return {
      getCouponByTicketId: showBusy(getCouponByTicketId),
      getPrimaryCouponByTicketId: showBusy(getPrimaryCouponByTicketId),
      generateNewPrimaryCouponByTicketId: showBusy(generateNewPrimaryCouponByTicketId),
      generateNewBackupCouponByTicketId: showBusy(generateNewBackupCouponByTicketId),
      addQorbPrimaryCoupon: showBusy(addQorbPrimaryCoupon),
      storeQorbImage,
      getQorbImageFromLocalStorage,
    };
  }, []);

  return { ...operations, isLoading: runningCount > 0 };
};
