import { useState } from 'react';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { getPhotoRefusal } from '@/services/files/checkPhoto';
import { confirmChange, isEarlierVersionMade } from '@/services/gateway/confirmChange';
import { getSession, setSmartcardRegistered } from '@/services/session/sessionSlice';
import { updateCustomerInfo } from '@/services/session/updateSession';
import { useSession } from '@/services/session/useSession';
import { useTask } from '@/services/tasks/useTask';
import { store } from '@/store/handle';
import { useDispatch } from '@/store/hooks';
import { postSmartcard } from '../requests';
import { createApplication } from './createApplication';
import type { SmartcardRequest } from './FormRequestSmartcard';

/** Sends the customer's application for a smartcard, once. */
export const useSmartcardApplication = (fetchSmartcard: () => unknown) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const signInAgain = useSignInAgain();
  const { customerId, title, firstNames, surname, smartcardRegistered } = useSession();
  const [isApplied, setIsApplied] = useState(false);

  const send = (id: number, request: SmartcardRequest) => {
    const name = [title, firstNames, surname].filter(Boolean).join(' ');
    const { addressValues, birthdate: dateOfBirth, profilePic: photo, isOver16 } = request;
    const holder = { isOver16, dateOfBirth, photo };
    const application = createApplication({ customerId: id, name }, addressValues, holder);
    return confirmChange(() => postSmartcard(application), {
      read: async () => {
        await dispatch(updateCustomerInfo());
        return getSession(store.getState());
      },
      isDone: (session) =>
        session.customerId === id && !smartcardRegistered && session.smartcardRegistered === true,
      doubtsRefusal: true,
      key: ['applyForSmartcard', id],
      contents: application,
    }).then(
      () => ({ isOrderedBefore: false }),
      (failure) => {
        if (!isEarlierVersionMade(failure)) {
          throw failure;
        }
        return { isOrderedBefore: true };
      },
    );
  };

  const { run: apply, isRunning: isSubmitting } = useTask(
    async (request: SmartcardRequest) => {
      if (!customerId) {
        throw new Error('Nobody is signed in.');
      }
      const outcome = await send(customerId, request);
      await dispatch(updateCustomerInfo()).catch(() => {});
      const session = getSession(store.getState());
      if (session.customerId === customerId && !session.smartcardRegistered) {
        dispatch(setSmartcardRegistered());
      }
      return outcome;
    },
    {
      onDone: ({ isOrderedBefore }) => {
        setIsApplied(true);
        if (isOrderedBefore) {
          showSystemAlert(
            formatMessage('ticketsScreen.getTheVexo.orderedBefore.title'),
            formatMessage('ticketsScreen.getTheVexo.orderedBefore'),
          );
        }
        return fetchSmartcard();
      },
      onFailed: async (failure) =>
        (await signInAgain()) ||
        showSystemAlert(
          formatMessage('api.error.title'),
          formatMessage(getPhotoRefusal(failure) ?? 'errorScreen.defaultMessage'),
        ),
    },
  );

  return {
    apply,
    isSubmitting,
    /** Whether the back end has taken an application from this screen. */
    isApplied,
  };
};
