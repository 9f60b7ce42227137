import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { store } from '@/store/handle';
import { useDispatch, useSelector } from '@/store/hooks';
import { RefundCalculationDetails } from '../money/RefundCalculationDetails';
import { getChangeoversIsBusy, getChangeoversRefundCalculations } from '../selectors';
import { refund } from './oneStepOperations';

/** Where the money goes back to, before the customer agrees. */
export const TakeRefund = ({ changeoverId }: { changeoverId: number }) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const refundCalculations = useSelector(getChangeoversRefundCalculations);
  const confirm = () => {
    if (!getChangeoversIsBusy(store.getState())) {
      dispatch(refund({ changeoverId }));
    }
  };
  return (
    <>
      {refundCalculations.length > 0 && (
        <RefundCalculationDetails refundCalculations={refundCalculations} />
      )}
      <PrimaryButton onPress={confirm}>
        {formatMessage('changeover.options.payment.confirmRefund')}
      </PrimaryButton>
    </>
  );
};
