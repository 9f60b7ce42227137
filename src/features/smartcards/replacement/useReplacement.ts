import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { getPhotoRefusal } from '@/services/files/checkPhoto';
import { confirmChange } from '@/services/gateway/confirmChange';
import { getCustomerId } from '@/services/session/sessionSlice';
import { useSession } from '@/services/session/useSession';
import { store } from '@/store/handle';
import { isCardOnItsWay } from '../CustomerSmartcard';
import {
  getSmartcard,
  postSmartcardPhotoChange,
  postSmartcardReplace,
  type ReplacementReason,
} from '../requests';
import { useSmartcard } from '../useSmartcard';

const POLL_MS = 2000;
/** After so many looks the customer is told that the request was taken, although no card shows it yet. */
const MOST_POLLS = 30;

interface Replacement {
  readonly reason: ReplacementReason;
  /** Of a child's card: the new one, as a Base64 text. */
  readonly photo?: string;
}

/** Asks for a new smartcard, and waits until the back end shows that one is made. */
export const useReplacement = () => {
  const formatMessage = useFormatMessage();
  const isFocused = useIsFocused();
  const signInAgain = useSignInAgain();
  const { customerId } = useSession();
  const { smartcard, loading, fetchSmartcard } = useSmartcard();
  const [step, setStep] = useState<'form' | 'sending' | 'awaited' | 'taken'>('form');
  const isReported = smartcard !== undefined && isCardOnItsWay(smartcard);
  if (isReported && (step === 'awaited' || step === 'taken')) {
    setStep('form');
  }

  const look = useEffectEvent(() => fetchSmartcard());
  useEffect(() => {
    if (step !== 'awaited' || !isFocused) {
      return;
    }
    let polls = 0;
    const timer = setInterval(() => {
      polls += 1;
      if (polls > MOST_POLLS) {
        setStep('taken');
      } else {
        look();
      }
    }, POLL_MS);
    return () => clearInterval(timer);
  }, [step, isFocused]);

  const replace = async ({ reason, photo }: Replacement) => {
    if (!customerId) {
      await signInAgain();
      return;
    }
    setStep('sending');
    try {
      if (photo) {
        await postSmartcardPhotoChange(customerId, photo);
      }
      await confirmChange(() => postSmartcardReplace(customerId, reason), {
        read: () => getSmartcard(customerId),
        isDone: isCardOnItsWay,
        doubtsRefusal: true,
        key: ['replaceSmartcard', customerId],
      });
      setStep('awaited');
    } catch (failure) {
      if (await signInAgain()) {
        setStep('form');
      } else if (getCustomerId(store.getState()) === customerId) {
        setStep('form');
        showSystemAlert(
          formatMessage('api.error.title'),
          formatMessage(getPhotoRefusal(failure) ?? 'errorScreen.defaultMessage'),
        );
      }
    }
  };

  return {
    smartcard,
    replace,
    isLoading: loading || step === 'sending' || step === 'awaited',
    isInProgress: isReported || step === 'taken',
  };
};
