import type { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import {
  getAnalyticsPurchaseTicketTrigger,
  setPurchaseTicketsWithTriggers,
} from '@/services/telemetry/analyticsSlice';
import type { AppDispatch, RootState } from '@/store/state';
import { addToCart, mapOderTicketsIdsToTrigger } from './ecommerce/ecommerceTickets';
import { type OpenOrder, setOrder } from './orderSlice';

/**
 * Takes over the answered order as the open one, and tells analytics of its last trip. Without a
 * trigger the trip counts for where the purchase now under way began.
 */
export const setOrderAndLogAnalyticsEvent =
  (
    order: OpenOrder,
    sendAddToCart?: (payload: object | undefined) => Promise<void>,
    trigger?: AnalyticsPurchaseTrigger,
  ) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    dispatch(setOrder(order));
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
      // The order stands, whatever analytics makes of it.
    }
  };
