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
  {},
  // A swipe would pass by what the arrows hand on, and lead back to a report that was sent.
  { gestureEnabled: false },
  {
    [Routes.REPORT_FAULT_CATEGORY]: { step: 1 / 9 },
    [Routes.REPORT_FAULT_STATION]: { step: 2 / 9 },
    [Routes.REPORT_FAULT_JOURNEY]: { step: 2 / 9 },
    [Routes.REPORT_FAULT_LOCATION]: { step: 3 / 9 },
    [Routes.REPORT_FAULT_COACH]: { step: 3 / 9 },
    [Routes.REPORT_FAULT_COACH_HELP]: { step: 3 / 9 },
    [Routes.REPORT_FAULT_PLATFORM]: { step: 4 / 9 },
    [Routes.REPORT_FAULT_DESCRIPTION]: { step: 5 / 9 },
    [Routes.REPORT_FAULT_PHOTO]: { step: 6 / 9 },
    [Routes.REPORT_FAULT_CONTACT]: { step: 7 / 9 },
    [Routes.REPORT_FAULT_REVIEW]: { step: 8 / 9 },
  },
);
