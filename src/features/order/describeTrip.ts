import type { JourneyOrder } from '@/model/order/JourneyOrder';
import type { TripOrder } from '@/model/order/TripOrder';

const describeJourney = (journey?: JourneyOrder) => [
  journey?.getDepartureTime()?.getTimestamp(),
  journey?.validFrom?.getTimestamp(),
  journey?.validityPeriod,
];

/** Equal for the same ticket, whatever ids the back end gave it, and with or without seats. */
export const describeTrip = (trip: TripOrder) =>
  JSON.stringify(
    trip
      .getJourneyFares()
      .map((fare) => [
        fare.getTicketTypeCode(),
        fare.origin?.nlc,
        fare.destination?.nlc,
        fare.adults(),
        fare.children(),
        fare.railcardCodes(),
        describeJourney(fare.outwardJourney),
        describeJourney(fare.returnJourney),
      ]),
  );

/** The names of the trip's stations, to show to the customer. */
export const getStations = (trip: TripOrder) => {
  const [fare] = trip.getJourneyFares();
  return { origin: fare?.origin?.name ?? '', destination: fare?.destination?.name ?? '' };
};
