import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import { type AssistBookingParameters, bookingDefaults } from '../assistanceParameters';
import { AssistedTravelDateSelectionScreen } from '../journeys/AssistedTravelDateSelectionScreen';
import { AssistedTravelPreviousJourneysScreen } from '../journeys/AssistedTravelPreviousJourneysScreen';
import { AssistedTravelReturnPreviousJourneysScreen } from '../journeys/AssistedTravelReturnPreviousJourneysScreen';
import { OutwardDetails } from '../journeys/OutwardDetails';
import { ReturnDetails } from '../journeys/ReturnDetails';
import { ReturnJourney } from '../journeys/ReturnJourney';
import { useAccessibilityProfile } from '../profile/useAccessibilityProfile';
import { ChoosePoints } from '../steps/ChoosePoints';
import { ContactPreferences } from '../steps/ContactPreferences';
import { CustomerDetails } from '../steps/CustomerDetails';
import { JourneyAlert } from '../steps/JourneyAlert';
import { MobilityDetails } from '../steps/MobilityDetails';
import { Reason } from '../steps/Reason';
import { WheelchairDetails } from '../steps/WheelchairDetails';
import { Confirmation } from './Confirmation';
import { CreateProfile } from './CreateProfile';
import { ReuseProfile } from './ReuseProfile';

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
