import { getOrderDetails } from '@/features/order/openOrder';
import { isPaymentUnsettled } from '@/features/paymentAttempt/paymentAttempt';
import { releaseAbandonedVouchers } from '@/features/paymentAttempt/voucherHolds';
import { deletePreAuthVouchers } from './preAuthVouchers';

/** The order for which certainly nothing is held. An app that was closed may have left a hold. */
let releasedOrderId: string | null = null;

/** Call it before eVouchers are held for a part of the price. */
export const expectHeldVouchers = () => {
  releasedOrderId = null;
};

/**
 * Gives the customer back what is held for the open order, unless that may be part of a payment, and what
 * earlier purchases have left. No payment may start before the first has worked: what is still held could
 * be spent on top.
 */
export const releaseHeldVouchers = async () => {
  const { orderId, deviceToken, customerId } = getOrderDetails();
  if (orderId && customerId && orderId !== releasedOrderId && !isPaymentUnsettled()) {
    await deletePreAuthVouchers({ orderId, deviceToken });
    releasedOrderId = orderId;
  }
  await releaseAbandonedVouchers();
};
