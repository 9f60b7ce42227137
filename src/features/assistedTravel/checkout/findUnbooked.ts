import { Journey } from '@/model/journeyPlan/Journey';
import type { AssistedTravelRequest } from '../assistanceRecords';
import { isCancelled } from '../booked/requestStatus';
import { describeTrain } from '../booking/isBookedAs';
import { formatDateTime } from '../conversions';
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

/** The wanted help that is still of use, and not among the customer's bookings. */
export const findUnbooked = (
  wanted: readonly SelectedAssistanceJourney[],
  bookings: readonly AssistedTravelRequest[],
): SelectedAssistanceJourney[] => {
  const booked = bookings
    .filter((booking) => !isCancelled(booking))
    .flatMap(({ journeyDetails: { outwardJourney, returnJourney } }) =>
      [...outwardJourney, ...(returnJourney ?? [])].map(describeTrain),
    );
  const isBooked = (planned: JourneyRecord) => {
    const trains = describePlanned(planned);
    return trains.length > 0 && trains.every((train) => booked.includes(train));
  };
  const pick = (planned: JourneyRecord | null) =>
    planned && isStillAhead(planned) && !isBooked(planned) ? planned : null;
  return wanted
    .map((entry) => ({
      ...entry,
      outboundJourney: pick(entry.outboundJourney),
      returnJourney: pick(entry.returnJourney),
    }))
    .filter(({ outboundJourney, returnJourney }) => outboundJourney || returnJourney);
};
