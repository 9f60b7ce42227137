/*
 * Ties each route of the live screens to the parameters it is opened with, so that navigation
 * between them is type-checked.
 */
import type { Routes } from '@/config/routes';
import type { CallingPointsParameters } from '@/features/commonJourneys/callingPoints/callingPointsParameters';
import type { CommonJourneyDetailsParameters } from '@/features/commonJourneys/details/detailsParameters';
import type { FollowedTrainParameters } from '@/features/trackMyJourney/callingPoints/followedTrainParameters';
import type { StationRecord } from '@/model/Station';

/**
 * Has to stay a type alias: an interface lacks the implicit index signature that React Navigation
 * expects of a parameter list.
 */
export type LiveParameters = {
  /**
   * The screen can be opened without parameters, so its readers must allow for undefined.
   */
  [Routes.LIVE_MAIN]: { stationFrom?: StationRecord; stationTo?: StationRecord } | undefined;
  [Routes.LIVE_JOURNEY_INFO]: CommonJourneyDetailsParameters;
  [Routes.HOME_COMMON_JOURNEY_CALLING_POINTS]: CallingPointsParameters;
  [Routes.LIVE_CALLING_POINTS]: FollowedTrainParameters;
};
