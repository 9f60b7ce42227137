import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import type { AmendAssistBookingParameters } from '../assistanceParameters';
import { EditAssistRequest } from './EditAssistRequest';
import { EditOutwardDetails } from './EditOutwardDetails';
import { EditReturnDetails } from './EditReturnDetails';

/** Changes assistance that is booked, over the tabs. */
export const AmendAssistBookingNavigation = createStack<AmendAssistBookingParameters>({
  [Routes.EDIT_ASSIST_BOOKING]: EditAssistRequest,
  [Routes.EDIT_ASSIST_BOOKING_OUTWARD]: EditOutwardDetails,
  [Routes.EDIT_ASSIST_BOOKING_RETURN]: EditReturnDetails,
});
