import useSWR from 'swr';
import { getOrders } from './requests';

/** One page of the customer's past orders; a guest has none to read. */
export const useOrders = (
  customerId: string | number | null | undefined,
  page: number,
  limit: number,
  refundable: boolean,
) => {
  const { data, error, isLoading, mutate } = useSWR(
    customerId ? (['orders', customerId, page, limit, refundable] as const) : null,
    ([, ...wanted]) => getOrders(...wanted),
  );
  return {
    orders: data?.orders,
    isLoading: isLoading && !error,
    isError: error,
    fetchOrders: mutate,
  };
};
