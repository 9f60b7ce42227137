import { useEffect } from 'react';
import { useConfig } from '@/config/Config';
import { TenantConfig } from '@/config/tenantConfig';
import { getDashboard } from '@/features/home/dashboardSlice';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { usePreloadedStations } from '@/services/stations';
import { useDispatch, useSelector } from '@/store/hooks';
import {
  addCommonJourneys,
  setIsCommonJourneysWidgetFirstTimeSeen,
} from '../commonJourneysWidgetSlice';
import {
  getCommonJourneysWidgetFirstTimeSeen,
  getDefaultPinnedJourneysToBePinned,
  getUniqueDefaultPinnedCommonJourneyStationsCrs,
} from '../selectors';

/** Pins the tenant's default journeys on the first run; until their stations are known, on the next ones. */
export const useCommonJourneysWidgetInitialPinDefaultPinnedJourneys = () => {
  const dispatch = useDispatch();
  const { appTenant } = useConfig();
  const { commonJourneysWidgetDefaultPinnedJourneys: defaults } = TenantConfig;
  const { showCommonJourneysWidget } = useSelector(getDashboard);
  const { enableCommonJourneysWidget } = useFeatureFlags();
  const isActive = Boolean(showCommonJourneysWidget && enableCommonJourneysWidget);
  const isDone = useSelector(getCommonJourneysWidgetFirstTimeSeen);
  const codes = useSelector((state) =>
    getUniqueDefaultPinnedCommonJourneyStationsCrs(state, defaults),
  );
  const { preloadedStations } = usePreloadedStations(codes, isDone || !isActive);
  const journeys = useSelector((state) =>
    getDefaultPinnedJourneysToBePinned(state, {
      defaultPinnedCommonJourneys: defaults,
      uniquePreloadedStations: preloadedStations,
    }),
  );

  useEffect(() => {
    if (isActive && journeys.length > 0) {
      const options = appTenant === 'pemberlo' ? { pemberloOnly: true, directOnly: true } : {};
      dispatch(addCommonJourneys(journeys.map((journey) => ({ ...journey, ...options }))));
    }
  }, [isActive, journeys, appTenant, dispatch]);

  const isAnswered = codes.length === 0 || preloadedStations !== undefined;
  useEffect(() => {
    if (isActive && isAnswered && !isDone) {
      dispatch(setIsCommonJourneysWidgetFirstTimeSeen());
    }
  }, [isActive, isAnswered, isDone, dispatch]);
};
