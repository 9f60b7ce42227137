import { useEffect } from 'react';
import useSWR from 'swr';
import type { DeviceInfo } from '@/services/useDeviceInfo';
import { useDispatch } from '@/store/hooks';
import { setCustomerDRCs } from './digitalRailcardsSlice';
import { getRailcardsOnPhone, storeRailcardsOnPhone } from './railcardsOnPhone';
import { getCustomerDRC } from './requests';

/**
 * Loads the customer's railcards into the store, and keeps those that this phone holds for when
 * there is no connection.
 */
export const useStoringCustomerDRC = (
  customerId: number | null | undefined,
  { id: deviceId }: Pick<DeviceInfo, 'id'>,
) => {
  const dispatch = useDispatch();
  const { data, error, isLoading, mutate } = useSWR(
    customerId ? (['customerDRCFromAPI', customerId] as const) : null,
    ([, id]) => getCustomerDRC(id),
    { errorRetryCount: 1 },
  );
  const { data: onPhone } = useSWR(
    customerId && error && !data ? (['customerDRCFromStorage', customerId] as const) : null,
    ([, id]) => getRailcardsOnPhone(id),
  );

  const railcards = data ?? onPhone;
  useEffect(() => {
    if (railcards) {
      dispatch(setCustomerDRCs(railcards));
    }
  }, [railcards, dispatch]);

  useEffect(() => {
    // Before the phone's id is known, no railcard seems to be on it.
    if (data && deviceId) {
      storeRailcardsOnPhone(data, deviceId).catch(() => {});
    }
  }, [data, deviceId]);

  return { updateCustomerDRC: () => mutate(), isLoading: isLoading && !error };
};
