import { Order } from '@/model/order/Order';
import { apiGateway } from '@/services/gateway/apiGateway';

/** Without an id there is nothing to ask for: the answer is the empty order. */
export const getOrder = async (orderId?: string | null, deviceToken?: string | null) => {
  if (!orderId) {
    return new Order();
  }
  const { data } = await apiGateway.get(`/orders/${encodeURIComponent(orderId)}`, {
    headers: { 'x-customer-device': deviceToken },
  });
  return new Order(data.result);
};
