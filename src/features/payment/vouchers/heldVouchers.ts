import { getOrderDetails } from '@/features/order/openOrder';
import { isPaymentUnsettled } from '@/features/paymentAttempt/storedAttempts';
import { areVouchersHeld, releaseAbandonedVouchers } from '@/features/paymentAttempt/voucherHolds';
import { releaseUnspentVouchers } from './preAuthVouchers';

/** The order whose eVouchers are all released. None at the start: an app that was closed may have left a hold. */
let releasedOrderId: string | null = null;

/** Call it before eVouchers are held for a part of the price. */
export const expectHeldVouchers = () => {
  releasedOrderId = null;
};

/**
 * Gives the customer back what is held for the open order, unless that may be part of a payment, and what
 * earlier purchases have left. If a hold for the order is known, no payment may start before it is released:
 * it could be spent on top. Otherwise a failure of the eVouchers stops nobody.
 */
export const releaseHeldVouchers = async () => {
  const { orderId, deviceToken, customerId } = getOrderDetails();
  if (orderId && orderId !== releasedOrderId && !isPaymentUnsettled()) {
    const isHeld = await areVouchersHeld({ kind: 'order', id: orderId }).catch(() => false);
    // A customer whose sign-in has expired may have left a hold, too.
    if (isHeld || customerId) {
      await releaseUnspentVouchers({ orderId, deviceToken }).catch((failure) => {
        if (isHeld) {
          throw failure;
        }
      });
      releasedOrderId = orderId;
    }
  }
  await releaseAbandonedVouchers();
};
