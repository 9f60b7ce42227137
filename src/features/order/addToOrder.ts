import type { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import { resetPassengerAssist } from '@/features/assistedTravel/checkout/passengerAssistSlice';
import { settlePayment } from '@/features/paymentAttempt/settlePayment';
import { isRecord } from '@/model/build';
import { ApiErrorResponse } from '@/model/journeyPlan/ApiErrorResponse';
import { SelectedService } from '@/model/journeyPlan/SelectedService';
import type { Order } from '@/model/order/Order';
import { getSignIn } from '@/services/session/authTokens';
import { sendAddToCart } from '@/services/telemetry/useAnalytics';
import { dispatch, store } from '@/store/handle';
import type { AdditionFailure } from './additionFailure';
import { getBasket, setHasJustAddedToBasket, setTickets } from './basketSlice';
import { type AskedTicket, isReported } from './basketTickets';
import { isOrderUncertain, readOrder } from './checkOrder';
import { forgetOrder, getOrderDetails } from './openOrder';
import { getOrderState } from './orderSlice';
import { inTurn, type OrderCheck, receiveOrder } from './receiveOrder';
import { postOrder, postTrips } from './requests';
import type { ServiceSelection } from './serviceSelection';
import { setOrderAndLogAnalyticsEvent } from './setOrderAndLogAnalyticsEvent';
import { getLookOfSelection, isLike, type TicketLook, type TicketSelection } from './ticketLook';

export interface NewTrip extends TicketSelection {
  /** What a new order takes in place of `outboundService`. */
  readonly firstService?: ServiceSelection;
  /** Where in the app it was chosen; by default where the current purchase began. */
  readonly trigger?: AnalyticsPurchaseTrigger;
}

/** The order with the new trip last, or why the trip is not in it. Neither of them if the customer has signed out meanwhile. */
export interface Addition {
  readonly order?: Order;
  readonly failure?: AdditionFailure;
}

const send = ({ firstService, offeredFare, trigger, ...trip }: NewTrip) => {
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

/** Returns nothing if the ticket is not in the order, or if nobody knows. */
const readAddition = (found?: OrderCheck): Addition | undefined => {
  switch (found?.state) {
    case undefined:
      return undefined;
    case 'open':
    case 'unread':
      return found.isAdded ? { order: found.order } : undefined;
    case 'none':
      return { failure: { reason: 'orderOver' } };
    default:
      forgetOrder();
      return { failure: { reason: 'orderOver' } };
  }
};

/**
 * Only for use within a turn. Asks for the ticket, and looks for it in the order if the answer does not show it: even
 * a refusal may be wrong, as browsers repeat a request by themselves, and the first may have got the last seat.
 */
export const orderTicket = async (trip: NewTrip, asked: AskedTicket): Promise<Addition> => {
  const { orderId } = getOrderDetails();
  const answer = await receiveOrder(() => send(trip), { ...asked, isAdded: true });
  const failure = answer.state === 'unread' ? answer.failure : undefined;
  const response = failure?.hasRefreshFailed ? undefined : failure?.response;
  const found = readAddition(answer)
    ? answer
    : orderId
      ? await readOrder({ ...asked, isAdded: !failure })
      : undefined;
  return (
    readAddition(found) ?? {
      failure: {
        reason: (failure && !response) || found?.state === 'unread' ? 'unanswered' : 'refused',
        error: new ApiErrorResponse(isRecord(response?.data) ? response.data : null),
      },
    }
  );
};

const isReportedAs = (look: TicketLook) =>
  getBasket(store.getState()).tickets?.some(
    (ticket) => isReported(ticket) && isLike(ticket.look, look),
  );

/** The customer is about to hear that the ticket is not in the basket, but it may still come in. */
const report = (look: TicketLook) => {
  const { tickets = [] } = getBasket(store.getState());
  if (getOrderDetails().orderId && look.ticketTypes) {
    dispatch(setTickets([...tickets, { tripIds: [], look, addedAt: Date.now() }]));
  }
};

const add = async (trip: NewTrip, isSignedOut: () => boolean): Promise<Addition> => {
  // The customer would get more than is being paid for.
  const settlement = await settlePayment();
  if (settlement !== 'free') {
    return { failure: { reason: settlement === 'paid' ? 'orderOver' : settlement } };
  }
  if (getOrderState(store.getState()).isLocked) {
    return { failure: { reason: 'refused' } };
  }
  const look = getLookOfSelection(trip);
  // Who presses again gets the ticket that was reported as not added, if it has come in.
  const known = isOrderUncertain()
    ? await readOrder(isReportedAs(look) ? { look } : undefined)
    : undefined;
  if (isSignedOut()) {
    return {};
  }
  if (known?.state === 'unread' && !known.isAdded) {
    return { failure: { reason: 'unanswered' } };
  }
  const addition =
    (known?.state === 'none' ? undefined : readAddition(known)) ??
    (await orderTicket(trip, { look }));
  if (isSignedOut()) {
    return {};
  }
  const { order, failure } = addition;
  if (order) {
    await dispatch(setOrderAndLogAnalyticsEvent(order, sendAddToCart, trip.trigger));
    dispatch(setHasJustAddedToBasket(true));
  } else if (failure?.reason !== 'orderOver') {
    report(look);
  }
  return addition;
};

const running = new Map<string, Promise<Addition>>();

/**
 * Adds a trip to the open order, or creates one with it: the only way into the basket, whatever screen the trip comes
 * from. Who presses twice gets one ticket. Never rejects.
 */
export const addToOrder = (trip: NewTrip): Promise<Addition> => {
  const press = JSON.stringify([
    getLookOfSelection(trip),
    trip.fareOnly,
    trip.outboundService?.fare?.id,
  ]);
  const signIn = getSignIn();
  const addition =
    running.get(press) ??
    inTurn(() => add(trip, () => getSignIn() !== signIn)).finally(() => running.delete(press));
  running.set(press, addition);
  return addition;
};
