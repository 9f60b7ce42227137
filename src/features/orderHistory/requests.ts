import { Timeouts } from '@/config/timeouts';
import { Order } from '@/model/order/Order';
import { apiGateway } from '@/services/gateway/apiGateway';

/** Pages are counted from 1. */
export const getOrders = async (
  customerId: string | number | null | undefined,
  page: number,
  limit: number,
  refundable: boolean,
) => {
  if (!customerId) {
    return { orders: [], moreResultsAvailable: false };
  }
  const { data } = await apiGateway.get(`/customers/${encodeURIComponent(customerId)}/orders`, {
    params: { page, limit, refundable },
    timeout: Timeouts.EXTENDED_REQUEST_TIMEOUT,
  });
  const records: readonly object[] = data.result ?? [];
  return {
    orders: records.map((record) => new Order(record)),
    moreResultsAvailable: Boolean(data.pagination?.moreResultsAvailable),
  };
};
