import { useEffect } from 'react';
import { useIsAnythingUnsettled } from '@/features/paymentAttempt/useIsAnythingUnsettled';
import { loadLaterCode, useLaterCode } from '../useLaterCode';

/** Goes on with a payment while something covers all screens, such as a forced update. */
export const CoveredPayment = () => {
  const isPaying = useIsAnythingUnsettled();
  const UnsettledPayment = useLaterCode()?.UnsettledPayment;
  useEffect(() => {
    if (isPaying) {
      loadLaterCode().catch(() => {});
    }
  }, [isPaying]);
  return UnsettledPayment ? <UnsettledPayment /> : null;
};
