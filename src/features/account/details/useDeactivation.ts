import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { DeactivationAccountStatus } from '@/config/account';
import { APIErrorMessage } from '@/config/apiErrors';
import { fields } from '@/model/build';
import { confirmChange } from '@/services/gateway/confirmChange';
import type { DeactivationRequest } from '@/services/session/customerProfile';
import { getSession } from '@/services/session/sessionSlice';
import { updateCustomerInfo } from '@/services/session/updateSession';
import { useSession } from '@/services/session/useSession';
import { dispatch, store } from '@/store/handle';
import { postCancelDeactivation, postDeactivateAccount } from '../requests';

const getPendingRequestIds = (requests?: readonly DeactivationRequest[]) =>
  fields
    .records<DeactivationRequest>(requests)
    .flatMap(({ id, state }) => (state === DeactivationAccountStatus.PENDING ? Number(id) : []));

/** The last request that can be cancelled; 0 if there is none. */
export const getPendingRequestId = (requests?: readonly DeactivationRequest[]) =>
  getPendingRequestIds(requests).at(-1) ?? 0;

const readPendingRequests = async () => {
  await dispatch(updateCustomerInfo());
  return getPendingRequestIds(getSession(store.getState()).deactivationRequests);
};

const askForDeletion = (customerId: number) =>
  confirmChange(() => postDeactivateAccount(customerId), {
    read: readPendingRequests,
    isDone: (pending) => pending.length > 0,
    doubtsRefusal: true,
    key: ['deactivate', customerId],
  });

const cancelRequest = (customerId: number, requestId: number) =>
  confirmChange(() => postCancelDeactivation(customerId, requestId), {
    read: readPendingRequests,
    isDone: (pending) => !pending.includes(requestId),
    doubtsRefusal: true,
    key: ['cancelDeactivation', customerId, requestId],
  });

/** Asks for the deletion of the account, or takes that back. */
export const useDeactivation = () => {
  const { customerId, deactivationRequests } = useSession();
  const showFailure = useFailureAlert();
  const signInAgain = useSignInAgain();

  const change = async (send: (customerId: number) => Promise<unknown>) => {
    if (!customerId) {
      return;
    }
    try {
      await send(customerId);
      readPendingRequests().catch(() => {});
    } catch {
      if (!(await signInAgain())) {
        showFailure(APIErrorMessage.UNKNOWN);
      }
    }
  };

  /** Any request that is left would still delete the account, and a browser may have sent it twice. */
  const cancelAll = async (id: number) => {
    for (const requestId of getPendingRequestIds(deactivationRequests).reverse()) {
      await cancelRequest(id, requestId);
    }
  };

  return {
    pendingRequestId: getPendingRequestId(deactivationRequests),
    deleteAccount: () => change(askForDeletion),
    restoreAccount: () => change(cancelAll),
  };
};
