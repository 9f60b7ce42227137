import { Routes } from '@/config/routes';
import {
  type AssistBookingParameters,
  bookingDefaults,
} from '@/features/assistedTravel/assistanceParameters';
import { useAccessibilityProfile } from '@/features/assistedTravel/profile/useAccessibilityProfile';
import { createStack } from './createStack';
import { NotThereYet } from './NotThereYet';

const Steps = createStack<AssistBookingParameters>(
  {
    [Routes.ASSIST_BOOKING_REUSE_PROFILE]: NotThereYet,
    [Routes.ASSIST_BOOKING_CUSTOMER_DETAILS]: NotThereYet,
    [Routes.ASSIST_BOOKING_CHOOSE_POINTS]: NotThereYet,
    [Routes.ASSIST_BOOKING_REASON]: NotThereYet,
    [Routes.ASSIST_BOOKING_WHEELCHAIR]: NotThereYet,
    [Routes.ASSIST_BOOKING_RAMP]: NotThereYet,
    [Routes.ASSIST_BOOKING_OUTWARD_DETAILS]: NotThereYet,
    [Routes.ASSIST_BOOKING_RETURN_JOURNEY]: NotThereYet,
    [Routes.ASSIST_BOOKING_RETURN_DETAILS]: NotThereYet,
    [Routes.ASSIST_BOOKING_CONTACT_PREFERENCES]: NotThereYet,
    [Routes.ASSIST_BOOKING_JOURNEY_ALERT]: NotThereYet,
    [Routes.ASSIST_BOOKING_CREATE_PROFILE]: NotThereYet,
    [Routes.ASSIST_BOOKING_CONFIRMATION]: NotThereYet,
    [Routes.ASSIST_BOOKING_DATE_SELECTION]: NotThereYet,
    [Routes.ASSIST_BOOKING_PREVIOUS_JOURNEYS_SELECTION]: NotThereYet,
    [Routes.ASSIST_BOOKING_RETURN_DATE_SELECTION]: NotThereYet,
    [Routes.ASSIST_BOOKING_RETURN_PREVIOUS_JOURNEYS_SELECTION]: NotThereYet,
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
