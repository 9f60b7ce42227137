import { useMemo } from 'react';
import { DRC_STATE } from '@/config/digitalRailcards';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useDeviceInfo } from '@/services/useDeviceInfo';
import { useSelector } from '@/store/hooks';
import { getCustomerDRCs } from './digitalRailcardsSlice';
import type { CustomerDRC } from './railcardRecords';

/** Favourites first, then those on this phone. */
const getRank = ({ isFavourite, device1, device2 }: CustomerDRC, deviceId: string) => {
  const isHere = device1?.id === deviceId || device2?.id === deviceId;
  return isFavourite ? 0 : isHere ? 1 : 2;
};

/** The customer's railcards as `useStoringCustomerDRC` has stored them. */
export const useCustomerDRC = () => {
  const { customerDRCs } = useSelector(getCustomerDRCs);
  const { enableDigitalRailcards } = useFeatureFlags();
  const { id } = useDeviceInfo().deviceInfo;
  const sortedActiveCustomersDRCs = useMemo(
    () =>
      customerDRCs
        .filter(({ state }) => state === DRC_STATE.ACTIVE)
        .sort((one, other) => getRank(one, id) - getRank(other, id)),
    [customerDRCs, id],
  );
  return {
    customerDRCs,
    sortedActiveCustomersDRCs,
    isActiveDRCPresent: sortedActiveCustomersDRCs.length > 0,
    enableDigitalRailcards,
  };
};
