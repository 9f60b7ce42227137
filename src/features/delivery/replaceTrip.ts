import { orderTicket } from '@/features/order/addToOrder';
import { getBasket } from '@/features/order/basketSlice';
import type { SeatRequest } from '@/features/order/basketTickets';
import { readOrder } from '@/features/order/checkOrder';
import { getOrderDetails, watchOrder } from '@/features/order/openOrder';
import { getOrderState } from '@/features/order/orderSlice';
import { inTurn } from '@/features/order/receiveOrder';
import { deleteOrderTrip } from '@/features/order/requests';
import { setOrderAndLogAnalyticsEvent } from '@/features/order/setOrderAndLogAnalyticsEvent';
import { changeTicket, findTicket, getTickets, reportTicket } from '@/features/order/ticketList';
import { getStations } from '@/features/order/ticketLook';
import type { TripOrder } from '@/model/order/TripOrder';
import type { GatewayError } from '@/services/gateway/gatewayError';
import { getAnalyticsPurchaseTicketsWithTriggers } from '@/services/telemetry/analyticsSlice';
import { dispatch, store } from '@/store/handle';
import type { CheckoutFailure } from './checkoutFailure';

const describeSeats = (trip: TripOrder): SeatRequest => {
  const state = store.getState();
  const triggers = getAnalyticsPurchaseTicketsWithTriggers(state);
  return {
    ...getStations(trip),
    isOpenReturn: Boolean(trip.fares.return && !getBasket(state).services[trip.id]?.returnService),
    promoCode: getOrderState(state).promotionalDiscount?.promoCode,
    trigger: triggers?.[trip.getTickets()[0]?.id ?? ''] ?? undefined,
  };
};

/** Adds the trip again: with seats, or without if there are no preferences or no such seats. */
const addAgain = async (
  tripId: string,
  reservationPreferences?: readonly string[],
): Promise<CheckoutFailure | undefined> => {
  const ticket = findTicket(tripId);
  if (!ticket?.seats) {
    return undefined;
  }
  const { look, seats } = ticket;
  const { outboundService, returnService } = getBasket(store.getState()).services[tripId] ?? {};
  const isOpen = watchOrder();
  const { order, failure } = await orderTicket(
    {
      // Only the methods of a `SelectedService` make the order reserve seats.
      outboundService: reservationPreferences ? outboundService : { ...outboundService },
      returnService: reservationPreferences ? returnService : returnService && { ...returnService },
      isOpenReturn: seats.isOpenReturn,
      promoCode: seats.promoCode,
      reservationPreferences,
    },
    { look, replacedId: tripId },
  );
  if (order) {
    await dispatch(setOrderAndLogAnalyticsEvent(order, async () => {}, seats.trigger));
    return undefined;
  }
  if (!isOpen() && !failure?.hasExpired) {
    return { reason: 'left' };
  }
  if (failure?.reason === 'orderOver') {
    return { reason: 'orderOver' };
  }
  if (failure?.reason !== 'refused' || failure.isUncertain) {
    return { reason: 'tripUncertain', trip: seats };
  }
  if (reservationPreferences) {
    return addAgain(tripId);
  }
  reportTicket(tripId);
  return { reason: 'tripLost', trip: seats };
};

/** Looks for the trip in the order, and adds it again if it is missing. */
const restore = async (
  tripId: string,
  reservationPreferences?: readonly string[],
): Promise<CheckoutFailure | undefined> => {
  const found = await readOrder();
  if (found.state === 'unread') {
    return { reason: 'tripUncertain', trip: findTicket(tripId)?.seats };
  }
  if (found.state !== 'open') {
    return { reason: found.state === 'over' ? 'orderOver' : 'left' };
  }
  if (found.order.trips.some(({ id }) => id === tripId)) {
    changeTicket(tripId, { seats: undefined });
  }
  return addAgain(tripId, reservationPreferences);
};

const replace = async (
  trip: TripOrder,
  reservationPreferences: readonly string[],
): Promise<CheckoutFailure | undefined> => {
  if (!getBasket(store.getState()).tickets) {
    await readOrder();
  }
  const tripId = findTicket(trip.id)?.tripIds.at(-1);
  if (!tripId) {
    // The customer has taken it out meanwhile.
    return undefined;
  }
  const seats = describeSeats(trip);
  changeTicket(tripId, { seats });
  const removal = await deleteOrderTrip(tripId, getOrderDetails().deviceToken).then(
    () => 'done' as const,
    ({ response }: Partial<GatewayError>) => (response ? 'refused' : 'unanswered'),
  );
  if (removal === 'done') {
    return addAgain(tripId, reservationPreferences);
  }
  const failure = await restore(tripId, reservationPreferences);
  if (failure || findTicket(tripId)?.tripIds.at(-1) !== tripId) {
    return failure;
  }
  if (removal === 'unanswered') {
    // The back end may still do it.
    changeTicket(tripId, { seats });
  }
  return { reason: removal };
};

/**
 * Reserves seats on a trip. The back end does so only with a new trip, so this one is taken out of the
 * order and added again.
 */
export const replaceTrip = (trip: TripOrder, reservationPreferences: readonly string[]) =>
  inTurn(() => replace(trip, reservationPreferences));

/** Puts the trips back whose replacement was cut off, by a lost connection or by the end of the app. */
export const finishReplacement = () =>
  inTurn(async () => {
    for (const { seats, tripIds } of getTickets()) {
      const failure = seats && (await restore(tripIds.at(-1) ?? ''));
      if (failure) {
        return failure;
      }
    }
    return undefined;
  });
