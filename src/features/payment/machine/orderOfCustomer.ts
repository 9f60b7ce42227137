import { putOrderForCustomer } from '@/features/delivery/requests';
import { getOrderDetails, getReadingMoment, takeOverOrder } from '@/features/order/openOrder';
import { getOrder } from '@/features/order/requests';
import { createQueue } from '@/services/tasks/createQueue';

interface OrderKey {
  readonly orderId: string;
  readonly deviceToken: string;
}

/** An order must not change any more once its payment goes on. */
const inTurn = createQueue();

/** An order that stays a guest's would never show up among the customer's tickets. */
export const readForCustomer = ({ orderId, deviceToken }: OrderKey) =>
  inTurn(async () => {
    const order = await getOrder(orderId, deviceToken);
    const { customerId, email } = getOrderDetails();
    const isGuests = order.id && !order.customerId && !order.isPaid();
    return customerId && isGuests ? putOrderForCustomer(order, { customerId, email }) : order;
  });

/** Gives the open order to a guest who has signed in since: reward codes are for a customer's orders. */
export const giveOrderToCustomer = async () => {
  const { orderId, deviceToken, customerId } = getOrderDetails();
  if (!orderId || !deviceToken || !customerId) {
    return;
  }
  const askedAt = getReadingMoment();
  const order = await readForCustomer({ orderId, deviceToken });
  const isOpen = order.id && !order.isPaid() && getOrderDetails().orderId === orderId;
  if (isOpen && getOrderDetails().customerId === customerId) {
    takeOverOrder(order, askedAt);
  }
};
