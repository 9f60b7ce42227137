import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import { CommonJourneyCallingPoints } from '@/features/commonJourneys/callingPoints/CommonJourneyCallingPoints';
import { CommonJourneyDetails } from '@/features/commonJourneys/details/CommonJourneyDetails';
import { Live } from '@/features/live/Live';
import type { LiveParameters } from '@/features/live/liveParameters';
import { CallingPoints } from '@/features/trackMyJourney/callingPoints/CallingPoints';

export const LiveNavigation = createStack<LiveParameters>({
  [Routes.LIVE_MAIN]: Live,
  [Routes.LIVE_JOURNEY_INFO]: CommonJourneyDetails,
  [Routes.HOME_COMMON_JOURNEY_CALLING_POINTS]: CommonJourneyCallingPoints,
  [Routes.LIVE_CALLING_POINTS]: CallingPoints,
});
