import type { PaymentType } from '@/config/payments';
import { ecommerceAnalytics } from '@/features/order/ecommerce/ecommerceAnalytics';
import { getOrderState } from '@/features/order/orderSlice';
import { Order } from '@/model/order/Order';
import { sendAddPaymentInfo } from '@/services/telemetry/useAnalytics';
import { store } from '@/store/handle';

/** The e-commerce event that tells how the customer is about to pay. */
export const reportPaymentInfo = (type: PaymentType) => {
  const { orderId, ...order } = getOrderState(store.getState());
  sendAddPaymentInfo(ecommerceAnalytics.addPaymentInfo(new Order({ ...order, id: orderId }), type));
};
