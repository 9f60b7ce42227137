import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { DeactivationAccountStatus } from '@/config/account';
import { APIErrorMessage } from '@/config/apiErrors';
import type { DeactivationRequest } from '@/services/session/customerProfile';
import { getSession } from '@/services/session/sessionSlice';
import { updateCustomerInfo } from '@/services/session/updateSession';
import { useSession } from '@/services/session/useSession';
import { dispatch, store } from '@/store/handle';
import { postCancelDeactivation, postDeactivateAccount } from '../requests';

/** The request that can be cancelled; 0 if there is none. */
export const getPendingRequestId = (requests: readonly DeactivationRequest[] = []) =>
  requests.findLast(({ state }) => state === DeactivationAccountStatus.PENDING)?.id ?? 0;

const refresh = () => dispatch(updateCustomerInfo()).catch(() => {});

/** Asks for the deletion of the account, or takes that back. */
export const useDeactivation = () => {
  const { customerId, deactivationRequests } = useSession();
  const pendingRequestId = getPendingRequestId(deactivationRequests);
  const showFailure = useFailureAlert();

  const change = async (send: (customerId: number) => Promise<unknown>) => {
    if (!customerId) {
      return;
    }
    try {
      await send(customerId);
      refresh();
    } catch {
      // It may have been done although no answer came.
      await refresh();
      const { deactivationRequests: now } = getSession(store.getState());
      if (Boolean(getPendingRequestId(now)) === Boolean(pendingRequestId)) {
        showFailure(APIErrorMessage.UNKNOWN);
      }
    }
  };

  return {
    pendingRequestId,
    deleteAccount: () => change(postDeactivateAccount),
    restoreAccount: () => change((id) => postCancelDeactivation(id, pendingRequestId)),
  };
};
