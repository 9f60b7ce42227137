import type { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import { resetPassengerAssist } from '@/features/assistedTravel/checkout/passengerAssistSlice';
import { settlePayment } from '@/features/payment/settlePayment';
import { isRecord } from '@/model/build';
import { ApiErrorResponse } from '@/model/journeyPlan/ApiErrorResponse';
import { SelectedService } from '@/model/journeyPlan/SelectedService';
import type { Order } from '@/model/order/Order';
import type { TripOrder } from '@/model/order/TripOrder';
import type { GatewayError } from '@/services/gateway/gatewayError';
import { getSignIn } from '@/services/session/authTokens';
import { sendAddToCart } from '@/services/telemetry/useAnalytics';
import { dispatch, store } from '@/store/handle';
import { type AdditionFailure, isTripAtFault } from './additionFailure';
import { getBasket, setHasJustAddedToBasket, setUnansweredTrip } from './basketSlice';
import { checkOrder, isOrderUncertain } from './checkOrder';
import { describeTicket, type TicketSelection } from './describeTicket';
import { forgetOrder, getOrderDetails } from './openOrder';
import { getOrderState } from './orderSlice';
import { postOrder, postTrips } from './requests';
import type { ServiceSelection } from './serviceSelection';
import { setOrderAndLogAnalyticsEvent } from './setOrderAndLogAnalyticsEvent';

export interface NewTrip extends TicketSelection {
  /** What a new order takes in place of `outboundService`. */
  readonly firstService?: ServiceSelection;
  /** Where in the app it was chosen; by default where the current purchase began. */
  readonly trigger?: AnalyticsPurchaseTrigger;
  /** Set if it takes the place of a trip that the customer had in the basket. */
  readonly isReplacement?: boolean;
}

/**
 * The order with the new trip last, or why the trip is not in it. Neither of them if the customer
 * has signed out meanwhile, or has emptied the basket in which the trip was to be replaced.
 */
export interface Addition {
  readonly order?: Order;
  readonly failure?: AdditionFailure;
}

const getIds = (trips: readonly TripOrder[]) => trips.map((trip) => trip.getCleanId());

const hasNewTrip = ({ trips }: Order, idsBefore: readonly string[]) =>
  getIds(trips).some((id) => !idsBefore.includes(id));

const send = ({ firstService, offeredFare, trigger, isReplacement, ...trip }: NewTrip) => {
  const { orderId, deviceToken, customerId, email } = getOrderDetails();
  if (orderId) {
    return postTrips({ ...trip, orderId, deviceToken });
  }
  dispatch(resetPassengerAssist());
  const { outboundService, returnService, fareOnly, promoCode } = trip;
  return postOrder({
    outboundService: new SelectedService(firstService ?? outboundService ?? undefined),
    returnService: returnService && new SelectedService(returnService),
    fareOnly,
    promoCode,
    customerId,
    email,
  });
};

/** Finds out from the order itself. Returns nothing if it is open and does not hold the ticket. */
const findInOrder = async (ticket: string): Promise<Addition | undefined> => {
  const { unansweredTrip } = getBasket(store.getState());
  const found = await checkOrder();
  switch (found.state) {
    case 'open':
      return unansweredTrip?.ticket === ticket && hasNewTrip(found.order, unansweredTrip.tripIds)
        ? { order: found.order }
        : undefined;
    case 'unread':
      return { failure: { reason: 'unanswered' } };
    case 'none':
      return undefined;
    default:
      forgetOrder();
      return { failure: { reason: 'orderOver' } };
  }
};

const post = async (trip: NewTrip, ticket: string): Promise<Addition> => {
  const { orderId, trips } = getOrderState(store.getState());
  const tripIds = getIds(trips);
  if (!orderId && trip.isReplacement) {
    return {};
  }
  if (orderId) {
    dispatch(setUnansweredTrip({ ticket, tripIds }));
  }
  const { order, response } = await send(trip).then(
    (answer) => ({ order: answer, response: undefined }),
    (failure: Partial<GatewayError>) => ({
      order: undefined,
      response: failure.hasRefreshFailed ? undefined : failure.response,
    }),
  );
  if (order && hasNewTrip(order, tripIds)) {
    return { order };
  }
  const error = new ApiErrorResponse(isRecord(response?.data) ? response.data : null);
  const isOrderInQuestion = orderId && !isTripAtFault(error);
  const found = isOrderInQuestion ? await findInOrder(ticket) : undefined;
  if (response && response.status < 500) {
    dispatch(setUnansweredTrip());
  }
  return found && found.failure?.reason !== 'unanswered'
    ? found
    : { failure: { reason: order || response ? 'refused' : 'unanswered', error } };
};

const add = async (
  trip: NewTrip,
  ticket: string,
  isSignedOut: () => boolean,
): Promise<Addition> => {
  // The customer would get more than is being paid for.
  const settlement = await settlePayment();
  if (settlement !== 'free') {
    return { failure: { reason: settlement === 'paid' ? 'orderOver' : 'unanswered' } };
  }
  if (getOrderState(store.getState()).isLocked) {
    return { failure: { reason: 'refused' } };
  }
  const known = isOrderUncertain() ? await findInOrder(ticket) : undefined;
  if (isSignedOut()) {
    return {};
  }
  const addition = known ?? (await post(trip, ticket));
  if (isSignedOut()) {
    return {};
  }
  if (addition.order) {
    const report = trip.isReplacement ? async () => {} : sendAddToCart;
    await dispatch(setOrderAndLogAnalyticsEvent(addition.order, report, trip.trigger));
    dispatch(setUnansweredTrip());
    if (!trip.isReplacement) {
      dispatch(setHasJustAddedToBasket(true));
    }
  }
  return addition;
};

interface Running {
  readonly ticket: string;
  readonly addition: Promise<Addition>;
}

let running: Running | undefined;

/**
 * Adds a trip to the open order, or creates one with it: the only way into the basket, whatever
 * screen the trip comes from. A trip whose addition got no response is looked for in the order, and
 * not added a second time. Never rejects.
 */
export const addToOrder = (trip: NewTrip): Promise<Addition> => {
  const ticket = describeTicket(trip);
  if (running?.ticket === ticket) {
    return running.addition;
  }
  const signIn = getSignIn();
  const addToCurrent = async (earlier?: Promise<Addition>) => {
    // Two new orders at a time would leave only one of them in the basket.
    await earlier;
    return add(trip, ticket, () => getSignIn() !== signIn);
  };
  const own = { ticket, addition: addToCurrent(running?.addition) };
  running = own;
  own.addition.finally(() => {
    if (running === own) {
      running = undefined;
    }
  });
  return own.addition;
};
