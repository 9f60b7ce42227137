import type { Order } from '@/model/order/Order';
import { getSignIn } from '@/services/session/authTokens';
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

/** Returns a function that tells whether the order is still the open one, and nobody has signed out. */
export const watchOrder = (orderId = getOrderDetails().orderId) => {
  const signIn = getSignIn();
  return () => getOrderDetails().orderId === orderId && getSignIn() === signIn;
};

/** Shows the order in the basket as the back end returned it, unless an order is being paid. */
export const takeOverOrder = (order: OpenOrder & Pick<Order, 'expiry'>) => {
  if (!getOrderState(store.getState()).isLocked) {
    dispatch(setOrder({ ...order, promotionalDiscount: order.promotionalDiscount ?? null }));
    dispatch(setBasket(order));
  }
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
