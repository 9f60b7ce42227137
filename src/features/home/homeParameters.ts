import type { Flow, Unsettled } from '@/config/routeParameters';
import type { Routes } from '@/config/routes';
import type { JourneyDetailsParameters } from '@/features/results/details/journeyDetailsParameters';

export type HomeParameters = {
  [Routes.HOME_MAIN]: { scrollToCommonJourneys?: boolean; scrollToTMJWidget?: boolean } | undefined;
  [Routes.HOME_CONFIGURE]: undefined;
  [Routes.HOME_ROUTES_CONFIG]: undefined;
  [Routes.HOME_TUBE_CONFIG]: undefined;
  [Routes.HOME_STATION_DETAILS]: { stationCRS: string };
  [Routes.HOME_COMMON_JOURNEY_DETAILS]: Unsettled;
  [Routes.HOME_COMMON_JOURNEY_FUTURE_DETAILS]: JourneyDetailsParameters;
  [Routes.HOME_COMMON_JOURNEY_CALLING_POINTS]: Unsettled;
  [Routes.HOME_COMMON_JOURNEYS_EDIT]: Unsettled;
  [Routes.MESSAGES]: { goBackScreen?: Routes } | undefined;
  [Routes.JOURNEY_ALERTS]: undefined;
  [Routes.MANAGE_JOURNEY_ALERTS]: Unsettled;
  [Routes.CREATE_NOTOFICATION_PREFERENCE]: Unsettled;
  [Routes.JOURNEY_ALERT]: { id: number } | { disruptionAlertId: number };
  [Routes.PAUSE_JOURNEY_ALERT]: { disruptionAlertId: number };
  [Routes.EDIT_ALERT_NAVIGATION]: Flow;
  [Routes.OCDR]: undefined;
  [Routes.TMJ_NAVIGATION]: Flow;
};
