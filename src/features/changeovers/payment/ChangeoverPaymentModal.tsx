import { useIsFocused } from '@react-navigation/native';
import { PaymentValidation } from '@/config/payments';
import { PaymentModal, type PaymentModalMode } from '@/features/payment/PaymentModal';
import { getPaymentInfoSaveCardLoading } from '@/features/payment/saved/paymentInfoSlice';
import { useDispatch, useSelector } from '@/store/hooks';
import type { RootState } from '@/store/state';
import { resetChangeoversPaymentErrors } from '../changeoversSlice';
import { getChangeoverIsTimeoutError } from '../selectors';
import { getPaymentOutcome } from './usePaymentOutcome';

const getMode = (state: RootState): PaymentModalMode | undefined => {
  const { loading } = state.changeovers;
  if (loading.pay || loading.paymentValidation) {
    return 'loading';
  }
  if (loading.payment || loading.payWithVouchers || loading.refund) {
    return 'fulfilling';
  }
  if (getPaymentInfoSaveCardLoading(state)) {
    return 'savingCard';
  }
  // Any other end has a screen of its own, which is about to open.
  return getChangeoverIsTimeoutError(state) && !getPaymentOutcome(state) ? 'error' : undefined;
};

/** Covers the payment screen while money moves. */
export const ChangeoverPaymentModal = () => {
  const dispatch = useDispatch();
  const isInFront = useIsFocused();
  const mode = useSelector(getMode);
  return (
    <PaymentModal
      isVisible={isInFront && mode !== undefined}
      mode={mode ?? 'loading'}
      error={{ status: PaymentValidation.ERROR_TIMEOUT }}
      onDismiss={() => dispatch(resetChangeoversPaymentErrors())}
    />
  );
};
