import { addToOrder } from '@/features/order/addToOrder';
import {
  getBasket,
  type ReplacedTrip,
  setReplacedTrip,
  setServices,
} from '@/features/order/basketSlice';
import { checkOrder } from '@/features/order/checkOrder';
import { describeTrip, getStations } from '@/features/order/describeTrip';
import { getOrderDetails } from '@/features/order/openOrder';
import { getOrderState } from '@/features/order/orderSlice';
import { noteRemovedTrip } from '@/features/order/repeatedTrips';
import { deleteOrderTrip } from '@/features/order/requests';
import type { Order } from '@/model/order/Order';
import type { TripOrder } from '@/model/order/TripOrder';
import type { GatewayError } from '@/services/gateway/gatewayError';
import { createQueue } from '@/services/tasks/createQueue';
import { getAnalyticsPurchaseTicketsWithTriggers } from '@/services/telemetry/analyticsSlice';
import { dispatch, store } from '@/store/handle';
import type { CheckoutFailure } from './checkoutFailure';

const getReplacedTrip = () => getBasket(store.getState()).replacedTrip;

const describeReplacement = (trip: TripOrder): ReplacedTrip => {
  const state = store.getState();
  const { trips, promotionalDiscount } = getOrderState(state);
  const triggers = getAnalyticsPurchaseTicketsWithTriggers(state);
  return {
    id: trip.id,
    description: describeTrip(trip),
    tripIds: trips.map(({ id }) => id),
    ...getStations(trip),
    isOpenReturn: Boolean(trip.fares.return && !getBasket(state).services[trip.id]?.returnService),
    promoCode: promotionalDiscount?.promoCode,
    trigger: triggers?.[trip.getTickets()[0]?.id ?? ''] ?? undefined,
  };
};

const settle = ({ id }: ReplacedTrip, added: TripOrder) => {
  const { services } = getBasket(store.getState());
  dispatch(setServices({ [added.id]: services[id] ?? {} }));
  dispatch(setReplacedTrip());
};

const getNewTrips = ({ trips }: Order, { tripIds }: ReplacedTrip) =>
  trips.filter(({ id }) => !tripIds.includes(id));

const findReplacement = (order: Order, replaced: ReplacedTrip) =>
  getNewTrips(order, replaced).findLast((trip) => describeTrip(trip) === replaced.description);

/** Adds the trip again: with seats, or without if there are no preferences. */
const addAgain = async (
  replaced: ReplacedTrip,
  reservationPreferences?: readonly string[],
): Promise<CheckoutFailure | undefined> => {
  // The customer has signed out or emptied the basket: the ticket must not begin a new one.
  if (getReplacedTrip()?.id !== replaced.id) {
    return { reason: 'left' };
  }
  const { outboundService, returnService } =
    getBasket(store.getState()).services[replaced.id] ?? {};
  const { isOpenReturn, promoCode, trigger } = replaced;
  const { order, failure } = await addToOrder({
    // Only the methods of a `SelectedService` make the order reserve seats.
    outboundService: reservationPreferences ? outboundService : { ...outboundService },
    returnService: reservationPreferences ? returnService : returnService && { ...returnService },
    isOpenReturn,
    promoCode,
    reservationPreferences,
    trigger,
    isReplacement: true,
  });
  const added = order && (findReplacement(order, replaced) ?? getNewTrips(order, replaced).at(-1));
  if (added) {
    settle(replaced, added);
    return undefined;
  }
  if (order) {
    // The customer has taken it out meanwhile.
    dispatch(setReplacedTrip());
  }
  switch (failure?.reason) {
    case undefined:
      return { reason: 'left' };
    case 'orderOver':
      return { reason: 'orderOver' };
    case 'unanswered':
    case 'unsettled':
      return { reason: 'tripUncertain', trip: replaced };
    default:
      return { reason: 'tripLost', trip: replaced };
  }
};

/** Looks for the trip in the order, and adds it again if it is missing. */
const restore = async (
  replaced: ReplacedTrip,
  reservationPreferences?: readonly string[],
): Promise<CheckoutFailure | undefined> => {
  const found = await checkOrder();
  if (found.state === 'unread') {
    return { reason: 'tripUncertain', trip: replaced };
  }
  if (found.state !== 'open') {
    return { reason: found.state === 'over' ? 'orderOver' : 'left' };
  }
  const { order } = found;
  const present =
    order.trips.find(({ id }) => id === replaced.id) ?? findReplacement(order, replaced);
  if (present) {
    settle(replaced, present);
    return undefined;
  }
  return addAgain(replaced, reservationPreferences);
};

const restoreWithoutSeats = async (replaced: ReplacedTrip) => {
  const failure = await restore(replaced);
  if (failure?.reason === 'tripLost') {
    dispatch(setReplacedTrip());
    // The customer may choose it anew: it must not count for two.
    noteRemovedTrip(replaced.description);
    await checkOrder();
  }
  return failure;
};

const replace = async (
  trip: TripOrder,
  reservationPreferences: readonly string[],
): Promise<CheckoutFailure | undefined> => {
  const replaced = describeReplacement(trip);
  dispatch(setReplacedTrip(replaced));
  const removal = await deleteOrderTrip(trip.id, getOrderDetails().deviceToken).then(
    () => 'done',
    ({ response }: Partial<GatewayError>) => (response ? 'refused' : 'unanswered'),
  );
  const add = removal === 'done' ? addAgain : restore;
  const failure = await add(replaced, reservationPreferences);
  if (failure) {
    return failure.reason === 'tripLost' ? restoreWithoutSeats(replaced) : failure;
  }
  const { trips } = getOrderState(store.getState());
  if (trips.every(({ id }) => id !== trip.id)) {
    return undefined;
  }
  if (removal === 'unanswered') {
    // The back end may still do it.
    dispatch(setReplacedTrip(replaced));
  }
  return { reason: removal === 'unanswered' ? 'unanswered' : 'refused' };
};

const inTurn = createQueue();

/**
 * Reserves seats on a trip. The back end does so only with a new trip, so this one is taken out of the
 * order and added again.
 */
export const replaceTrip = (trip: TripOrder, reservationPreferences: readonly string[]) =>
  inTurn(() => replace(trip, reservationPreferences));

/**
 * Puts the trip back whose replacement was cut off, by a lost connection or by the end of the app.
 * Waits for a replacement that is under way.
 */
export const finishReplacement = () =>
  inTurn(async () => {
    const replaced = getReplacedTrip();
    return replaced && restoreWithoutSeats(replaced);
  });
