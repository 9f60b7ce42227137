import { Journey } from '@/model/journeyPlan/Journey';
import type { JourneyOrder } from '@/model/order/JourneyOrder';
import type { Order } from '@/model/order/Order';
import type { TripOrder } from '@/model/order/TripOrder';
import { ServiceTime } from '@/model/ServiceTime';
import type { JourneyRecord, SelectedAssistanceJourney } from './selectedJourneys';

type Train = readonly [uid?: string, departure?: ServiceTime | Date | string];

const describeTrains = (trains: readonly Train[]) =>
  trains
    .filter(([uid, departure]) => uid && departure)
    .map(([uid, departure]) => `${uid} ${new ServiceTime(departure).getTimestamp()}`)
    .join();

const describePlanned = (journey: JourneyRecord) =>
  describeTrains(
    (new Journey(journey).legs ?? []).map(({ origin, serviceDetails }) => [
      serviceDetails?.trainUid,
      origin[0]?.time?.scheduledTime,
    ]),
  );

const describeOrdered = (journey?: JourneyOrder) =>
  describeTrains((journey?.legs ?? []).map(({ tuid, departure }) => [tuid, departure]));

const getTicketed = (trip: TripOrder) => {
  const [outward, inward] = [trip.getOutwardFare(), trip.getInwardFare()];
  return {
    outward: { fare: outward, journey: outward?.outwardJourney },
    inward: { fare: inward, journey: inward?.returnJourney ?? inward?.outwardJourney },
  };
};

type Ticketed = ReturnType<typeof getTicketed>['outward'];

const isOn = ({ journey }: Ticketed, planned: JourneyRecord | null) =>
  !planned || describeOrdered(journey) === describePlanned(planned);

/** A train that has left needs no help any more. */
export const isStillAhead = (planned: JourneyRecord | null) => {
  const departure = planned && new Journey(planned).getDepartureDateTime();
  return Boolean(planned) && (!departure || departure.getTimestamp() > Date.now());
};

const pickUnbooked = ({ fare }: Ticketed, planned: JourneyRecord | null) =>
  !fare?.hasAssistedTravel() && isStillAhead(planned) ? planned : null;

/**
 * The wanted help that is not booked according to the order, with the ids that the order has now: these
 * change when seats are requested. Trips that the customer has removed since need none.
 */
export const findUnbooked = (
  order: Order,
  wanted: readonly SelectedAssistanceJourney[],
): SelectedAssistanceJourney[] => {
  const trips = [...order.trips];
  return wanted.flatMap((entry) => {
    const { outboundJourney, returnJourney } = entry;
    const index = trips.findIndex((trip) => {
      const { outward, inward } = getTicketed(trip);
      return isOn(outward, outboundJourney) && isOn(inward, returnJourney);
    });
    const [trip] = index < 0 ? [] : trips.splice(index, 1);
    if (!trip) {
      return [];
    }
    const { outward, inward } = getTicketed(trip);
    const unbooked = {
      serviceId: trip.id,
      outwardFareId: outward.fare?.fareId,
      returnFareId: inward.fare?.fareId,
      outboundJourney: pickUnbooked(outward, outboundJourney),
      returnJourney: pickUnbooked(inward, returnJourney),
    };
    return unbooked.outboundJourney || unbooked.returnJourney ? [unbooked] : [];
  });
};
