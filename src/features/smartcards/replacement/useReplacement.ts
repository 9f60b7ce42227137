import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { getPhotoRefusal } from '@/features/delivery/holder/checkPhoto';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { getCustomerId } from '@/services/session/sessionSlice';
import { useSession } from '@/services/session/useSession';
import { store } from '@/store/handle';
import { isCardOnItsWay } from '../CustomerSmartcard';
import {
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
      return;
    }
    setStep('sending');
    try {
      if (photo) {
        await postSmartcardPhotoChange(customerId, photo);
      }
      await postSmartcardReplace(customerId, reason);
      setStep('awaited');
    } catch (failure) {
      // The card may have been replaced although no answer came.
      const card = await fetchSmartcard();
      if (getCustomerId(store.getState()) !== customerId) {
        return;
      }
      setStep('form');
      if (!card || !isCardOnItsWay(card)) {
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
