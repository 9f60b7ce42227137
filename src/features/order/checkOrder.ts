import { OrderStates } from '@/config/orders';
import {
  CONFIRMATION_DELAY_MS,
  finishPayment,
} from '@/features/payment/confirmation/finishPayment';
import { settlePayment } from '@/features/paymentAttempt/settlePayment';
import { getBackEndTime, noteBackEndTime } from '@/model/order/backEndTime';
import type { Order } from '@/model/order/Order';
import { ServiceTime } from '@/model/ServiceTime';
import type { GatewayError } from '@/services/gateway/gatewayError';
import { store } from '@/store/handle';
import { getBasket } from './basketSlice';
import { getReadingMoment, takeOverOrder } from './openOrder';
import { getOrderState } from './orderSlice';
import { findRepeatedTrips, isTripBeingAdded, takeOutRepeatedTrips } from './repeatedTrips';
import { getOrder } from './requests';

type OrderCheck =
  | { readonly state: 'open'; readonly order: Order }
  /** The basket is empty, and the confirmation opens. */
  | { readonly state: 'paid'; readonly order?: Order }
  /**
   * - `over`: the order has expired, or the back end does not know it.
   * - `unread`: nothing is known about it, or about a payment for it.
   * - `none`: there is no open order, or it has been given up meanwhile.
   */
  | { readonly state: 'over' | 'unread' | 'none' };

const readAnswer = (order: Order): OrderCheck => {
  if (!order.id) {
    return { state: 'unread' };
  }
  // Asked first: a paid order can be past its expiry.
  if (order.isPaid()) {
    return { state: 'paid', order };
  }
  const isOver = order.state === OrderStates.EXPIRED || order.hasExpired();
  return isOver ? { state: 'over' } : { state: 'open', order };
};

const readFailure = ({ response, hasRefreshFailed }: Partial<GatewayError>): OrderCheck => {
  if (!response || hasRefreshFailed) {
    return { state: 'unread' };
  }
  noteBackEndTime(response.headers.date);
  const isUnknown = response.status === 404 || response.status === 410;
  // An order that can never be read again must not block the basket for good.
  const { expiry } = getBasket(store.getState());
  const isOver = isUnknown || (expiry && new ServiceTime(expiry).getTimestamp() < getBackEndTime());
  return { state: isOver ? 'over' : 'unread' };
};

/** Nobody must pay for a trip twice: an order that still holds a repeated one counts as unread. */
const readWithoutRepeats = async (
  orderId: string,
  deviceToken: string | null,
): Promise<OrderCheck> => {
  const { chosenTrips } = getBasket(store.getState());
  const found = await getOrder(orderId, deviceToken).then(readAnswer, readFailure);
  if (found.state !== 'open' || isTripBeingAdded()) {
    return found;
  }
  if (getBasket(store.getState()).chosenTrips !== chosenTrips) {
    // A trip that has been removed meanwhile would make a wanted one like it look repeated.
    return readWithoutRepeats(orderId, deviceToken);
  }
  const left = readAnswer(await takeOutRepeatedTrips(found.order, deviceToken));
  return left.state === 'open' && findRepeatedTrips(left.order).length > 0
    ? { state: 'unread' }
    : left;
};

/**
 * Reads the open order, after any payment for it has been settled. If it turns out to be paid, the
 * basket is emptied and the confirmation opens.
 */
export const lookAtOrder = async (): Promise<OrderCheck> => {
  const settlement = await settlePayment();
  if (settlement !== 'free') {
    return { state: settlement === 'paid' ? 'paid' : 'unread' };
  }
  const { orderId, deviceToken, isLocked } = getOrderState(store.getState());
  if (!orderId || isLocked) {
    return { state: orderId ? 'unread' : 'none' };
  }
  const found = await readWithoutRepeats(orderId, deviceToken);
  const current = getOrderState(store.getState());
  if (current.orderId !== orderId || current.isLocked) {
    return { state: current.isLocked ? 'unread' : 'none' };
  }
  if (found.state === 'paid' && found.order) {
    finishPayment(found.order, CONFIRMATION_DELAY_MS);
  }
  return found;
};

/** Reads the open order and shows in the basket what it holds. */
export const checkOrder = async () => {
  const askedAt = getReadingMoment();
  const found = await lookAtOrder();
  if (found.state === 'open') {
    takeOverOrder(found.order, askedAt);
  }
  return found;
};

/**
 * Whether the order may hold something else than the basket shows: after a restart, or after a trip
 * whose addition was not answered.
 */
export const isOrderUncertain = () => {
  const state = store.getState();
  const { orderId, trips } = getOrderState(state);
  return Boolean(orderId && (trips.length === 0 || getBasket(state).unansweredTrip));
};
