import { getSession } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';
import { getOrderState } from './orderSlice';

/** The order that a chosen fare joins, if one is open, and who buys, as they stand now. */
export const getOrderDetails = () => {
  const state = store.getState();
  const { orderId, deviceToken } = getOrderState(state);
  const { customerId, email } = getSession(state);
  return { orderId, deviceToken, customerId, email };
};
