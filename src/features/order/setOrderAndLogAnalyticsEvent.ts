import type { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import type { Order } from '@/model/order/Order';
import {
  getAnalyticsPurchaseTicketTrigger,
  setPurchaseTicketsWithTriggers,
} from '@/services/telemetry/analyticsSlice';
import type { AppDispatch, RootState } from '@/store/state';
import { addToCart, mapOderTicketsIdsToTrigger } from './ecommerce/ecommerceTickets';
import { takeOverOrder } from './openOrder';

/**
 * Makes the returned order the open one and reports its last trip to analytics. Without a
 * `trigger`, the trip is attributed to the place where the current purchase began.
 */
export const setOrderAndLogAnalyticsEvent =
  (
    order: Order,
    sendAddToCart?: (payload: object | undefined) => Promise<void>,
    trigger?: AnalyticsPurchaseTrigger,
  ) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    takeOverOrder(order);
    const trip = order.trips.at(-1);
    if (!sendAddToCart || !trip) {
      return;
    }
    try {
      const triggers = mapOderTicketsIdsToTrigger(
        trip,
        trigger ?? getAnalyticsPurchaseTicketTrigger(getState()),
      );
      dispatch(setPurchaseTicketsWithTriggers(triggers));
      sendAddToCart(addToCart(trip, triggers)).catch(() => {});
    } catch {
      // A failure of analytics must not fail the order.
    }
  };
