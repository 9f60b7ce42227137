import { type BasketServices, getBasket, type TripServices } from '@/features/order/basketSlice';
import { getOrderState } from '@/features/order/orderSlice';
import type { TripOrder } from '@/model/order/TripOrder';
import { store } from '@/store/handle';
import type { CheckoutFailure } from './checkoutFailure';
import { replaceTrip } from './replaceTrip';

const canReserve = ({ outboundService, returnService }: TripServices = {}) =>
  [outboundService, returnService].some((service) => service?.checkIsSeatReservationPossible());

/** Whether a seat can be reserved on one of the trips, as far as their services are known. */
export const hasReservableTrip = (trips: readonly TripOrder[], services: BasketServices) =>
  trips.some(({ id }) => canReserve(services[id]));

/** Requests seats on all trips where that is possible. */
export const requestSeats = async (
  reservationPreferences: readonly string[],
  hasLeft: () => boolean,
): Promise<CheckoutFailure | undefined> => {
  const getTrips = () => getOrderState(store.getState()).trips;
  for (const trip of getTrips()) {
    const isRemoved = getTrips().every(({ id }) => id !== trip.id);
    if (isRemoved || !canReserve(getBasket(store.getState()).services[trip.id])) {
      continue;
    }
    if (hasLeft()) {
      return { reason: 'left' };
    }
    const failure = await replaceTrip(trip, reservationPreferences);
    if (failure) {
      return failure;
    }
  }
  return undefined;
};
