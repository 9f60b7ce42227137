import { useEffect, useRef } from 'react';
import { ChangeoverCommonError } from '@/config/changeovers';
import { PaymentValidation } from '@/config/payments';
import { getChangeoverIdFromMerchantRef } from '@/features/paymentAttempt/merchantReferences';
import { leavePaymentAttempt } from '@/features/paymentAttempt/paymentAttempt';
import { paymentTimes } from '@/features/paymentAttempt/paymentTimes';
import { useDispatch } from '@/store/hooks';
import { setPayLoadingAndError } from '../changeoversSlice';
import { fulfilPay360Payment } from './cardOperations';
import { postChangeoverPay360Validate } from './cardRequests';
import { getChangeoverPurchase } from './changeoverPurchase';

/** Asks the back end for the charge from time to time, as the card provider's verdict may get lost. */
export const useChargeWatch = (merchantRef: string) => {
  const dispatch = useDispatch();
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);

  /** Returns whether it was running. */
  const stop = () => {
    const wasRunning = timer.current !== undefined;
    clearInterval(timer.current);
    timer.current = undefined;
    return wasRunning;
  };

  const start = () => {
    const end = Date.now() + paymentTimes.cardVerdict;
    const changeoverId = getChangeoverIdFromMerchantRef(merchantRef) ?? '';
    stop();
    timer.current = setInterval(async () => {
      const validation = await postChangeoverPay360Validate({ merchantRef, changeoverId });
      if (validation === PaymentValidation.PAYMENT_EXISTS && stop()) {
        dispatch(fulfilPay360Payment({ merchantRef }));
      } else if (Date.now() > end && stop()) {
        leavePaymentAttempt(getChangeoverPurchase(changeoverId));
        const error = ChangeoverCommonError.TIMEOUT;
        dispatch(setPayLoadingAndError({ loading: false, error }));
      }
    }, paymentTimes.chargeLook);
  };

  useEffect(() => () => clearInterval(timer.current), []);

  return { start, stop };
};
