import { Routes } from '@/config/routes';
import {
  type AssistBookingParameters,
  bookingDefaults,
} from '@/features/assistedTravel/assistanceParameters';
import { Confirmation } from '@/features/assistedTravel/booking/Confirmation';
import { CreateProfile } from '@/features/assistedTravel/booking/CreateProfile';
import { ReuseProfile } from '@/features/assistedTravel/booking/ReuseProfile';
import { AssistedTravelDateSelectionScreen } from '@/features/assistedTravel/journeys/AssistedTravelDateSelectionScreen';
import { AssistedTravelPreviousJourneysScreen } from '@/features/assistedTravel/journeys/AssistedTravelPreviousJourneysScreen';
import { AssistedTravelReturnPreviousJourneysScreen } from '@/features/assistedTravel/journeys/AssistedTravelReturnPreviousJourneysScreen';
import { OutwardDetails } from '@/features/assistedTravel/journeys/OutwardDetails';
import { ReturnDetails } from '@/features/assistedTravel/journeys/ReturnDetails';
import { ReturnJourney } from '@/features/assistedTravel/journeys/ReturnJourney';
import { useAccessibilityProfile } from '@/features/assistedTravel/profile/useAccessibilityProfile';
import { ChoosePoints } from '@/features/assistedTravel/steps/ChoosePoints';
import { ContactPreferences } from '@/features/assistedTravel/steps/ContactPreferences';
import { CustomerDetails } from '@/features/assistedTravel/steps/CustomerDetails';
import { JourneyAlert } from '@/features/assistedTravel/steps/JourneyAlert';
import { MobilityDetails } from '@/features/assistedTravel/steps/MobilityDetails';
import { Reason } from '@/features/assistedTravel/steps/Reason';
import { WheelchairDetails } from '@/features/assistedTravel/steps/WheelchairDetails';
import { createStack } from './createStack';

const Steps = createStack<AssistBookingParameters>(
  {
    [Routes.ASSIST_BOOKING_REUSE_PROFILE]: ReuseProfile,
    [Routes.ASSIST_BOOKING_CUSTOMER_DETAILS]: CustomerDetails,
    [Routes.ASSIST_BOOKING_CHOOSE_POINTS]: ChoosePoints,
    [Routes.ASSIST_BOOKING_REASON]: Reason,
    [Routes.ASSIST_BOOKING_WHEELCHAIR]: WheelchairDetails,
    [Routes.ASSIST_BOOKING_RAMP]: MobilityDetails,
    [Routes.ASSIST_BOOKING_OUTWARD_DETAILS]: OutwardDetails,
    [Routes.ASSIST_BOOKING_RETURN_JOURNEY]: ReturnJourney,
    [Routes.ASSIST_BOOKING_RETURN_DETAILS]: ReturnDetails,
    [Routes.ASSIST_BOOKING_CONTACT_PREFERENCES]: ContactPreferences,
    [Routes.ASSIST_BOOKING_JOURNEY_ALERT]: JourneyAlert,
    [Routes.ASSIST_BOOKING_CREATE_PROFILE]: CreateProfile,
    [Routes.ASSIST_BOOKING_CONFIRMATION]: Confirmation,
    [Routes.ASSIST_BOOKING_DATE_SELECTION]: AssistedTravelDateSelectionScreen,
    [Routes.ASSIST_BOOKING_PREVIOUS_JOURNEYS_SELECTION]: AssistedTravelPreviousJourneysScreen,
    [Routes.ASSIST_BOOKING_RETURN_DATE_SELECTION]: AssistedTravelDateSelectionScreen,
    [Routes.ASSIST_BOOKING_RETURN_PREVIOUS_JOURNEYS_SELECTION]:
      AssistedTravelReturnPreviousJourneysScreen,
  },
  {},
  {},
  bookingDefaults,
);

/** Books help for any journey, over the tabs. */
export const AssistBookingNavigation = () => {
  const { profile } = useAccessibilityProfile();
  return (
    <Steps
      initialRouteName={
        profile ? Routes.ASSIST_BOOKING_REUSE_PROFILE : Routes.ASSIST_BOOKING_CUSTOMER_DETAILS
      }
    />
  );
};
