import type { JourneyAlertDuration } from '@/config/journeyAlerts';
import type { StationRecord } from '@/model/Station';
import type { NewJourneyAlert } from '../records';
import type { FoundJourney } from '../trains/getPassengerAssistServices';

/** What the customer has answered so far; each step hands a new one to the next. */
export interface JourneyAlertForm extends NewJourneyAlert {
  readonly originStation?: StationRecord;
  readonly destinationStation?: StationRecord;
  readonly journeys: readonly FoundJourney[];
  readonly duration?: JourneyAlertDuration;
  /** Whether the customer was asked for the channels, as there were none for all alerts yet. */
  readonly isPreferenceAsked?: boolean;
  /** Whether it is for the way back of an alert that was just created. */
  readonly isReturnForm?: boolean;
}

export const createJourneyAlertForm = (
  cocsCustomerId: number | null,
  overrides: Partial<JourneyAlertForm> = {},
): JourneyAlertForm => ({
  cocsCustomerId,
  journeys: [],
  alertForever: true,
  alertFrom: null,
  alertTo: null,
  daysOfWeek: [],
  ...overrides,
});
