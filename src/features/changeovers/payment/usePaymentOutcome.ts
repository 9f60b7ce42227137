import { type NavigationProp, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ChangeoverCommonError } from '@/config/changeovers';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { useDispatch, useSelector } from '@/store/hooks';
import type { RootState } from '@/store/state';
import type { ChangeoversParameters } from '../changeoverParameters';
import { resetChangeoversPaymentErrors, resetChangeoversPaymentState } from '../changeoversSlice';

type Outcome = 'changed' | 'unchanged' | 'unknown';

/** How the payment or refund has ended; undefined before that. */
export const getPaymentOutcome = ({ changeovers }: RootState): Outcome | undefined => {
  const { payment, isPaidWithVouchers, isRefunded, loading, error } = changeovers;
  if (payment?.success || isPaidWithVouchers || isRefunded) {
    return 'changed';
  }
  const steps = ['pay', 'payment', 'payWithVouchers', 'refund'] as const;
  const failed = steps.find((step) => !loading[step] && error[step]);
  if (failed) {
    return error[failed] === ChangeoverCommonError.TIMEOUT ? 'unknown' : 'unchanged';
  }
  return payment && 'unchanged';
};

/** Leads on as soon as it is known how the payment has ended. */
export const usePaymentOutcome = (isRefund: boolean) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const navigation = useNavigation<NavigationProp<ChangeoversParameters>>();
  const isInFront = useIsFocused();
  const outcome = useSelector(getPaymentOutcome);
  const checkError = useSelector(({ changeovers }) => changeovers.error.paymentValidation);
  const hasCheckFailed = checkError !== undefined && checkError !== ChangeoverCommonError.TIMEOUT;

  useEffect(() => {
    if (!outcome || !isInFront) {
      return;
    }
    if (outcome === 'changed') {
      navigation.navigate(Routes.CHANGEOVERS_SUCCESS);
    } else {
      navigation.navigate(Routes.CHANGEOVERS_ERROR_TICKET_HAS_NOT_BEEN_CHANGED, {
        isRefund,
        isUnknown: outcome === 'unknown',
      });
    }
    dispatch(resetChangeoversPaymentState());
  }, [outcome, isInFront, isRefund, navigation, dispatch]);

  useEffect(() => {
    if (hasCheckFailed) {
      showSystemAlert(formatMessage('api.error.title'), formatMessage('api.error.unknown'));
      dispatch(resetChangeoversPaymentErrors());
    }
  }, [hasCheckFailed, formatMessage, dispatch]);

  return outcome;
};
