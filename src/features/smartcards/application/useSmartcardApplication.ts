import { useRef, useState } from 'react';
import { getPhotoRefusal } from '@/features/delivery/holder/checkPhoto';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { getSession, setSmartcardRegistered } from '@/services/session/sessionSlice';
import { updateCustomerInfo } from '@/services/session/updateSession';
import { useSession } from '@/services/session/useSession';
import { store } from '@/store/handle';
import { useDispatch } from '@/store/hooks';
import { postSmartcard } from '../requests';
import { createApplication } from './createApplication';
import type { SmartcardRequest } from './FormRequestSmartcard';

/** Sends the customer's application for a smartcard, once. */
export const useSmartcardApplication = (fetchSmartcard: () => unknown) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { customerId, title, firstNames, surname, smartcardRegistered } = useSession();
  const [isSubmitting, setIsSubmitting] = useState(false);
  const [isApplied, setIsApplied] = useState(false);
  const isStarted = useRef(false);

  const send = async (id: number, request: SmartcardRequest) => {
    const name = [title, firstNames, surname].filter(Boolean).join(' ');
    const { addressValues, birthdate: dateOfBirth, profilePic: photo, isOver16 } = request;
    const holder = { isOver16, dateOfBirth, photo };
    const application = createApplication({ customerId: id, name }, addressValues, holder);
    const failure = await postSmartcard(application).then(
      () => undefined,
      (refusal: unknown) => ({ refusal }),
    );
    await dispatch(updateCustomerInfo()).catch(() => {});
    const session = getSession(store.getState());
    if (session.customerId !== id) {
      return;
    }
    // An application whose answer was lost shows in the customer's profile.
    const isAccepted = !failure || (!smartcardRegistered && session.smartcardRegistered);
    if (!isAccepted) {
      showSystemAlert(
        formatMessage('api.error.title'),
        formatMessage(getPhotoRefusal(failure.refusal) ?? 'errorScreen.defaultMessage'),
      );
      return;
    }
    if (!session.smartcardRegistered) {
      dispatch(setSmartcardRegistered());
    }
    setIsApplied(true);
    await fetchSmartcard();
  };

  return {
    isSubmitting,
    /** Whether the back end has taken an application from this screen. */
    isApplied,
    apply: async (request: SmartcardRequest) => {
      if (!customerId || isStarted.current) {
        return;
      }
      isStarted.current = true;
      setIsSubmitting(true);
      try {
        await send(customerId, request);
      } finally {
        isStarted.current = false;
        setIsSubmitting(false);
      }
    },
  };
};
