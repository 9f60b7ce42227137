import useSWR from 'swr';
import { isExchangeable } from '@/features/changeovers/isExchangeable';
import { getQorbs } from '@/features/tickets/requests';
import type { Order } from '@/model/order/Order';

const CHANGEOVER_TICKETS = 'changeoverTickets';

export const isChangeoverTicketsKey = (key: unknown) =>
  Array.isArray(key) && key[0] === CHANGEOVER_TICKETS;

/** Finds the barcode ticket of an order that can be exchanged for one between other stations. */
export const useOrderChangeoverDetails = (order: Order, enabled: boolean) => {
  const { id, customerId, canBeChangedOver } = order;
  const { data, error, isLoading, mutate } = useSWR(
    customerId && canBeChangedOver && enabled
      ? ([CHANGEOVER_TICKETS, customerId, id] as const)
      : null,
    ([, customer, orderIdFilter]) => getQorbs(customer, { orderIdFilter }),
  );
  return {
    qorbToChangeover: data?.find(isExchangeable),
    isLoading: isLoading && !error,
    isError: error,
    fetchOrders: () => mutate(),
  };
};
