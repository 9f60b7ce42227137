/*
 * Takes the customer from the payment back to the photo step in two cases: the railcard could not
 * be made, or the customer is signed out and no payment stands in the way. The first shows an
 * alert whose button goes back, the second goes back at once and asks for a new sign-in. Each
 * hangs on a boolean that triggers an effect when it turns true, and effect events give that
 * effect the latest state without running it again.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { hasSignInExpired, useSignInAgain } from '@/components/forms/useSignInAgain';
import { PaymentValidation } from '@/config/payments';
import { Routes } from '@/config/routes';
import { UnknownPaymentOutcome } from '@/features/paymentAttempt/UnknownPaymentOutcome';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { useSession } from '@/services/session/useSession';
import type { RailcardFormParameters } from '../railcardsParameters';
import type { useDrcPayment } from './useDrcPayment';

type Payment = Pick<ReturnType<typeof useDrcPayment>, 'state' | 'mode'>;

/** Leads back to the photos, with all that was entered, where the payment cannot go on. */
export const useWayBack = ({ state, mode }: Payment) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<NavigationProp<RailcardFormParameters>>();
  const { customerId } = useSession();
  const signInAgain = useSignInAgain();
  // `pop` returns to the photo screen already in the stack instead of opening a second one on top.
  const goBack = () => navigation.navigate(Routes.DRC_PHOTO, undefined, { pop: true });

  const tellFailure = useEffectEvent(async () => {
    if (await hasSignInExpired()) {
      return;
    }
    // An unknown outcome is no refusal, so it gets a text of its own; the button leads to the same
    // step.
    if (state.context.creationFailure instanceof UnknownPaymentOutcome) {
      const text = 'planScreen.results.paymentModal.error.timeout';
      showSystemAlert(formatMessage(`${text}.heading`), formatMessage('drc.payment.unknown'), [
        { text: formatMessage(`${text}.button`), onPress: goBack },
      ]);
      return;
    }
    showSystemAlert(
      formatMessage('drc.payment.errorModalTitle'),
      formatMessage('drc.payment.errorModalSubtitle'),
      [{ text: formatMessage('drc.payment.tryAgain'), onPress: goBack }],
    );
  });
  const hasFailed = state.matches({ drc: 'error' });
  useEffect(() => {
    if (hasFailed) {
      tellFailure();
    }
  }, [hasFailed]);

  // A payment that is under way ends first, and one that may have been charged is told about.
  const hasNotPaid =
    mode === 'error' && state.context.errorDetails?.status !== PaymentValidation.ERROR_TIMEOUT;
  // After a sign-out 'loading' and 'fulfilling' keep the screen. An undefined mode leaves at once,
  // and so does 'error' unless its status is ERROR_TIMEOUT.
  const isLeft = !customerId && (mode === undefined || hasNotPaid);
  const leave = useEffectEvent(() => {
    goBack();
    signInAgain();
  });
  useEffect(() => {
    if (isLeft) {
      leave();
    }
  }, [isLeft]);
};
