import { useEffect } from 'react';
import { onReturnToForeground } from '@/platform/appState';
import { useSession } from '@/services/session/useSession';
import { useSelector } from '@/store/hooks';
import { tellLostPayments } from './lostPayments';
import { paymentTimes } from './paymentTimes';
import { settlePayments } from './settlePayment';
import { useIsAnythingUnsettled } from './useIsAnythingUnsettled';
import { releaseAbandonedVouchers } from './voucherHolds';

const catchUp = async () => {
  tellLostPayments();
  await settlePayments();
  await releaseAbandonedVouchers();
};

/**
 * Shows nothing, and goes on asking what became of payments until it is known: at the start, when the
 * customer comes back to the app or signs in, and from time to time.
 */
export const UnsettledPayment = () => {
  const { customerId } = useSession();
  const orderId = useSelector(({ order }) => order.orderId);
  const isUnsettled = useIsAnythingUnsettled();

  // biome-ignore lint/correctness/useExhaustiveDependencies: another customer has other payments, and an order that was given up may have left eVouchers behind.
  useEffect(() => {
    catchUp();
  }, [customerId, orderId]);

  useEffect(() => onReturnToForeground(catchUp), []);

  useEffect(() => {
    if (!isUnsettled) {
      return;
    }
    const timer = setInterval(settlePayments, paymentTimes.settlement);
    return () => clearInterval(timer);
  }, [isUnsettled]);
  return null;
};
