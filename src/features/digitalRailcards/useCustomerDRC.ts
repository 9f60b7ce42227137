import { useMemo } from 'react';
import { DRC_STATE } from '@/config/digitalRailcards';
import { getDashboard } from '@/features/home/dashboardSlice';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useDeviceInfo } from '@/services/useDeviceInfo';
import { useSelector } from '@/store/hooks';
import { getCustomerDRCs } from './digitalRailcardsSlice';
import { sortDRCsList } from './sortRailcards';

const { ACTIVE, EXPIRED, BLOCKED } = DRC_STATE;

/** The customer's railcards as `useStoringCustomerDRC` has stored them. */
export const useCustomerDRC = () => {
  const { customerDRCs } = useSelector(getCustomerDRCs);
  const { showDRCPromoWidget } = useSelector(getDashboard);
  const { enableDigitalRailcards } = useFeatureFlags();
  const { deviceInfo } = useDeviceInfo();
  const sortedActiveCustomersDRCs = useMemo(
    () => sortDRCsList(customerDRCs, deviceInfo).filter(({ state }) => state === ACTIVE),
    [customerDRCs, deviceInfo],
  );
  return {
    customerDRCs,
    sortedActiveCustomersDRCs,
    isActiveDRCPresent: sortedActiveCustomersDRCs.length > 0,
    isExpiredBlockedDRCsPresent: customerDRCs.some(
      ({ state }) => state === EXPIRED || state === BLOCKED,
    ),
    /** In any state. */
    favouriteDRC: customerDRCs.find(({ isFavourite }) => isFavourite),
    enableDigitalRailcards,
    showDRCPromoWidget,
  };
};
