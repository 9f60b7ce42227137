import { useOrder } from '@/features/order/useOrder';
import type { AssistanceOrderService } from './selectedJourneys';

/** What was chosen for the trips of the open order, in the order in which it was added. */
export const useOrderServices = (): readonly AssistanceOrderService[] => {
  const { services, trips } = useOrder();
  return Object.entries(services).flatMap(([id, service]) => {
    const trip = trips.find((one) => one.id === id);
    return trip
      ? {
          ...service,
          id,
          outwardFareId: trip.getOutwardFare()?.fareId,
          returnFareId: trip.getInwardFare()?.fareId,
        }
      : [];
  });
};
