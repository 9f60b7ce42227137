import type { NavigationProp } from '@react-navigation/native';
import type { Flow } from '@/config/routeParameters';
import type { Routes } from '@/config/routes';
import type { CallingPointsParameters } from '@/features/commonJourneys/callingPoints/callingPointsParameters';
import type { CommonJourneyDetailsParameters } from '@/features/commonJourneys/details/detailsParameters';
import type { EditCommonJourneysParameters } from '@/features/commonJourneys/editing/editParameters';
import type { AlertsParameters } from '@/features/journeyAlerts/alertsParameters';
import type { JourneyDetailsParameters } from '@/features/results/details/journeyDetailsParameters';

export type HomeParameters = AlertsParameters & {
  [Routes.HOME_MAIN]:
    | {
        scrollToCommonJourneys?: boolean;
        scrollToTMJWidget?: boolean;
        commonJourneyAdded?: boolean;
      }
    | undefined;
  [Routes.HOME_CONFIGURE]: undefined;
  [Routes.HOME_ROUTES_CONFIG]: undefined;
  [Routes.HOME_TUBE_CONFIG]: undefined;
  [Routes.HOME_STATION_DETAILS]: { stationCRS: string };
  [Routes.HOME_COMMON_JOURNEY_DETAILS]: CommonJourneyDetailsParameters;
  [Routes.HOME_COMMON_JOURNEY_FUTURE_DETAILS]: JourneyDetailsParameters;
  [Routes.HOME_COMMON_JOURNEY_CALLING_POINTS]: CallingPointsParameters;
  [Routes.HOME_COMMON_JOURNEYS_EDIT]: EditCommonJourneysParameters;
  [Routes.MESSAGES]: { goBackScreen?: Routes } | undefined;
  [Routes.OCDR]: undefined;
  [Routes.TMJ_NAVIGATION]: Flow;
};

export type HomeNavigationProp = NavigationProp<HomeParameters>;
