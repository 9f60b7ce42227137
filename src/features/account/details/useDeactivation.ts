import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { DeactivationAccountStatus } from '@/config/account';
import { APIErrorMessage } from '@/config/apiErrors';
import { confirmChange } from '@/services/gateway/confirmChange';
import type { DeactivationRequest } from '@/services/session/customerProfile';
import { getSession } from '@/services/session/sessionSlice';
import { updateCustomerInfo } from '@/services/session/updateSession';
import { useSession } from '@/services/session/useSession';
import { dispatch, store } from '@/store/handle';
import { postCancelDeactivation, postDeactivateAccount } from '../requests';

/** The request that can be cancelled; 0 if there is none. */
export const getPendingRequestId = (requests: readonly DeactivationRequest[] = []) =>
  requests.findLast(({ state }) => state === DeactivationAccountStatus.PENDING)?.id ?? 0;

const readPendingRequest = async () => {
  await dispatch(updateCustomerInfo());
  return getPendingRequestId(getSession(store.getState()).deactivationRequests);
};

/** Asks for the deletion of the account, or takes that back. */
export const useDeactivation = () => {
  const { customerId, deactivationRequests } = useSession();
  const pendingRequestId = getPendingRequestId(deactivationRequests);
  const showFailure = useFailureAlert();

  const change = async (isWanted: boolean, send: (customerId: number) => Promise<unknown>) => {
    if (!customerId) {
      return;
    }
    try {
      await confirmChange(() => send(customerId), {
        read: readPendingRequest,
        isDone: (requestId) => requestId > 0 === isWanted,
        doubtsRefusal: true,
        key: ['deactivate', customerId, isWanted],
      });
      readPendingRequest().catch(() => {});
    } catch {
      showFailure(APIErrorMessage.UNKNOWN);
    }
  };

  return {
    pendingRequestId,
    deleteAccount: () => change(true, postDeactivateAccount),
    restoreAccount: () => change(false, (id) => postCancelDeactivation(id, pendingRequestId)),
  };
};
