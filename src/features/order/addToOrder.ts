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
import { setHasJustAddedToBasket } from './basketSlice';
import { type AskedTicket, isReported } from './basketTickets';
import { findObstacle, readOrder } from './checkOrder';
import { forgetOrder, getOrderDetails } from './openOrder';
import { getOrderState } from './orderSlice';
import { inTurn, type OrderCheck, receiveOrder } from './receiveOrder';
import { postOrder, postTrips } from './requests';
import type { ServiceSelection } from './serviceSelection';
import { setOrderAndLogAnalyticsEvent } from './setOrderAndLogAnalyticsEvent';
import { getTickets, reportLook } from './ticketList';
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
      return { failure: { reason: 'orderOver', hasExpired: found?.state === 'over' } };
  }
};

/**
 * Only for use within a turn. Asks for the ticket, and looks for it in the order if the answer does not show it: even
 * a refusal may be wrong, as browsers repeat a request by themselves, and the first may have got the last seat.
 */
export const orderTicket = async (trip: NewTrip, asked: AskedTicket): Promise<Addition> => {
  const answer = await receiveOrder(() => send(trip), { asked: { ...asked, isAccepted: true } });
  const addition = readAddition(answer);
  if (addition) {
    return addition;
  }
  const failure = answer.state === 'unread' ? answer.failure : undefined;
  const response = failure?.hasRefreshFailed ? undefined : failure?.response;
  const found = getOrderDetails().orderId
    ? await readOrder({ ...asked, isAccepted: !failure })
    : undefined;
  return (
    readAddition(found) ?? {
      failure: {
        reason: failure && !response ? 'unanswered' : 'refused',
        isUncertain: found?.state === 'unread',
        error: new ApiErrorResponse(isRecord(response?.data) ? response.data : null),
      },
    }
  );
};

/**
 * Looks first after a restart, or if a ticket was reported as not added: it may have come in, and who presses again
 * gets it.
 */
const lookFirst = async (look: TicketLook) => {
  const { orderId, trips } = getOrderState(store.getState());
  const reported = getTickets().filter(isReported);
  if (!orderId || (trips.length > 0 && reported.length === 0)) {
    return undefined;
  }
  const isPressedAgain = reported.some((ticket) => isLike(ticket.look, look));
  return readOrder(isPressedAgain ? { look } : undefined);
};

const add = async (trip: NewTrip, isSignedOut: () => boolean): Promise<Addition> => {
  if (findObstacle()?.state === 'unread') {
    // The customer would get more than is being paid for.
    return { failure: { reason: 'unsettled' } };
  }
  const look = getLookOfSelection(trip);
  const known = await lookFirst(look);
  if (isSignedOut()) {
    return {};
  }
  // Only if the back end is silent is there no use in asking it for more.
  if (known?.state === 'unread' && !known.isAdded && !known.failure?.response) {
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
    reportLook(look);
  }
  return addition;
};

const settleAndAdd = async (trip: NewTrip): Promise<Addition> => {
  const signIn = getSignIn();
  const settlement = await settlePayment();
  return settlement === 'free'
    ? inTurn(() => add(trip, () => getSignIn() !== signIn))
    : { failure: { reason: settlement === 'paid' ? 'orderOver' : settlement } };
};

const running = new Map<string, Promise<Addition>>();

/**
 * Adds a trip to the open order, or creates one with it: the only way into the basket, whatever screen the trip comes
 * from. Who presses twice gets one ticket. Never rejects.
 */
export const addToOrder = (trip: NewTrip): Promise<Addition> => {
  const press = JSON.stringify([
    getSignIn(),
    getLookOfSelection(trip),
    trip.fareOnly,
    trip.outboundService?.fare?.id,
  ]);
  const addition = running.get(press) ?? settleAndAdd(trip).finally(() => running.delete(press));
  running.set(press, addition);
  return addition;
};
