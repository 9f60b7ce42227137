import useSWR from 'swr';
import { getOrderById } from './requests';

export const getOrderKey = (orderId: string) => ['orderById', orderId] as const;

export const useOrderById = (orderId: string | undefined, shouldFetch: boolean) => {
  const { data, error, isLoading, mutate } = useSWR(
    orderId && shouldFetch ? getOrderKey(orderId) : null,
    ([, id]) => getOrderById(id),
  );
  return {
    orderById: data,
    /** Also after a failure, while the order is asked for again. */
    isLoading,
    isError: error,
    fetchOrders: () => mutate(),
  };
};
