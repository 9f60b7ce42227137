import { Routes } from '@/config/routes';
import { CommonJourneyCallingPoints } from '@/features/commonJourneys/callingPoints/CommonJourneyCallingPoints';
import { CommonJourneyDetails } from '@/features/commonJourneys/details/CommonJourneyDetails';
import type { LiveParameters } from '@/features/live/liveParameters';
import { createStack } from './createStack';
import { NotThereYet } from './NotThereYet';

export const LiveNavigation = createStack<LiveParameters>({
  [Routes.LIVE_MAIN]: NotThereYet,
  [Routes.LIVE_JOURNEY_INFO]: CommonJourneyDetails,
  [Routes.HOME_COMMON_JOURNEY_CALLING_POINTS]: CommonJourneyCallingPoints,
  [Routes.LIVE_CALLING_POINTS]: NotThereYet,
});
