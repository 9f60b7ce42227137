import { useEffect } from 'react';
import { useSelector } from '@/store/hooks';
import { paymentTimes } from './paymentTimes';
import { settlePayment } from './settlePayment';

/** Shows nothing, and goes on asking what became of a payment until it is known. */
export const UnsettledPayment = () => {
  const isLocked = useSelector(({ order }) => order.isLocked);
  useEffect(() => {
    if (!isLocked) {
      return;
    }
    const timer = setInterval(settlePayment, paymentTimes.settlement);
    return () => clearInterval(timer);
  }, [isLocked]);
  return null;
};
