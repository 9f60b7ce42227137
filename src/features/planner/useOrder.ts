import { getBasket } from '@/features/order/basketSlice';
import { getOrderState } from '@/features/order/orderSlice';
import { shallowEqual, useSelector } from '@/store/hooks';

/** The open order, without an `orderId` when there is none, and what was chosen for each of its trips. */
export const useOrder = () =>
  useSelector(
    (state) => ({ ...getOrderState(state), services: getBasket(state).services }),
    shallowEqual,
  );
