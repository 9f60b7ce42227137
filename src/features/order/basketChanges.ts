import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { settlePayment } from '@/features/paymentAttempt/settlePayment';
import { releaseAbandonedVouchers } from '@/features/paymentAttempt/voucherHolds';
import type { TripOrder } from '@/model/order/TripOrder';
import {
  removePurchaseTicketsWithTriggers,
  resetPurchaseTicketTriggerAndTicketsWithTriggers,
} from '@/services/telemetry/analyticsSlice';
import { mixpanelTrackEvent } from '@/services/telemetry/useMixpanel';
import { dispatch, store } from '@/store/handle';
import { getBasket, setTickets } from './basketSlice';
import { type BasketTicket, hasTrip, isReported } from './basketTickets';
import { readOrder } from './checkOrder';
import { ticketsIdsFromTrip } from './ecommerce/ecommerceTickets';
import { forgetOrder, getOrderDetails, watchOrder } from './openOrder';
import { getOrderState } from './orderSlice';
import { inTurn } from './receiveOrder';
import { deleteOrder, deleteOrderTrip } from './requests';

/**
 * - `done`: the basket shows the order as it is now.
 * - `failed`: the trip is still in the order, or nobody knows.
 * - `unseen`: the trip is gone, but the order could not be read: the basket still shows it.
 * - `unsettled`: a payment is under way, or its outcome is unknown. Nothing was changed.
 * - `orderOver`: the order can no longer be used. The basket is empty.
 * - `left`: the order turned out to be paid, or the customer has signed out.
 */
export type BasketChange = 'done' | 'failed' | 'unseen' | 'unsettled' | 'orderOver' | 'left';

const REREAD_DELAY_MS = 1000;

/** Whether the order may be changed, and if not, why. */
const findObstacle = async (isOpen: () => boolean): Promise<'unsettled' | 'left' | undefined> => {
  const settlement = await settlePayment();
  if (settlement === 'unsettled' || getOrderState(store.getState()).isLocked) {
    return 'unsettled';
  }
  return settlement === 'paid' || !isOpen() ? 'left' : undefined;
};

/** eVouchers that are held for a deleted order could never be released. */
const deleteWithoutVouchers = async (id: string, deviceToken: string | null) => {
  if (await releaseAbandonedVouchers({ kind: 'order', id })) {
    await deleteOrder(id, deviceToken);
  }
};

/** The customer need not wait for the back end: an order without a payment expires by itself. */
const discardOrder = () => {
  const { orderId, deviceToken } = getOrderDetails();
  if (orderId) {
    deleteWithoutVouchers(orderId, deviceToken).catch(() => {});
  }
  forgetOrder();
};

const getTickets = () => getBasket(store.getState()).tickets ?? [];

/** One that is out for seats may still come in: it counts as reported from now on. */
const forgetTicket = (removed?: BasketTicket) =>
  dispatch(
    setTickets(
      getTickets().flatMap((ticket) => {
        if (ticket !== removed) {
          return ticket;
        }
        return ticket.seats ? { ...ticket, tripIds: [], seats: undefined } : [];
      }),
    ),
  );

const readAgain = async () => {
  const found = await readOrder();
  if (found.state !== 'unread') {
    return found;
  }
  await new Promise((resolve) => setTimeout(resolve, REREAD_DELAY_MS));
  return readOrder();
};

const trackRemoval = (trip: TripOrder) => {
  mixpanelTrackEvent(MIXPANEL_PROPERTY.ITEM_REMOVED_FROM_BASKET);
  dispatch(removePurchaseTicketsWithTriggers(ticketsIdsFromTrip(trip)));
};

const remove = async (trip: TripOrder, isOpen: () => boolean): Promise<BasketChange> => {
  const obstacle = await findObstacle(isOpen);
  if (obstacle) {
    return obstacle;
  }
  // Its trip may have got another id since the press.
  const findTicket = () => getTickets().findLast(hasTrip(trip.id));
  const tripId = findTicket()?.tripIds.at(-1) ?? trip.id;
  const isDeleted = await deleteOrderTrip(tripId, getOrderDetails().deviceToken).then(
    () => true,
    () => false,
  );
  if (!isOpen()) {
    return 'left';
  }
  if (isDeleted) {
    forgetTicket(findTicket());
  }
  const isLast = isDeleted && getBasket(store.getState()).tickets?.every(isReported);
  const found = await readAgain();
  if (found.state === 'open') {
    if (found.order.trips.some(({ id }) => id === tripId)) {
      return 'failed';
    }
    if (!isDeleted) {
      forgetTicket(findTicket());
    }
    if (found.order.trips.length === 0 && !getTickets().some(({ seats }) => seats)) {
      discardOrder();
      trackRemoval(trip);
    }
    return 'done';
  }
  if (found.state !== 'over' && found.state !== 'unread') {
    return 'left';
  }
  if (isLast) {
    // The back end may have forgotten the order with its last trip.
    forgetOrder();
    trackRemoval(trip);
    return 'done';
  }
  if (found.state === 'over') {
    forgetOrder();
    return 'orderOver';
  }
  return isDeleted ? 'unseen' : 'failed';
};

/** Takes a trip out of the order, and deletes the order with its last trip. Never rejects. */
export const removeTrip = (trip: TripOrder) => {
  const isOpen = watchOrder();
  return inTurn(() => remove(trip, isOpen));
};

const clear = async (isOpen: () => boolean): Promise<BasketChange> => {
  const obstacle = await findObstacle(isOpen);
  if (obstacle) {
    return obstacle;
  }
  discardOrder();
  mixpanelTrackEvent(MIXPANEL_PROPERTY.BASKET_CLEARED);
  dispatch(resetPurchaseTicketTriggerAndTicketsWithTriggers());
  return 'done';
};

/** Deletes the order with all its trips. Never rejects. */
export const clearBasket = () => {
  const isOpen = watchOrder();
  return inTurn(() => clear(isOpen));
};
