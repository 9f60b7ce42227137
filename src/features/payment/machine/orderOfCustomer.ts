import { putOrderForCustomer } from '@/features/delivery/requests';
import { getOrderDetails } from '@/features/order/openOrder';
import { inTurn, receiveOrder } from '@/features/order/receiveOrder';
import { getOrder } from '@/features/order/requests';

interface OrderKey {
  readonly orderId: string;
  readonly deviceToken: string;
}

const getForCustomer = async ({ orderId, deviceToken }: OrderKey) => {
  const order = await getOrder(orderId, deviceToken);
  const { customerId, email } = getOrderDetails();
  const isGuests = order.id && !order.customerId && !order.isPaid();
  return customerId && isGuests ? putOrderForCustomer(order, { customerId, email }) : order;
};

/** An order that stays a guest's would never show up among the customer's tickets. */
export const readForCustomer = (key: OrderKey) =>
  inTurn(() => receiveOrder(() => getForCustomer(key), { orderId: key.orderId }));

/** Gives the open order to a guest who has signed in since: reward codes are for a customer's orders. */
export const giveOrderToCustomer = async () => {
  const { orderId, deviceToken, customerId } = getOrderDetails();
  if (orderId && deviceToken && customerId) {
    await readForCustomer({ orderId, deviceToken });
  }
};
