import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useSWRConfig } from 'swr';
import { getSignIn } from '@/services/session/authTokens';
import { useDispatch } from '@/store/hooks';
import { updateOrder } from './orderHistorySlice';
import { getOrderById } from './requests';
import { getOrderKey } from './useOrderById';
import { isChangeoverTicketsKey } from './useOrderChangeoverDetails';

/**
 * For flows and web pages in which an order may be changed or refunded: reads it again when the customer leaves them,
 * so that the app no longer shows the old ticket.
 */
export const useOrderAfterVisit = (orderId?: string) => {
  const dispatch = useDispatch();
  const { mutate } = useSWRConfig();

  useFocusEffect(
    useCallback(() => {
      const readAgain = async () => {
        const signIn = getSignIn();
        const order = await getOrderById(orderId);
        if (order?.id && signIn === getSignIn()) {
          dispatch(updateOrder({ order }));
          await mutate(getOrderKey(order.id), order, { revalidate: false });
        }
      };
      return () => {
        mutate(isChangeoverTicketsKey, undefined);
        // What is shown stays if this fails; the history can be pulled to read it once more.
        readAgain().catch(() => {});
      };
    }, [orderId, dispatch, mutate]),
  );
};
