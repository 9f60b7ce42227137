import { BASKET_EXPIRY_MIN } from '@/config/orders';
import { Routes } from '@/config/routes';
import {
  getBasket,
  resetBasketState,
  setLastActivity,
  setPaidServices,
} from '@/features/order/basketSlice';
import { resetOrderState, setOrder, setPaidOrder } from '@/features/order/orderSlice';
import { getOrder } from '@/features/order/requests';
import { Order } from '@/model/order/Order';
import { ServiceTime } from '@/model/ServiceTime';
import { navigate } from '@/services/navigation';
import { dispatch, store } from '@/store/handle';

const CONFIRMATION_DELAY_MS = 1000;

/** The order outlives the basket by a moment: what was dispatched before still needs it. */
export const resetBasket = () => {
  dispatch(resetBasketState());
  setTimeout(() => dispatch(resetOrderState()));
};

const clearBasket = () => {
  dispatch(setPaidServices({ paidServices: getBasket(store.getState()).services }));
  resetBasket();
};

const takeOver = (order: Order) => {
  const { id, deviceToken, totalPrice, trips, promotionalDiscount } = order;
  dispatch(setOrder({ id, deviceToken, totalPrice, trips, promotionalDiscount }));
  if (order.isPaid()) {
    dispatch(setPaidOrder({ paidOrder: order }));
    setTimeout(clearBasket);
    setTimeout(
      () => navigate(Routes.PLAN, { screen: Routes.PLAN_PAYMENT_CONFIRMATION }),
      CONFIRMATION_DELAY_MS,
    );
  }
};

/**
 * When the customer comes back: the basket may have expired, or its order may have been paid outside the
 * app. Answers whether it has expired.
 */
export const checkBasketOnReturn = async () => {
  const { lastActivity, orderId, deviceToken } = getBasket(store.getState());
  dispatch(setLastActivity(null));
  if (!orderId) {
    return false;
  }
  if (lastActivity) {
    const { minutes } = new ServiceTime().diff(new ServiceTime(lastActivity), 'minutes');
    if (minutes >= BASKET_EXPIRY_MIN) {
      return true;
    }
  }
  if (!deviceToken) {
    return false;
  }
  const order = await getOrder(orderId, deviceToken).catch(() => new Order());
  if (getBasket(store.getState()).orderId !== orderId) {
    // Paid, or given up, in the app itself meanwhile.
    return false;
  }
  try {
    if (order.hasExpired()) {
      return true;
    }
    if (order.id) {
      takeOver(order);
    }
  } catch {
    // An order that the app cannot read is none that can be paid in it.
    clearBasket();
  }
  return false;
};
