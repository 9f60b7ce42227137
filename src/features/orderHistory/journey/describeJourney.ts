import type { FareOrder } from '@/model/order/FareOrder';
import type { TripOrder } from '@/model/order/TripOrder';
import type { ServiceTime } from '@/model/ServiceTime';

export const getClockTime = (time?: ServiceTime) => (time?.isValid ? time.formatTime() : '');

const getDuration = (departure?: ServiceTime, arrival?: ServiceTime) => {
  if (!departure?.isValid || !arrival?.isValid) {
    return { hours: 0, minutes: 0 };
  }
  const { hours, minutes } = arrival.diff(departure, ['hours', 'minutes']);
  return { hours, minutes: Math.round(minutes) };
};

/** What is shown of a past trip's way there, or of the journey of another of its fares. */
export const describeJourney = (
  trip: TripOrder,
  fare: FareOrder | undefined = trip.getOutwardFare(),
) => {
  const isForAnyTrain = trip.isSeason() || trip.isFareOnly();
  const departure = fare?.getDepartureTime();
  const arrival = fare?.getArrivalTime();
  return {
    /** Such tickets have neither times nor journey details. */
    isForAnyTrain,
    origin: fare?.origin?.name ?? '',
    destination: fare?.destination?.name ?? '',
    departureTime: getClockTime(departure),
    arrivalTime: getClockTime(arrival),
    ...getDuration(departure, arrival),
    changes: isForAnyTrain ? 0 : Math.max(0, trip.getOutwardJourney()?.getChanges() ?? 0),
    legs: fare?.outwardJourney?.legs ?? [],
  };
};

export type DescribedJourney = ReturnType<typeof describeJourney>;
