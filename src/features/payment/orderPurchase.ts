import { getBasket } from '@/features/order/basketSlice';
import { forgetOrder, getOrderDetails } from '@/features/order/openOrder';
import { lockOrder, unlockOrder } from '@/features/order/orderSlice';
import { getOrder } from '@/features/order/requests';
import type { PurchaseRules } from '@/features/paymentAttempt/purchaseRules';
import { hasPassed } from '@/model/order/backEndTime';
import type { Order } from '@/model/order/Order';
import { dispatch, store } from '@/store/handle';
import { CONFIRMATION_DELAY_MS, finishPayment } from './confirmation/finishPayment';
import { postPaymentFulfil, postPaymentValidate } from './machine/paymentRequests';
import { releaseUnspentVouchers } from './vouchers/preAuthVouchers';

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
  validate: ({ id, merchantRef, deviceToken = '' }) =>
    postPaymentValidate({ orderId: id, merchantRef, deviceToken }),
  fulfil: ({ id, merchantRef, deviceToken = '' }) =>
    postPaymentFulfil({ orderId: id, merchantRef, deviceToken }),
  releaseVouchers: ({ id, deviceToken }) => releaseUnspentVouchers({ orderId: id, deviceToken }),
  hasExpired: ({ id }) => {
    const { orderId, expiry } = getBasket(store.getState());
    return orderId !== id || !expiry || hasPassed(expiry);
  },
  forget: ({ id }) => {
    if (getOrderDetails().orderId === id) {
      forgetOrder();
    }
  },
  finish: (_attempt, order) => finishPayment(order, CONFIRMATION_DELAY_MS),
};
