import type { LiveTabs } from '@/config/liveBoards';
import type { Routes } from '@/config/routes';
import type { CallingPointsParameters } from '@/features/commonJourneys/callingPoints/callingPointsParameters';
import type { CommonJourneyDetailsParameters } from '@/features/commonJourneys/details/detailsParameters';
import type { StationRecord } from '@/model/Station';

type Place = { readonly crs?: string };

export type LiveParameters = {
  [Routes.LIVE_MAIN]: { stationFrom?: StationRecord; stationTo?: StationRecord } | undefined;
  [Routes.LIVE_JOURNEY_INFO]: CommonJourneyDetailsParameters;
  [Routes.HOME_COMMON_JOURNEY_CALLING_POINTS]: CallingPointsParameters;
  [Routes.LIVE_CALLING_POINTS]: {
    departure: { id: string; origin: Place; destination: Place; isCanceled: boolean };
    activeTab: LiveTabs;
    stationFromCRS?: string;
    stationToCRS?: string;
    /** The row on the board that opened the screen, from 0. */
    listPosition?: number;
    isTracking?: boolean;
    isSharing?: boolean;
    /** Going back from a deep link opens the tabs. */
    fromDeepLink?: boolean;
  };
};
