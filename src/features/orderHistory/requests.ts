import { Timeouts } from '@/config/timeouts';
import { fields } from '@/model/build';
import { Order } from '@/model/order/Order';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';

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
  return {
    orders: fields.records(data.result).map((record) => new Order(record)),
    moreResultsAvailable: Boolean(data.pagination?.moreResultsAvailable),
  };
};

/** Reads one of the signed-in customer's orders. */
export const getOrderById = async (orderId?: string) => {
  if (!orderId) {
    return undefined;
  }
  const { data } = await apiGateway.get(`/orders/${toPathSegment(orderId)}`, {});
  return new Order(data.result);
};
