import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import type { VandroError } from '@/services/gateway/VandroError';
import { updateCustomerInfo } from '@/services/session/updateSession';
import { useSession } from '@/services/session/useSession';
import { useTask } from '@/services/tasks/useTask';
import { dispatch } from '@/store/handle';
import { closeOneClickForm } from '../openOneClickHome';
import { useReadAgain } from './useReadAgain';

/** Stores one setting and returns to the home page, which shows what the back end holds now. */
export const useStoredSetting = <Setting>(
  store: (setting: Setting, customerId?: number | null) => Promise<void>,
) => {
  const { customerId } = useSession();
  const showFailure = useFailureAlert();
  const signInAgain = useSignInAgain();
  const readAgain = useReadAgain();
  const leave = () => {
    dispatch(updateCustomerInfo()).catch(() => {});
    closeOneClickForm();
  };
  return useTask((setting: Setting) => store(setting, customerId).finally(readAgain), {
    isStep: true,
    onDone: leave,
    onFailed: async (failure) => {
      if (await signInAgain()) {
        return;
      }
      showFailure((failure as VandroError).message);
      leave();
    },
  });
};
