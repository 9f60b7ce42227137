import { Journey } from '@/model/journeyPlan/Journey';
import type { AssistedTravelRequest } from '../assistanceRecords';
import { isCancelled } from '../booked/requestStatus';
import { describeHelp, describeTrain } from '../booking/isBookedAs';
import { convertProfileToAssistedBookingForm, formatDateTime } from '../conversions';
import type { AccessibilityProfile } from '../profile/AccessibilityProfile';
import type { JourneyRecord, SelectedAssistanceJourney } from './selectedJourneys';

const describePlanned = (planned: JourneyRecord) =>
  (new Journey(planned).legs ?? []).flatMap(({ origin, serviceDetails }) => {
    const departure = origin[0]?.time?.scheduledTime;
    return departure
      ? describeTrain({
          trainUid: serviceDetails?.trainUid,
          departureDate: formatDateTime(departure, 'dd/MM/yyyy'),
          departureHour: formatDateTime(departure, 'HH'),
          departureMinutes: formatDateTime(departure, 'mm'),
        })
      : [];
  });

/** A train that has left needs no help any more. */
export const isStillAhead = (planned: JourneyRecord | null) => {
  const departure = planned && new Journey(planned).getDepartureDateTime();
  return Boolean(planned) && (!departure || departure.getTimestamp() > Date.now());
};

/**
 * The wanted help that is still of use, and not among the customer's bookings. `entered` are the needs entered for
 * this order. Saved ones are not compared: the customer may have changed them between two tries.
 */
export const findUnbooked = (
  wanted: readonly SelectedAssistanceJourney[],
  bookings: readonly AssistedTravelRequest[],
  entered: AccessibilityProfile | null,
): SelectedAssistanceJourney[] => {
  const help = entered && describeHelp(convertProfileToAssistedBookingForm(entered));
  const helped = bookings
    .filter((booking) => !isCancelled(booking) && (!help || describeHelp(booking) === help))
    .flatMap(({ journeyDetails: { outwardJourney, returnJourney } }) =>
      [...outwardJourney, ...(returnJourney ?? [])].map(describeTrain),
    );
  const pick = (planned: JourneyRecord | null) => {
    const trains = planned && isStillAhead(planned) ? describePlanned(planned) : undefined;
    if (!trains || (trains.length > 0 && trains.every((train) => helped.includes(train)))) {
      return null;
    }
    // Another ticket may be for the same train.
    helped.push(...trains);
    return planned;
  };
  return wanted
    .map((entry) => ({
      ...entry,
      outboundJourney: pick(entry.outboundJourney),
      returnJourney: pick(entry.returnJourney),
    }))
    .filter(({ outboundJourney, returnJourney }) => outboundJourney || returnJourney);
};
