/*
 * Holds the two order functions of the journey planner in one shared object, which starts with
 * placeholders and is filled in at start-up. Callers read the functions from the object at the
 * time of the call.
 */
import type { AppDispatch, RootState } from '@/app/store';
import type { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import type { SelectedService } from '@/model/journeyPlan/SelectedService';
import type { Order } from '@/model/order/Order';

/** How the journey planner makes an order and opens it. */
export interface WebViewConnections {
  postOrder: (order: {
    readonly outboundService: SelectedService;
    readonly fareOnly: string;
    readonly customerId?: number | null;
    readonly email?: string | null;
  }) => Promise<Order>;
  setOrderAndLogAnalyticsEvent: (
    order: Pick<Order, 'id' | 'deviceToken' | 'totalPrice' | 'trips'>,
    sendAddToCart: (payload: object | undefined) => Promise<void>,
    trigger: AnalyticsPurchaseTrigger,
  ) => (dispatch: AppDispatch, getState: () => RootState, extra: undefined) => unknown;
}

export const connections: WebViewConnections = {
  postOrder: async () => {
    // Being async, it rejects instead of throwing at the call, like a failed request.
    throw new Error('The journey planner is not connected.');
  },
  setOrderAndLogAnalyticsEvent: () => () => {},
};

/** Start-up calls it once. */
export const connectWebView = (given: WebViewConnections) => {
  // Changes the object in place, so that modules which have already imported it see the given
  // functions.
  Object.assign(connections, given);
};
