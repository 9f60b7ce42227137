import { getSession } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';
import { getOrderState } from './orderSlice';

/** The open order, if there is one, and the customer, as they are at this moment. */
export const getOrderDetails = () => {
  const state = store.getState();
  const { orderId, deviceToken } = getOrderState(state);
  const { customerId, email } = getSession(state);
  return { orderId, deviceToken, customerId, email };
};
