import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { APIErrorMessage } from '@/config/apiErrors';
import type { CustomerAddress } from '@/services/session/customerProfile';
import { useTask } from '@/services/tasks/useTask';
import type { OCDRSetupForm } from '../oneClickParameters';
import { openOneClickHome } from '../openOneClickHome';
import { addAddress, selectAddress, setupOCDR } from './setupOCDR';
import { useStoredSetting } from './useStoredSetting';

interface AddressStep {
  readonly isEdit?: boolean;
  readonly ocdrSetupForm?: OCDRSetupForm;
}

/** The address is the last answer: it ends the sign-up, or is stored by itself. */
export const useAddressEnd = ({ isEdit = false, ocdrSetupForm }: AddressStep) => {
  const showFailure = useFailureAlert();
  const signUp = useTask((address: CustomerAddress) => setupOCDR({ ...ocdrSetupForm, address }), {
    isStep: true,
    onDone: openOneClickHome,
    onFailed: () => showFailure(APIErrorMessage.OCDR_SETUP),
  });
  const change = useStoredSetting((address: CustomerAddress, customerId) =>
    (address.id ? selectAddress : addAddress)(address, customerId),
  );
  return isEdit ? change : signUp;
};
