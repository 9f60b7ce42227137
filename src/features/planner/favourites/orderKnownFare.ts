import { getOrderDetails } from '@/features/order/openOrder';
import { EmptyOrderError } from '@/features/order/ordering';
import { postOrder, postTrips } from '@/features/order/requests';
import type { Fare } from '@/model/journeyPlan/Fare';
import { SelectedService } from '@/model/journeyPlan/SelectedService';

/**
 * Adds a fare without a journey to the open order, or creates a new one. A new order takes a season
 * ticket as a chosen service, whose id may differ from the fare's: `seasonFareId`.
 */
export const orderKnownFare = async (fare: Fare, seasonFareId = fare.id) => {
  const { orderId, deviceToken, customerId, email } = getOrderDetails();
  const season = { fare: { ...fare, id: seasonFareId }, isSeason: true };
  const order = await (orderId
    ? postTrips({
        outboundService: new SelectedService(),
        fareOnly: fare.id,
        orderId,
        deviceToken,
      })
    : postOrder({
        outboundService: new SelectedService(fare.isSeason() ? season : undefined),
        fareOnly: fare.id,
        customerId,
        email,
      }));
  if (!order.id || order.trips.length === 0) {
    throw new EmptyOrderError('The order was answered without the fare.');
  }
  return order;
};
