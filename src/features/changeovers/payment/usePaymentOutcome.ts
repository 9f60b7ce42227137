import { type NavigationProp, StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { ChangeoverCommonError } from '@/config/changeovers';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { useDispatch, useSelector } from '@/store/hooks';
import type { RootState } from '@/store/state';
import type { ChangeoversParameters } from '../changeoverParameters';
import {
  resetChangeoversPaymentErrors,
  resetChangeoversPaymentState,
  resetChangeoversState,
} from '../changeoversSlice';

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

interface OpenPayment {
  readonly isRefund: boolean;
  /** Whether the store holds what this screen pays for. */
  readonly isOwn: boolean;
}

/**
 * Leads on as soon as it is known how the payment has ended. A customer who is busy in another tab finds a failure when
 * they come back.
 */
export const usePaymentOutcome = ({ isRefund, isOwn }: OpenPayment) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const navigation = useNavigation<NavigationProp<ChangeoversParameters>>();
  const signInAgain = useSignInAgain();
  const outcome = useSelector((state) => (isOwn ? getPaymentOutcome(state) : undefined));
  const checkError = useSelector(({ changeovers }) => changeovers.error.paymentValidation);
  const hasCheckFailed =
    isOwn && checkError !== undefined && checkError !== ChangeoverCommonError.TIMEOUT;

  const show = useEffectEvent(async (ended: Outcome) => {
    dispatch(resetChangeoversPaymentState());
    if (ended === 'changed') {
      if (navigation.isFocused()) {
        navigation.navigate(Routes.CHANGEOVERS_SUCCESS);
      } else {
        // `completeChangeover` has told it, and nothing is left to pay for.
        dispatch(resetChangeoversState());
      }
      return;
    }
    // Also if nobody knows the outcome: it can be found out once the customer is back.
    const isExpired = await signInAgain();
    if (!isExpired && navigation.getState().routes.at(-1)?.name === Routes.CHANGEOVERS_PAYMENT) {
      // Unlike `navigate`, this leaves the tab in front that the customer has chosen.
      const outcomeScreen = StackActions.push(
        Routes.CHANGEOVERS_ERROR_TICKET_HAS_NOT_BEEN_CHANGED,
        { isRefund, isUnknown: ended === 'unknown' },
      );
      navigation.dispatch(outcomeScreen);
    }
  });
  useEffect(() => {
    if (outcome) {
      show(outcome);
    }
  }, [outcome]);

  const tellFailedCheck = useEffectEvent(async () => {
    dispatch(resetChangeoversPaymentErrors());
    if (!(await signInAgain())) {
      showSystemAlert(formatMessage('api.error.title'), formatMessage('api.error.unknown'));
    }
  });
  useEffect(() => {
    if (hasCheckFailed) {
      tellFailedCheck();
    }
  }, [hasCheckFailed]);
};
