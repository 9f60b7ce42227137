import { Routes } from '@/config/routes';
import { Contact } from '@/features/faultReporting/details/Contact';
import { Description } from '@/features/faultReporting/details/Description';
import { Photo } from '@/features/faultReporting/details/Photo';
import { Category } from '@/features/faultReporting/place/Category';
import { Location } from '@/features/faultReporting/place/Location';
import { Platform } from '@/features/faultReporting/place/Platform';
import { Station } from '@/features/faultReporting/place/Station';
import type { ReportFaultParameters } from '@/features/faultReporting/reportFaultParameters';
import { Confirmation } from '@/features/faultReporting/review/Confirmation';
import { Review } from '@/features/faultReporting/review/Review';
import { Coach } from '@/features/faultReporting/train/Coach';
import { CoachHelp } from '@/features/faultReporting/train/CoachHelp';
import { Journey } from '@/features/faultReporting/train/Journey';
import { createStack } from './createStack';

/** The steps of a fault report, shown over the tabs. */
export const ReportFaultNavigation = createStack<ReportFaultParameters>(
  {
    [Routes.REPORT_FAULT_CATEGORY]: Category,
    [Routes.REPORT_FAULT_STATION]: Station,
    [Routes.REPORT_FAULT_JOURNEY]: Journey,
    [Routes.REPORT_FAULT_LOCATION]: Location,
    [Routes.REPORT_FAULT_COACH]: Coach,
    [Routes.REPORT_FAULT_COACH_HELP]: CoachHelp,
    [Routes.REPORT_FAULT_PLATFORM]: Platform,
    [Routes.REPORT_FAULT_DESCRIPTION]: Description,
    [Routes.REPORT_FAULT_PHOTO]: Photo,
    [Routes.REPORT_FAULT_CONTACT]: Contact,
    [Routes.REPORT_FAULT_REVIEW]: Review,
    [Routes.REPORT_FAULT_CONFIRMATION]: Confirmation,
  },
  {
    // A swipe would leave the photos behind, which the arrow takes along.
    [Routes.REPORT_FAULT_PHOTO]: { gestureEnabled: false },
    [Routes.REPORT_FAULT_CONFIRMATION]: { gestureEnabled: false },
  },
);
