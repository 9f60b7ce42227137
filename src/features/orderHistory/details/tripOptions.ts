import type { Order } from '@/model/order/Order';
import type { TripOrder } from '@/model/order/TripOrder';
import { ServiceTime } from '@/model/ServiceTime';

/** The ticket office needs this long before the train leaves. */
const AMENDABLE_MINUTES = 30;

const getDeparture = (trip: TripOrder) => trip.getJourneyFares()[0]?.getDepartureTime();

/** Whether the trip's ticket, which is for one train, can be changed to another. */
export const canBeAmended = (
  { delivery, payments }: Order,
  trip: TripOrder,
  fulfilmentMethods: readonly string[],
) => {
  const departure = getDeparture(trip);
  return (
    fulfilmentMethods.includes(delivery?.fulfilmentMethod ?? '') &&
    trip.getJourneyFares()[0]?.isAdvance() === true &&
    !payments?.paypal &&
    departure !== undefined &&
    departure.diff(ServiceTime.now(), 'minutes').minutes > AMENDABLE_MINUTES
  );
};

export const canHaveAlert = (trip: TripOrder) => {
  const departure = getDeparture(trip);
  return (
    trip.isSeason() ||
    trip.isFareOnly() ||
    (departure !== undefined && departure > ServiceTime.now())
  );
};
