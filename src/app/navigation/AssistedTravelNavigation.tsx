import { Routes } from '@/config/routes';
import type { AssistedTravelParameters } from '@/features/assistedTravel/assistanceParameters';
import { RequestSubmitted } from '@/features/assistedTravel/booking/RequestSubmitted';
import { AssistedTravel } from '@/features/assistedTravel/home/AssistedTravel';
import { Helplines } from '@/features/assistedTravel/home/Helplines';
import { Profile } from '@/features/assistedTravel/profile/Profile';
import { AssistRequest } from '@/features/assistedTravel/requests/AssistRequest';
import { AssistRequests } from '@/features/assistedTravel/requests/AssistRequests';
import { createStack } from './createStack';

/** Help at stations, in the Menu tab. */
export const AssistedTravelNavigation = createStack<AssistedTravelParameters>({
  [Routes.ASSISTED_TRAVEL]: AssistedTravel,
  [Routes.ASSISTANCE_HELPLINES]: Helplines,
  [Routes.A11Y_PROFILE]: Profile,
  [Routes.ASSIST_BOOKING_REQUESTS]: AssistRequests,
  [Routes.ASSIST_BOOKING_REQUEST]: AssistRequest,
  [Routes.ASSIST_BOOKING_SUBMITTED]: RequestSubmitted,
});
