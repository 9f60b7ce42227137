import useSWR from 'swr';
import { getOrders } from './requests';

/** Loads one page of past orders, or none for a guest. */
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
