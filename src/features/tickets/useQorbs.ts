import { useEffect, useMemo, useState } from 'react';
import useSWR from 'swr';
import { useDeviceInfo } from '@/services/useDeviceInfo';
import { useDispatch, useSelector } from '@/store/hooks';
import { isQorbUsable, orderQorbs } from './qorbOrder';
import { areQorbsChanged, markHeldQorbs, readQorbs } from './readQorbs';
import { getTickets } from './ticketsSlice';

/** How long the list counts as loading after an answer, so that it does not flicker. */
const SETTLING_MS = 300;

/** The customer's barcode tickets, read while the screen is in front and held for the time without a connection. */
export const useQorbs = (customerId: number | string | null | undefined, focused: boolean) => {
  const dispatch = useDispatch();
  const { deviceInfo } = useDeviceInfo();
  const held = useSelector((state) => getTickets(state).qorbs);

  const isRead = Boolean(customerId) && focused;
  const { data, error, mutate } = useSWR(
    customerId && focused ? (['qorbs', customerId] as const) : null,
    ([, id]) => dispatch(readQorbs(id)),
    // As in the wallet, each return reads anew.
    { dedupingInterval: 0 },
  );

  // Whoever else changes the held tickets has them read again.
  useEffect(() => {
    if (isRead && areQorbsChanged(held)) {
      mutate();
    }
  }, [isRead, held, mutate]);

  const [settled, setSettled] = useState<typeof data>();
  useEffect(() => {
    const timer = setTimeout(() => setSettled(data), SETTLING_MS);
    return () => clearTimeout(timer);
  }, [data]);

  const qorbs = useMemo(() => orderQorbs(held), [held]);
  return {
    qorbs,
    qorbsForWidget: qorbs.filter(
      (qorb) => qorb.assignedDeviceId === deviceInfo.id && isQorbUsable(qorb),
    ),
    isLoading:
      Boolean(customerId) && (data !== settled || (!error && data?.length !== held.length)),
    isError: error,
    fetchQorbs: () => mutate(),
    updateQorbsWithCoupons: () => dispatch(markHeldQorbs()),
  };
};
