import type { NavigationProp } from '@react-navigation/native';
import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { Routes } from '@/config/routes';
import type { VandroError } from '@/services/gateway/VandroError';
import type { AuthParameters } from '../authParameters';
import { useResetPassword } from './useResetPassword';

/** Asks for the e-mail about a new password, and tells the customer how that went. */
export const useResetRequest = (navigation: NavigationProp<AuthParameters>) => {
  const { resetPassword, loading } = useResetPassword();
  const showFailure = useFailureAlert();

  const requestReset = async (email: string) => {
    try {
      await resetPassword(email);
      if (navigation.isFocused()) {
        navigation.navigate(Routes.FORGOT_PASSWORD_SUCCESSFUL);
      }
    } catch (failure) {
      showFailure((failure as VandroError).message);
    }
  };

  return { requestReset, loading };
};
