import { useSWRConfig } from 'swr';
import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { APIErrorMessage } from '@/config/apiErrors';
import { getCustomerId } from '@/services/session/sessionSlice';
import { useSession } from '@/services/session/useSession';
import { createQueue } from '@/services/tasks/createQueue';
import { store } from '@/store/handle';

/** Each change begins when the one before has ended, because some send a whole record. */
const inTurn = createQueue();

/**
 * Returns a function that makes a change of the customer's preferences, tells if that fails, and resolves
 * when everybody who shows them has read again what is stored.
 */
export const useStoredChange = () => {
  const { customerId } = useSession();
  const { mutate } = useSWRConfig();
  const showFailure = useFailureAlert();
  const isSignedIn = () => customerId !== null && getCustomerId(store.getState()) === customerId;

  return async (
    send: (customerId: number) => Promise<unknown>,
    readAgain?: () => Promise<unknown>,
  ) => {
    try {
      await inTurn(async () => isSignedIn() && send(customerId as number));
    } catch {
      if (isSignedIn()) {
        showFailure(APIErrorMessage.UNKNOWN);
      }
    }
    await Promise.all([mutate(['getProfile', customerId]), readAgain?.()]);
  };
};
