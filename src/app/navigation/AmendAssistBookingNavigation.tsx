import { Routes } from '@/config/routes';
import type { AmendAssistBookingParameters } from '@/features/assistedTravel/assistanceParameters';
import { createStack } from './createStack';
import { NotThereYet } from './NotThereYet';

/** Changes assistance that is booked, over the tabs. */
export const AmendAssistBookingNavigation = createStack<AmendAssistBookingParameters>({
  [Routes.EDIT_ASSIST_BOOKING]: NotThereYet,
  [Routes.EDIT_ASSIST_BOOKING_OUTWARD]: NotThereYet,
  [Routes.EDIT_ASSIST_BOOKING_RETURN]: NotThereYet,
});
