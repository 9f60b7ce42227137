import { useCallback, useEffect, useMemo, useState } from 'react';
import useSWR from 'swr';
import { DAYS_QORBS_VISIBLE } from '@/config/qorbs';
import { isSameId } from '@/model/build';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { ServiceTime } from '@/model/ServiceTime';
import { getCustomerId } from '@/services/session/sessionSlice';
import { useDeviceInfo } from '@/services/useDeviceInfo';
import { useDispatch, useSelector } from '@/store/hooks';
import type { AppDispatch, RootState } from '@/store/state';
import { isQorbUsable, orderQorbs } from './qorbOrder';
import { getQorbs } from './requests';
import { backupCoupons, isCouponValid } from './storedCoupons';
import { getTickets, setQorbs } from './ticketsSlice';

/** How long the list counts as loading after an answer, so that it does not flicker. */
const SETTLING_MS = 300;

const getVisibleQorbs = (customerId: number | string) =>
  getQorbs(customerId, {
    validToGreater: ServiceTime.now().minus({ days: DAYS_QORBS_VISIBLE }).formatDate(),
  });

/** Stores the tickets, each marked with whether the phone can show it without a connection. */
const storeMarked =
  (customerId: number | string, qorbs: readonly QorbRecord[]) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const coupons = (await backupCoupons.read()).filter(isCouponValid);
    const marked = qorbs.map((qorb) => ({
      ...qorb,
      isBackupCouponPresent: coupons.some(({ ticketId }) => isSameId(ticketId, qorb.id)),
    }));
    const isChanged = JSON.stringify(marked) !== JSON.stringify(getTickets(getState()).qorbs);
    if (isChanged && getCustomerId(getState()) === customerId) {
      dispatch(setQorbs(marked));
    }
  };

/** The customer's barcode tickets, read while the screen is in front and held for the time without a connection. */
export const useQorbs = (customerId: number | string | null | undefined, focused: boolean) => {
  const dispatch = useDispatch();
  const { deviceInfo } = useDeviceInfo();
  const held = useSelector((state) => getTickets(state).qorbs);

  // Whoever else changes the held tickets has them read again.
  const { data, error, isValidating, mutate } = useSWR(
    customerId && focused ? (['qorbs', customerId, JSON.stringify(held)] as const) : null,
    ([, id]) => getVisibleQorbs(id),
  );

  const updateQorbsWithCoupons = useCallback(async () => {
    if (customerId && data && !error) {
      await dispatch(storeMarked(customerId, data));
    }
  }, [customerId, data, error, dispatch]);
  useEffect(() => {
    // An answer kept from an earlier visit may be older than the held tickets.
    if (!isValidating) {
      updateQorbsWithCoupons();
    }
  }, [isValidating, updateQorbsWithCoupons]);

  const [isSettling, setIsSettling] = useState(false);
  useEffect(() => {
    if (data) {
      setIsSettling(true);
      const timer = setTimeout(() => setIsSettling(false), SETTLING_MS);
      return () => clearTimeout(timer);
    }
  }, [data]);

  const qorbs = useMemo(() => orderQorbs(held), [held]);
  return {
    qorbs,
    qorbsForWidget: qorbs.filter(
      (qorb) => qorb.assignedDeviceId === deviceInfo.id && isQorbUsable(qorb),
    ),
    isLoading:
      Boolean(customerId) &&
      ((!data && !error) || (data !== undefined && data.length !== held.length) || isSettling),
    isError: error,
    fetchQorbs: () => mutate(),
    updateQorbsWithCoupons,
  };
};
