import { getOrderDetails } from '@/features/order/openOrder';
import { EmptyOrderError } from '@/features/order/ordering';
import { postOrder, postTrips } from '@/features/order/requests';
import type { Fare } from '@/model/journeyPlan/Fare';
import { SelectedService } from '@/model/journeyPlan/SelectedService';

/**
 * Puts a fare without a journey into the open order, or into a new one. A new order takes a season as a
 * chosen service, in which `seasonFareId` may stand for the fare's own id.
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
