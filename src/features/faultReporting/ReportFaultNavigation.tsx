import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import { Contact } from './details/Contact';
import { Description } from './details/Description';
import { Photo } from './details/Photo';
import { Category } from './place/Category';
import { Location } from './place/Location';
import { Platform } from './place/Platform';
import { Station } from './place/Station';
import type { ReportFaultParameters } from './reportFaultParameters';
import { Confirmation } from './review/Confirmation';
import { Review } from './review/Review';
import { Coach } from './train/Coach';
import { CoachHelp } from './train/CoachHelp';
import { Journey } from './train/Journey';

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
