import { shallowEqual, useSelector } from '@/store/hooks';
import { getBasket } from './basketSlice';
import { getOrderState } from './orderSlice';

/**
 * The open order and the services chosen for its trips. Without an open order there is no
 * `orderId`.
 */
export const useOrder = () =>
  useSelector(
    (state) => ({ ...getOrderState(state), services: getBasket(state).services }),
    shallowEqual,
  );
