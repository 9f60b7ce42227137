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
import { getBasket } from './basketSlice';
import { checkOrder } from './checkOrder';
import { describeTrip } from './describeTrip';
import { ticketsIdsFromTrip } from './ecommerce/ecommerceTickets';
import { forgetOrder, getOrderDetails } from './openOrder';
import { getOrderState } from './orderSlice';
import { noteRemovedTrip } from './repeatedTrips';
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
const findObstacle = async (): Promise<'unsettled' | 'left' | undefined> => {
  const { orderId } = getOrderDetails();
  const settlement = await settlePayment();
  if (settlement === 'unsettled' || getOrderState(store.getState()).isLocked) {
    return 'unsettled';
  }
  return settlement === 'paid' || getOrderDetails().orderId !== orderId ? 'left' : undefined;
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

const readOrder = async () => {
  const found = await checkOrder();
  if (found.state !== 'unread') {
    return found;
  }
  await new Promise((resolve) => setTimeout(resolve, REREAD_DELAY_MS));
  return checkOrder();
};

/** Takes a trip out of the order, and deletes the order with its last trip. Never rejects. */
export const removeTrip = async (trip: TripOrder): Promise<BasketChange> => {
  const obstacle = await findObstacle();
  if (obstacle) {
    return obstacle;
  }
  const isDeleted = await deleteOrderTrip(trip.id, getOrderDetails().deviceToken).then(
    () => true,
    () => false,
  );
  if (isDeleted) {
    noteRemovedTrip(describeTrip(trip));
  }
  const found = await readOrder();
  switch (found.state) {
    case 'open':
      break;
    case 'over':
      forgetOrder();
      return 'orderOver';
    case 'unread':
      return isDeleted ? 'unseen' : 'failed';
    default:
      return 'left';
  }
  const { trips } = found.order;
  if (trips.some((other) => other.getCleanId() === trip.getCleanId())) {
    return 'failed';
  }
  if (!isDeleted) {
    noteRemovedTrip(describeTrip(trip));
  }
  // A trip that is being replaced is about to come back.
  if (trips.length === 0 && !getBasket(store.getState()).replacedTrip) {
    discardOrder();
    mixpanelTrackEvent(MIXPANEL_PROPERTY.ITEM_REMOVED_FROM_BASKET);
    dispatch(removePurchaseTicketsWithTriggers(ticketsIdsFromTrip(trip)));
  }
  return 'done';
};

/** Deletes the order with all its trips. Never rejects. */
export const clearBasket = async (): Promise<BasketChange> => {
  const obstacle = await findObstacle();
  if (obstacle) {
    return obstacle;
  }
  discardOrder();
  mixpanelTrackEvent(MIXPANEL_PROPERTY.BASKET_CLEARED);
  dispatch(resetPurchaseTicketTriggerAndTicketsWithTriggers());
  return 'done';
};
