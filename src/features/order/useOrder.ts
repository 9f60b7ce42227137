import { shallowEqual, useSelector } from '@/store/hooks';
import { getBasket } from './basketSlice';
import { getOrderState } from './orderSlice';

/** The open order, without an `orderId` when there is none, and what was chosen for each of its trips. */
export const useOrder = () =>
  useSelector(
    (state) => ({ ...getOrderState(state), services: getBasket(state).services }),
    shallowEqual,
  );
