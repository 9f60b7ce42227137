import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { getDashboard, toggleTrackMyJourneylWidget } from '@/features/home/dashboardSlice';
import type { TimeText } from '@/model/live/records';
import { ServiceTime } from '@/model/ServiceTime';
import { navigate } from '@/services/navigation';
import { mixpanelTrackEvent } from '@/services/telemetry/useMixpanel';
import { dispatch, store } from '@/store/handle';
import type { BoardRow } from './boards/serviceBoards';
import type { Ride } from './callingPoints/trainHalves';
import {
  addTrackJourneyAction,
  removeTrackJourneyAction,
  updateHistoryAction,
} from './trackMyJourneySlice';

export const openHome = (params?: object) =>
  navigate(Routes.HOME, { screen: Routes.HOME_MAIN, params });

/** Follows the ride on Home, in place of the one tracked so far. */
export const trackRide = (
  { trainId, from = '', to = '' }: Ride,
  stationInfo: BoardRow,
  readAt: TimeText,
) => {
  dispatch(
    addTrackJourneyAction({
      trackJourney: {
        trainRID: trainId,
        isTrackJourneyPinned: true,
        destinationCRS: to,
        originCRS: from,
      },
    }),
  );
  const lastUpdated = new ServiceTime(readAt).getTimestamp();
  dispatch(updateHistoryAction({ stationInfo, lastUpdated }));
  if (!getDashboard(store.getState()).showTrackMyJourneyWidget) {
    dispatch(toggleTrackMyJourneylWidget());
  }
  openHome({ scrollToTMJWidget: true });
};

export const stopTracking = () => {
  mixpanelTrackEvent(MIXPANEL_PROPERTY.TMJ_STOP_TRACKING);
  dispatch(removeTrackJourneyAction());
};

export const stopTrackingAndLeave = () => {
  stopTracking();
  openHome();
};
