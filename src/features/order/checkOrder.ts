import { settlePayment } from '@/features/paymentAttempt/settlePayment';
import { store } from '@/store/handle';
import { getBasket } from './basketSlice';
import { type AskedTicket, isReported } from './basketTickets';
import { getOrderState } from './orderSlice';
import { inTurn, type OrderCheck, readAnswer, readFailure, receiveOrder } from './receiveOrder';
import { getOrder } from './requests';

/** The key of the open order, or why it cannot be read now. */
const findOrder = async () => {
  const settlement = await settlePayment();
  const { orderId, deviceToken, isLocked } = getOrderState(store.getState());
  if (settlement === 'paid') {
    return { obstacle: { state: 'paid' } } as const;
  }
  if (settlement === 'unsettled' || isLocked) {
    return { obstacle: { state: 'unread' } } as const;
  }
  return orderId ? { orderId, deviceToken } : ({ obstacle: { state: 'none' } } as const);
};

/**
 * Only for use within a turn. Reads the open order, after any payment for it has been settled, and shows in the
 * basket what it holds.
 */
export const readOrder = async (asked?: AskedTicket): Promise<OrderCheck> => {
  const { obstacle, orderId, deviceToken } = await findOrder();
  return obstacle ?? receiveOrder(() => getOrder(orderId, deviceToken), asked);
};

/** Reads the open order and shows in the basket what it holds. */
export const checkOrder = () => inTurn(() => readOrder());

/**
 * Looks whether the open order has expired or was paid, without keeping a press waiting that wants to change it. Only
 * if it holds something else than the basket shows does it take a turn.
 */
export const lookAtOrder = async (): Promise<OrderCheck> => {
  const { obstacle, orderId, deviceToken } = await findOrder();
  if (obstacle) {
    return obstacle;
  }
  const found = await getOrder(orderId, deviceToken).then(readAnswer, readFailure);
  const shown = getOrderState(store.getState());
  if (shown.orderId !== orderId) {
    return { state: 'none' };
  }
  const list = (trips: readonly { readonly id: string }[]) =>
    trips
      .map(({ id }) => id)
      .sort()
      .join();
  const isAsShown = found.state !== 'open' || list(found.order.trips) === list(shown.trips);
  return isAsShown && found.state !== 'paid' ? found : checkOrder();
};

/**
 * Whether the order may hold something else than the basket shows: after a restart, or after a ticket was reported
 * as not added.
 */
export const isOrderUncertain = () => {
  const state = store.getState();
  const { orderId, trips } = getOrderState(state);
  const { tickets } = getBasket(state);
  return Boolean(orderId) && (trips.length === 0 || !tickets || tickets.some(isReported));
};
