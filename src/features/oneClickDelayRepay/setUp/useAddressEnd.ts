import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { APIErrorMessage } from '@/config/apiErrors';
import type { CustomerAddress } from '@/services/session/customerProfile';
import { getOwnerId } from '@/services/session/sessionSlice';
import { useSession } from '@/services/session/useSession';
import { useTask } from '@/services/tasks/useTask';
import { store } from '@/store/handle';
import type { OCDRSetupForm } from '../oneClickParameters';
import { openOneClickHome } from '../openOneClickHome';
import { addAddress, selectAddress, setupOCDR } from './setupOCDR';
import { useReadAgain } from './useReadAgain';
import { useStoredSetting } from './useStoredSetting';

interface AddressStep {
  readonly isEdit?: boolean;
  readonly ocdrSetupForm?: OCDRSetupForm;
}

/** The address is the last answer: it ends the sign-up, or is stored by itself. */
export const useAddressEnd = ({ isEdit = false, ocdrSetupForm }: AddressStep) => {
  const showFailure = useFailureAlert();
  const signInAgain = useSignInAgain();
  const readAgain = useReadAgain();
  const { customerId } = useSession();
  const getOwner = () => getOwnerId(store.getState());

  const storeAll = async (address: CustomerAddress) => {
    const owner = getOwner();
    try {
      // The sign-in may have expired, and been renewed, since the form began.
      await setupOCDR({
        ...ocdrSetupForm,
        customerId: ocdrSetupForm?.customerId ?? customerId,
        address,
      });
      return true;
    } catch {
      // Whoever has left the form meanwhile may have seen "You are opted in" behind it.
      if (getOwner() === owner && !(await signInAgain())) {
        showFailure(APIErrorMessage.OCDR_SETUP);
      }
      return false;
    } finally {
      readAgain();
    }
  };
  const signUp = useTask(storeAll, {
    isStep: true,
    onDone: (isSignedUp) => isSignedUp && openOneClickHome(),
  });
  const change = useStoredSetting((address: CustomerAddress, customerId) =>
    (address.id ? selectAddress : addAddress)(address, customerId),
  );
  return isEdit ? change : signUp;
};
