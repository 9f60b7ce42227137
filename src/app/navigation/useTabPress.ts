import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { Routes } from '@/config/routes';
import { setDropPlanStack } from '@/features/planner/journeyPlannerOperations';
import { getDropPlanStackValue } from '@/features/planner/journeyPlannerSelectors';
import { updateBackupCoupons } from '@/features/tickets/backupCoupons';
import { delayedSendingQorbsEvents } from '@/features/tickets/couponEvents';
import { getCustomerId } from '@/services/session/sessionSlice';
import { getFeatureFlags } from '@/services/settings/settingsSlice';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { dispatch, store } from '@/store/handle';
import type { TabProps } from './Tab';
import type { TabDescriptor } from './tabs';

const refreshCoupons = () => {
  const state = store.getState();
  const customerId = getCustomerId(state);
  if (customerId && getFeatureFlags(state).enableQorbs) {
    delayedSendingQorbsEvents();
    updateBackupCoupons(customerId);
  }
};

const tapEvents: Readonly<Record<TabDescriptor['key'], string>> = {
  [Routes.HOME]: EventsAnalytics.TAP_HOME,
  [Routes.PLAN]: EventsAnalytics.TAP_PLAN,
  [Routes.LIVE]: EventsAnalytics.TAP_LIVE,
  [Routes.TICKETS]: EventsAnalytics.TAP_TICKETS,
  [Routes.MENU]: EventsAnalytics.TAP_MENU,
};

/** The first press opens a tab as it was left, the next returns to its main screen. */
export const useTabPress = ({
  route: { key, mainScreen, pressEvent },
  navigation,
  prevRoute,
  setPrevRoute,
}: Pick<TabProps, 'route' | 'navigation' | 'prevRoute' | 'setPrevRoute'>) => {
  const { sendEvent } = useAnalytics();
  const { mixpanelTrackEvent } = useMixpanel();

  return () => {
    mixpanelTrackEvent(pressEvent);
    sendEvent(AnalyticsContentTypes.BOTTOM_NAV, tapEvents[key]);
    refreshCoupons();

    const isPlanDropped = key === Routes.PLAN && getDropPlanStackValue(store.getState());
    if (key !== prevRoute && !isPlanDropped) {
      navigation.navigate(key);
      setPrevRoute(key);
      return;
    }
    if (isPlanDropped) {
      dispatch(setDropPlanStack(false));
    }
    navigation.navigate(key, { screen: mainScreen, pop: true });
  };
};
