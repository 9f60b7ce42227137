import { FULFILMENT_METHOD } from '@/config/orders';
import { TripOrderTypes } from '@/config/ticketTypes';
import type { Order } from '@/model/order/Order';

const typesWithoutTrain: readonly TripOrderTypes[] = [
  TripOrderTypes.SEASON,
  TripOrderTypes.FARE_ONLY,
];

/** Where the customer is off to; undefined for several trips. */
export const getDestinationName = ({ trips: [trip, ...others] }: Pick<Order, 'trips'>) => {
  const fare = others.length === 0 ? trip?.getJourneyFares()[0] : undefined;
  const station =
    trip && typesWithoutTrain.includes(trip.getType())
      ? undefined
      : fare?.outwardJourney?.getDestination();
  return station?.name ?? fare?.destination?.name;
};

const claimableMethods: readonly (string | undefined)[] = [
  FULFILMENT_METHOD.SMARTCARD,
  FULFILMENT_METHOD.E_TICKET,
  FULFILMENT_METHOD.QORB,
];

/** Whether delays of this purchase can be claimed for without a form. */
export const isOneClickDelayRepayPossible = (
  { delivery, trips }: Pick<Order, 'delivery' | 'trips'>,
  operatorCode: string | undefined,
) => {
  const legs = trips
    .flatMap((trip) => trip.getJourneyFares())
    .flatMap(({ outwardJourney, returnJourney }) => [
      ...(outwardJourney?.legs ?? []),
      ...(returnJourney?.legs ?? []),
    ]);
  return (
    claimableMethods.includes(delivery?.fulfilmentMethod) &&
    (trips.some((trip) => trip.hasSeasonFare()) ||
      legs.some(({ toc }) => toc && toc.code === operatorCode))
  );
};
