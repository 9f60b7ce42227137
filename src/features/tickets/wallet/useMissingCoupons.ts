import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { useDeviceInfo } from '@/services/useDeviceInfo';
import { generateNewBackupCouponByTicketId } from '../couponKeeping';
import { isQorbUsable } from '../qorbOrder';
import { backupCoupons, findValidCoupon } from '../storedCoupons';
import type { useQorbs } from '../useQorbs';

const storeMissingCoupon = async ({ id }: QorbRecord) => {
  if (!(await findValidCoupon(backupCoupons, id))) {
    await generateNewBackupCouponByTicketId(id);
  }
};

/**
 * A ticket can be on this phone without a coupon, if the connection broke off during the download. It gets one
 * as soon as there is a connection, not only when the customer shows it, perhaps in a tunnel.
 */
export const useMissingCoupons = ({ qorbs, isLoading, isError }: ReturnType<typeof useQorbs>) => {
  const { id: deviceId } = useDeviceInfo().deviceInfo;
  const isConnected = !isLoading && !isError;
  useFocusEffect(
    useCallback(() => {
      if (isConnected && deviceId) {
        qorbs
          .filter((qorb) => qorb.assignedDeviceId === deviceId && isQorbUsable(qorb))
          .forEach(storeMissingCoupon);
      }
    }, [qorbs, isConnected, deviceId]),
  );
};
