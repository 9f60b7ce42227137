import type { LondonClockDate } from '@/model/londonTime';
import type { StationRecord } from '@/model/Station';
import type { FaultJourney } from './useFaultJourneys';

/** Between which stations, and when, the customer travelled, and on which of the trains found. */
export interface JourneySearch {
  readonly from?: StationRecord;
  readonly to?: StationRecord;
  readonly date?: LondonClockDate;
  readonly time?: LondonClockDate;
  /** It counts only for the journey for which it was chosen. */
  readonly train?: FaultJourney;
}
