import type { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import { resetPassengerAssist } from '@/features/assistedTravel/checkout/passengerAssistSlice';
import { settlePayment } from '@/features/paymentAttempt/settlePayment';
import { isRecord } from '@/model/build';
import { ApiErrorResponse } from '@/model/journeyPlan/ApiErrorResponse';
import { SelectedService } from '@/model/journeyPlan/SelectedService';
import type { Order } from '@/model/order/Order';
import type { TripOrder } from '@/model/order/TripOrder';
import type { GatewayError } from '@/services/gateway/gatewayError';
import { getSignIn } from '@/services/session/authTokens';
import { sendAddToCart } from '@/services/telemetry/useAnalytics';
import { dispatch, store } from '@/store/handle';
import type { AdditionFailure } from './additionFailure';
import { getBasket, setHasJustAddedToBasket, setUnansweredTrip } from './basketSlice';
import { checkOrder, isOrderUncertain } from './checkOrder';
import { describeTicket, type TicketSelection } from './describeTicket';
import { describeTrip } from './describeTrip';
import { forgetOrder, getOrderDetails, takeOverOrder } from './openOrder';
import { getOrderState } from './orderSlice';
import {
  duringAddition,
  findRepeatedTrips,
  noteChosenTrip,
  noteEarlierTrips,
  takeOutRepeatedTrips,
} from './repeatedTrips';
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

/** An addition, with the trip that it has brought. */
interface Finding extends Addition {
  readonly added?: TripOrder;
}

const getNewTrips = ({ trips }: Order, idsBefore: readonly string[]) =>
  trips.filter((trip) => !idsBefore.includes(trip.getCleanId()));

/** Whether the order's trip can be the ticket, and is not another one that was added twice. */
const canBe = (trip: TripOrder, ticket: string, isReplacement = false) => {
  const { chosenTrips = [], replacedTrip } = getBasket(store.getState());
  const description = describeTrip(trip);
  const equal = chosenTrips.filter((chosen) => chosen.trip === description);
  return isReplacement
    ? description === replacedTrip?.description
    : equal.length === 0 || equal.some((chosen) => chosen.ticket === ticket);
};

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

/**
 * Takes out the trips that came in although the customer was told the opposite. Returns a failure unless all of
 * them are known to be out: nothing else may be chosen before.
 */
const takeOutUnchosen = async (order: Order): Promise<Finding | undefined> => {
  const left = await takeOutRepeatedTrips(order, order.deviceToken);
  if (left.isPaid() || findRepeatedTrips(left).length > 0) {
    return { failure: { reason: 'unanswered' } };
  }
  takeOverOrder(left);
  return undefined;
};

/** Finds out from the order itself. Returns nothing if it is open and does not hold the ticket. */
const findInOrder = async (
  ticket: string,
  isReplacement?: boolean,
): Promise<Finding | undefined> => {
  const { unansweredTrip } = getBasket(store.getState());
  const found = await checkOrder();
  switch (found.state) {
    case 'open': {
      const { order } = found;
      const isFindable = isReplacement || !unansweredTrip?.isAmbiguous;
      const added =
        unansweredTrip?.ticket === ticket && isFindable
          ? getNewTrips(order, unansweredTrip.tripIds).findLast((trip) =>
              canBe(trip, ticket, isReplacement),
            )
          : undefined;
      return added ? { order, added } : takeOutUnchosen(order);
    }
    case 'unread':
      return { failure: { reason: 'unanswered' } };
    case 'none':
      return undefined;
    default:
      forgetOrder();
      return { failure: { reason: 'orderOver' } };
  }
};

const post = async (trip: NewTrip, ticket: string): Promise<Finding> => {
  const { orderId, trips } = getOrderState(store.getState());
  const tripIds = getIds(trips);
  if (!orderId && trip.isReplacement) {
    return {};
  }
  if (orderId) {
    if (!trip.isReplacement) {
      noteEarlierTrips(trips);
    }
    const { unansweredTrip: earlier } = getBasket(store.getState());
    const isAmbiguous = earlier && (earlier.isAmbiguous || earlier.ticket !== ticket);
    dispatch(setUnansweredTrip({ ticket, tripIds, isAmbiguous }));
  }
  const { order, response } = await send(trip).then(
    (answer) => ({ order: answer, response: undefined }),
    (failure: Partial<GatewayError>) => ({
      order: undefined,
      response: failure.hasRefreshFailed ? undefined : failure.response,
    }),
  );
  const added = order && getNewTrips(order, tripIds).at(-1);
  if (added) {
    return { order, added };
  }
  const error = new ApiErrorResponse(isRecord(response?.data) ? response.data : null);
  // Even a refusal may be wrong: browsers repeat a request by themselves, and the first may have got the last seat.
  const found = orderId ? await findInOrder(ticket, trip.isReplacement) : undefined;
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
    return { failure: { reason: settlement === 'paid' ? 'orderOver' : settlement } };
  }
  if (getOrderState(store.getState()).isLocked) {
    return { failure: { reason: 'refused' } };
  }
  const { isReplacement } = trip;
  const known = isOrderUncertain() ? await findInOrder(ticket, isReplacement) : undefined;
  if (isSignedOut()) {
    return {};
  }
  const { order: found, added, failure } = known ?? (await post(trip, ticket));
  if (isSignedOut()) {
    return {};
  }
  if (!found || !added) {
    return { failure };
  }
  const order = await takeOutRepeatedTrips(found, found.deviceToken, {
    trip: added,
    isReplacement,
  });
  if (isSignedOut()) {
    return {};
  }
  const report = isReplacement ? async () => {} : sendAddToCart;
  await dispatch(setOrderAndLogAnalyticsEvent(order, report, trip.trigger));
  dispatch(setUnansweredTrip());
  if (!isReplacement) {
    noteChosenTrip(added, ticket);
    dispatch(setHasJustAddedToBasket(true));
  }
  return { order };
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
    return duringAddition(() => add(trip, ticket, () => getSignIn() !== signIn));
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
