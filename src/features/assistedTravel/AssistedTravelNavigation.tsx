import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import type { AssistedTravelParameters } from './assistanceParameters';
import { AssistRequest } from './booked/AssistRequest';
import { AssistRequests } from './booked/AssistRequests';
import { RequestSubmitted } from './booking/RequestSubmitted';
import { AssistedTravel } from './home/AssistedTravel';
import { Helplines } from './home/Helplines';
import { Profile } from './profile/Profile';

/** Help at stations, in the Menu tab. */
export const AssistedTravelNavigation = createStack<AssistedTravelParameters>({
  [Routes.ASSISTED_TRAVEL]: AssistedTravel,
  [Routes.ASSISTANCE_HELPLINES]: Helplines,
  [Routes.A11Y_PROFILE]: Profile,
  [Routes.ASSIST_BOOKING_REQUESTS]: AssistRequests,
  [Routes.ASSIST_BOOKING_REQUEST]: AssistRequest,
  [Routes.ASSIST_BOOKING_SUBMITTED]: RequestSubmitted,
});
