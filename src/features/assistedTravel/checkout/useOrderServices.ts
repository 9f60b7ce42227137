import type { BasketServices } from '@/features/order/basketSlice';
import { useOrder } from '@/features/order/useOrder';
import { isSameId } from '@/model/build';
import type { TripOrder } from '@/model/order/TripOrder';
import type { AssistanceOrderService } from './selectedJourneys';

/** What was chosen for the trips that are still in the order, in the order in which it was added. */
export const getOrderServices = (
  services: BasketServices,
  trips: readonly TripOrder[],
): AssistanceOrderService[] =>
  Object.entries(services).flatMap(([id, service]) => {
    const trip = trips.find((one) => isSameId(one.id, id));
    return trip
      ? {
          ...service,
          id,
          outwardFareId: trip.getOutwardFare()?.fareId,
          returnFareId: trip.getInwardFare()?.fareId,
        }
      : [];
  });

export const useOrderServices = () => {
  const { services, trips } = useOrder();
  return getOrderServices(services, trips);
};
