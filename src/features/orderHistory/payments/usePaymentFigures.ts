import { OrderStates } from '@/config/orders';
import { ORDER_PAYMENT_KEY } from '@/config/payments';
import type { Order } from '@/model/order/Order';
import type { PaymentEntry, Payments } from '@/model/order/Payments';
import { useGetRefundCalculations, useRefundDetails } from './useRefundFigures';

const add = (payments: Payments, field: 'originalAmount' | 'amountRefunded') =>
  Object.values(ORDER_PAYMENT_KEY)
    .flatMap((method): readonly PaymentEntry[] => payments[method] ?? [])
    .reduce((total, payment) => total + (payment[field] ?? 0), 0);

/** The sums below an order, in pence. What could not be read is undefined. */
export const usePaymentFigures = (order: Order) => {
  const isRefunded = order.state === OrderStates.REFUNDED;
  const { refundDetails, refundDetailsLoading } = useRefundDetails(order.id, isRefunded);
  const { refundCalculations, refundCalculationsIsLoading } = useGetRefundCalculations(
    order.id,
    isRefunded,
  );
  const payments = isRefunded ? refundDetails?.payments : order.payments;
  const refunds = isRefunded ? payments : undefined;
  return {
    isRefunded,
    isLoading: refundDetailsLoading || refundCalculationsIsLoading,
    payments,
    total: refunds ? add(refunds, 'originalAmount') : order.totalPrice,
    adminFee: refundCalculations && (refundCalculations.adminFee ?? 0),
    amountRefunded: refunds && add(refunds, 'amountRefunded'),
  };
};
