import { Routes } from '@/config/routes';
import { EditAssistRequest } from '@/features/assistedTravel/amendment/EditAssistRequest';
import { EditOutwardDetails } from '@/features/assistedTravel/amendment/EditOutwardDetails';
import { EditReturnDetails } from '@/features/assistedTravel/amendment/EditReturnDetails';
import type { AmendAssistBookingParameters } from '@/features/assistedTravel/assistanceParameters';
import { createStack } from './createStack';

/** Changes assistance that is booked, over the tabs. */
export const AmendAssistBookingNavigation = createStack<AmendAssistBookingParameters>({
  [Routes.EDIT_ASSIST_BOOKING]: EditAssistRequest,
  [Routes.EDIT_ASSIST_BOOKING_OUTWARD]: EditOutwardDetails,
  [Routes.EDIT_ASSIST_BOOKING_RETURN]: EditReturnDetails,
});
