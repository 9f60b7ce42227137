import { lockOrder, unlockOrder } from '@/features/order/orderSlice';
import { getOrder } from '@/features/order/requests';
import type { PurchaseRules } from '@/features/paymentAttempt/purchaseRules';
import type { Order } from '@/model/order/Order';
import { dispatch } from '@/store/handle';
import { CONFIRMATION_DELAY_MS, finishPayment } from './confirmation/finishPayment';
import { postPaymentFulfil, postPaymentValidate } from './machine/paymentRequests';
import { deletePreAuthVouchers } from './vouchers/preAuthVouchers';

/** How the payment for an order is settled. */
export const orderPurchase: PurchaseRules<Order> = {
  lock: () => dispatch(lockOrder()),
  unlock: () => dispatch(unlockOrder()),
  readPaid: async ({ id }, deviceToken) => {
    const order = await getOrder(id, deviceToken);
    if (!order.id) {
      throw new Error('The answer holds no order.');
    }
    return order.isPaid() ? order : undefined;
  },
  validate: ({ id, merchantRef }, deviceToken) =>
    postPaymentValidate({ orderId: id, merchantRef, deviceToken }),
  fulfil: ({ id, merchantRef }, deviceToken) =>
    postPaymentFulfil({ orderId: id, merchantRef, deviceToken }),
  releaseVouchers: ({ id, deviceToken }) => deletePreAuthVouchers({ orderId: id, deviceToken }),
  finish: (_attempt, order) => finishPayment(order, CONFIRMATION_DELAY_MS),
};
