import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { FormFlow } from '@/components/forms/useFormDraft';
import type { FaultCategory } from '@/config/faultReporting';
import { Routes } from '@/config/routes';
import type { FaultReportForm } from './FaultReportForm';
import type { JourneySearch } from './train/JourneySearch';

/** The screens in the Menu tab. */
export type FaultReportingParameters = {
  [Routes.FAULT_REPORTING]: undefined;
  [Routes.EMERGENCY_HELPLINES]: undefined;
};

export interface ReportFaultRouteParams {
  readonly category: FaultCategory;
  readonly mode?: 'edit';
  readonly faultReport: FaultReportForm;
  /** How the train was found, for who wants to choose another one. */
  readonly journey?: JourneySearch;
  /** The step that has changed the report last, to which the review leads back. */
  readonly savedBy?: keyof ReportFaultParameters;
}

/** The steps of a report, over the tabs. */
export type ReportFaultParameters = {
  [Routes.REPORT_FAULT_CATEGORY]: Partial<ReportFaultRouteParams> | undefined;
  [Routes.REPORT_FAULT_STATION]: ReportFaultRouteParams;
  [Routes.REPORT_FAULT_JOURNEY]: ReportFaultRouteParams;
  [Routes.REPORT_FAULT_LOCATION]: ReportFaultRouteParams;
  [Routes.REPORT_FAULT_COACH]: ReportFaultRouteParams;
  [Routes.REPORT_FAULT_COACH_HELP]: undefined;
  [Routes.REPORT_FAULT_PLATFORM]: ReportFaultRouteParams;
  [Routes.REPORT_FAULT_DESCRIPTION]: ReportFaultRouteParams;
  [Routes.REPORT_FAULT_PHOTO]: ReportFaultRouteParams;
  [Routes.REPORT_FAULT_CONTACT]: ReportFaultRouteParams;
  [Routes.REPORT_FAULT_REVIEW]: ReportFaultRouteParams;
  [Routes.REPORT_FAULT_CONFIRMATION]: undefined;
};

/** How much of the form is done at each step, from 0 to 1. */
export const faultProgress = {
  [Routes.REPORT_FAULT_CATEGORY]: 1 / 9,
  [Routes.REPORT_FAULT_STATION]: 2 / 9,
  [Routes.REPORT_FAULT_JOURNEY]: 2 / 9,
  [Routes.REPORT_FAULT_LOCATION]: 3 / 9,
  [Routes.REPORT_FAULT_COACH]: 3 / 9,
  [Routes.REPORT_FAULT_COACH_HELP]: 3 / 9,
  [Routes.REPORT_FAULT_PLATFORM]: 4 / 9,
  [Routes.REPORT_FAULT_DESCRIPTION]: 5 / 9,
  [Routes.REPORT_FAULT_PHOTO]: 6 / 9,
  [Routes.REPORT_FAULT_CONTACT]: 7 / 9,
  [Routes.REPORT_FAULT_REVIEW]: 8 / 9,
} as const;

type StepName = Exclude<
  keyof ReportFaultParameters,
  | typeof Routes.REPORT_FAULT_CATEGORY
  | typeof Routes.REPORT_FAULT_COACH_HELP
  | typeof Routes.REPORT_FAULT_CONFIRMATION
>;

/** Of every step that gets a report and hands it on. */
export type FaultStepProps = NativeStackScreenProps<ReportFaultParameters, StepName>;

export const reportFaultFlow = {
  draft: 'faultReport',
  handedOn: ['category', 'journey'],
  review: Routes.REPORT_FAULT_REVIEW,
  editMode: 'edit',
  keepsReview: true,
} as const satisfies FormFlow<ReportFaultParameters>;
