import { useEffect } from 'react';
import { TenantConfig } from '@/config/tenantConfig';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { store } from '@/store/handle';
import { useDispatch, useSelector } from '@/store/hooks';
import { getDashboard } from '../dashboardSlice';
import {
  getStationWidgetDefaultPinnedStationsWithNames,
  getStationWidgetFirstTimeSeen,
  setIsStationWidgetFirstTimeSeen,
  setStationsState,
} from '../stationsWidgetSlice';

/** Pins the tenant's default stations on the first run. */
export const useStationsWidgetInitialPinDefaultPinnedStations = () => {
  const dispatch = useDispatch();
  const { showStationsWidget } = useSelector(getDashboard);
  const { enableMyStationsWidget } = useFeatureFlags();
  const isDone = useSelector(getStationWidgetFirstTimeSeen);
  const isDue = Boolean(showStationsWidget && enableMyStationsWidget && !isDone);

  useEffect(() => {
    if (!isDue) {
      return;
    }
    const pinnedStations = getStationWidgetDefaultPinnedStationsWithNames(
      store.getState(),
      TenantConfig.stationsWidgetDefaultPinnedStations,
    );
    dispatch(setIsStationWidgetFirstTimeSeen());
    if (pinnedStations.length > 0) {
      dispatch(setStationsState({ pinnedStations }));
    }
  }, [isDue, dispatch]);
};
