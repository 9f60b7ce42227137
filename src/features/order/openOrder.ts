import type { Order } from '@/model/order/Order';
import { getSession } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import { getBasket, resetBasketState, setBasket, setPaidServices } from './basketSlice';
import {
  getOrderState,
  type OpenOrder,
  resetOrderState,
  setOrder,
  setPaidOrder,
  unlockOrder,
} from './orderSlice';

/** The open order, if there is one, and the customer, as they are at this moment. */
export const getOrderDetails = () => {
  const state = store.getState();
  const { orderId, deviceToken } = getOrderState(state);
  const { customerId, email } = getSession(state);
  return { orderId, deviceToken, customerId, email };
};

let lastMoment = 0;
let takenOverAt = 0;

/** Call it before reading the order, and give the result to `takeOverOrder`. */
export const getReadingMoment = () => {
  lastMoment += 1;
  return lastMoment;
};

/**
 * Shows the order in the basket as the back end returned it. Every road that begins, changes or
 * reads an order ends here. An order that was asked for before the last change is out of date and
 * ignored, as is any other while an order is being paid.
 */
export const takeOverOrder = (
  order: OpenOrder & Pick<Order, 'expiry'>,
  askedAt = getReadingMoment(),
) => {
  if (askedAt < takenOverAt || getOrderState(store.getState()).isLocked) {
    return;
  }
  takenOverAt = askedAt;
  dispatch(setOrder({ ...order, promotionalDiscount: order.promotionalDiscount ?? null }));
  dispatch(setBasket(order));
};

/** Empties the basket, unless its order is being paid. */
export const forgetOrder = () => {
  if (!getOrderState(store.getState()).isLocked) {
    dispatch(resetBasketState());
    dispatch(resetOrderState());
  }
};

/** Keeps a paid order for its confirmation and empties the basket. */
export const finishPaidOrder = (paidOrder: Order) => {
  dispatch(setPaidOrder({ paidOrder }));
  dispatch(setPaidServices({ paidServices: getBasket(store.getState()).services }));
  dispatch(unlockOrder());
  forgetOrder();
};
