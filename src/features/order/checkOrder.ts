import { settlePayment } from '@/features/paymentAttempt/settlePayment';
import { isPaymentUnsettled } from '@/features/paymentAttempt/storedAttempts';
import { hasPassed } from '@/model/order/backEndTime';
import { isAnswered } from '@/services/gateway/gatewayError';
import { store } from '@/store/handle';
import { getBasket } from './basketSlice';
import type { AskedTicket } from './basketTickets';
import { getOrderState } from './orderSlice';
import { inTurn, type OrderCheck, readState, receiveOrder } from './receiveOrder';
import { getOrder } from './requests';

/** Why the open order can neither be read nor changed now. Settle its payment first, which may take long. */
export const findObstacle = (): OrderCheck | undefined => {
  const { orderId, isLocked } = getOrderState(store.getState());
  if (isPaymentUnsettled() || isLocked) {
    return { state: 'unread' };
  }
  return orderId ? undefined : { state: 'none' };
};

/** An order that can never be read again must not block the basket for good. */
const giveUpExpired = (found: OrderCheck): OrderCheck =>
  found.state === 'unread' &&
  found.failure &&
  isAnswered(found.failure) &&
  hasPassed(getBasket(store.getState()).expiry)
    ? { state: 'over' }
    : found;

/** Only for use within a turn. Reads the open order, and shows in the basket what it holds. */
export const readOrder = async (asked?: AskedTicket): Promise<OrderCheck> => {
  const { orderId, deviceToken } = getOrderState(store.getState());
  return (
    findObstacle() ??
    giveUpExpired(await receiveOrder(() => getOrder(orderId, deviceToken), { asked }))
  );
};

let waiting: Promise<OrderCheck> | undefined;

/**
 * Reads the open order, after any payment for it has been settled, and shows in the basket what it holds. Who asks
 * while another reading still waits for its turn shares it.
 */
export const checkOrder = async (): Promise<OrderCheck> => {
  if ((await settlePayment()) === 'paid') {
    return { state: 'paid' };
  }
  waiting ??= inTurn(() => {
    waiting = undefined;
    return readOrder();
  });
  return waiting;
};

/** The same for the same trips, in whatever order they come. */
export const listIds = (trips: readonly { readonly id: string }[]) =>
  trips
    .map(({ id }) => id)
    .sort()
    .join();

/**
 * Looks whether the open order has expired or was paid, without keeping a press waiting that wants to change it. Only
 * if it holds something else than the basket shows does it take a turn.
 */
export const lookAtOrder = async (): Promise<OrderCheck> => {
  if ((await settlePayment()) === 'paid') {
    return { state: 'paid' };
  }
  const { orderId, deviceToken } = getOrderState(store.getState());
  const obstacle = findObstacle();
  if (obstacle) {
    return obstacle;
  }
  const found = giveUpExpired(await readState(getOrder(orderId, deviceToken)));
  const shown = getOrderState(store.getState());
  if (shown.orderId !== orderId) {
    return { state: 'none' };
  }
  const isChanged = found.state === 'open' && listIds(found.order.trips) !== listIds(shown.trips);
  return findObstacle() ?? (isChanged || found.state === 'paid' ? checkOrder() : found);
};
