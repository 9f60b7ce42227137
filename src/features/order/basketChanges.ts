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
import { findObstacle, readOrder } from './checkOrder';
import { ticketsIdsFromTrip } from './ecommerce/ecommerceTickets';
import { forgetOrder, getOrderDetails, watchOrder } from './openOrder';
import { getOrderState } from './orderSlice';
import { inTurn } from './receiveOrder';
import { deleteOrder, deleteOrderTrip } from './requests';
import { findTicket, forgetTicket, getTickets } from './ticketList';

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

/** Why the order must not be changed, if so. Ask before a turn, as a payment may take long to settle. */
const settle = async (isOpen: () => boolean): Promise<'unsettled' | 'left' | undefined> => {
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
  if (!isOpen()) {
    return 'left';
  }
  if (findObstacle()) {
    return 'unsettled';
  }
  // Its trip may have got another id since the press.
  const getTripId = () => findTicket(trip.id)?.tripIds.at(-1) ?? trip.id;
  const tripId = getTripId();
  const isOnlyOne =
    getOrderState(store.getState()).trips.every(({ id }) => id === tripId) &&
    getTickets().every(({ seats }) => !seats);
  const isDeleted = await deleteOrderTrip(tripId, getOrderDetails().deviceToken).then(
    () => true,
    () => false,
  );
  if (!isOpen()) {
    return 'left';
  }
  if (isDeleted) {
    forgetTicket(tripId);
  }
  const found = await readAgain();
  if (found.state === 'open') {
    const { trips } = found.order;
    if (trips.some(({ id }) => id === getTripId())) {
      return 'failed';
    }
    forgetTicket(tripId);
    if (trips.length === 0 && getTickets().every(({ seats }) => !seats)) {
      discardOrder();
      trackRemoval(trip);
    }
    return 'done';
  }
  if (found.state !== 'over' && found.state !== 'unread') {
    return 'left';
  }
  if (isDeleted && isOnlyOne) {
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
export const removeTrip = async (trip: TripOrder): Promise<BasketChange> => {
  const isOpen = watchOrder();
  return (await settle(isOpen)) ?? inTurn(() => remove(trip, isOpen));
};

/** Deletes the order with all its trips, whatever is under way with it. Never rejects. */
export const clearBasket = async (): Promise<BasketChange> => {
  const obstacle = await settle(watchOrder());
  if (obstacle) {
    return obstacle;
  }
  discardOrder();
  mixpanelTrackEvent(MIXPANEL_PROPERTY.BASKET_CLEARED);
  dispatch(resetPurchaseTicketTriggerAndTicketsWithTriggers());
  return 'done';
};
