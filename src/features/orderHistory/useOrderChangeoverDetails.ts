import useSWR from 'swr';
import { getQorbs } from '@/features/tickets/requests';
import type { Order } from '@/model/order/Order';

/** Finds the barcode ticket of an order that can be exchanged for one between other stations. */
export const useOrderChangeoverDetails = (order: Order, enabled: boolean) => {
  const { id, customerId, canBeChangedOver } = order;
  const { data, error, isLoading, mutate } = useSWR(
    customerId && canBeChangedOver && enabled
      ? (['changeoverTickets', customerId, id] as const)
      : null,
    ([, customer, orderIdFilter]) => getQorbs(customer, { orderIdFilter }),
  );
  return {
    qorbToChangeover: data?.[0],
    isLoading: isLoading && !error,
    isError: error,
    fetchOrders: () => mutate(),
  };
};
