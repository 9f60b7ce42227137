import { getOwnerId } from '@/services/session/sessionSlice';
import { shallowEqual, useSelector } from '@/store/hooks';
import type { RootState } from '@/store/state';
import { type BasketServices, getBasket } from './basketSlice';
import { emptyOrderState, getOrderState } from './orderSlice';

const noServices: BasketServices = {};
const nothing = { ...emptyOrderState, services: noServices };

/** The order of a customer who has gone stays until its payment is settled. */
const isOfFormerCustomer = ({ session }: RootState) => {
  const { orderOwnerId = null } = session;
  return orderOwnerId !== null && orderOwnerId !== getOwnerId({ session });
};

/**
 * The open order and the services chosen for its trips, as far as they are for the eyes of whoever uses the
 * app now. Without an open order there is no `orderId`.
 */
export const useOrder = () =>
  useSelector(
    (state) =>
      isOfFormerCustomer(state)
        ? nothing
        : { ...getOrderState(state), services: getBasket(state).services },
    shallowEqual,
  );
