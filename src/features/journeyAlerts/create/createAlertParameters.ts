import type { FormFlow } from '@/components/forms/useFormDraft';
import { Routes } from '@/config/routes';
import type { StationRecord } from '@/model/Station';
import type { NotificationPreference } from '../records';
import type { JourneyAlertForm } from './JourneyAlertForm';

/** The journey for which the form was opened. */
export interface JourneyPreset {
  readonly departingStation?: StationRecord;
  readonly arrivalStation?: StationRecord;
  /** "yyyy-MM-dd" */
  readonly date?: string;
  /** When a train leaves, "HH:mm". */
  readonly time?: string;
  readonly isReturnForm?: boolean;
}

interface Step {
  /** The summary opens a step with "edit-create", which then leads back to the summary. */
  readonly mode?: 'create' | 'edit-create';
  readonly journeyAlertForm: JourneyAlertForm;
  /** The channels that the customer has set for all alerts. */
  readonly notificationPreference?: NotificationPreference;
}

export type CreateAlertParameters = {
  [Routes.CREATE_ALERT_DAYS]: (Partial<Step> & JourneyPreset) | undefined;
  [Routes.CREATE_ALERT_JOURNEY]: Step & JourneyPreset;
  [Routes.CREATE_ALERT_DURATION]: Step;
  [Routes.CREATE_ALERT_PREFERENCE]: Step;
  [Routes.CREATE_ALERT_TYPES]: Step;
  [Routes.CREATE_ALERT_SUMMARY]: Step;
  [Routes.CREATE_ALERT_CONFIRMATION]: Step;
};

export const createAlertFlow = {
  draft: 'journeyAlertForm',
  handedOn: ['notificationPreference'],
  review: Routes.CREATE_ALERT_SUMMARY,
  editMode: 'edit-create',
} as const satisfies FormFlow<CreateAlertParameters>;
