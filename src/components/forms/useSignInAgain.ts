import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import type { GatewayError } from '@/services/gateway/gatewayError';
import { navigate } from '@/services/navigation';
import { whenSessionSettled } from '@/services/session/changes';
import { getCustomerId, getOwnerId } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';

const isUnauthorised = (failure: unknown) => {
  const { response, hasRefreshFailed } = failure as Partial<GatewayError>;
  return response?.status === 401 || hasRefreshFailed === true;
};

/**
 * Whether the customer's sign-in has expired. Where guests may go on, too, pass the `failure`: then only one that
 * is due to the sign-in counts.
 */
export const hasSignInExpired = async (failure?: unknown) => {
  if (failure && !isUnauthorised(failure)) {
    return false;
  }
  // Another request may have found it out, so that the sign-out is still under way.
  await whenSessionSettled();
  const state = store.getState();
  return getCustomerId(state) === null && getOwnerId(state) !== null;
};

/**
 * Returns a function for the last step of a form: if it failed because the customer's sign-in has expired, it
 * says that nothing is lost, and leads to the sign-in, which comes back to the form. Resolves with whether
 * that was the reason. A form that guests may send, too, gives it the `failure`.
 */
export const useSignInAgain = () => {
  const formatMessage = useFormatMessage();
  return async (failure?: unknown) => {
    const isReason = await hasSignInExpired(failure);
    if (isReason) {
      showSystemAlert(
        formatMessage('forms.signInAgain.title'),
        formatMessage('forms.signInAgain.text'),
        [
          {
            text: formatMessage('forms.signInAgain.button'),
            onPress: () => navigate(Routes.AUTH_NAVIGATION, { screen: Routes.LOGIN }),
          },
        ],
      );
    }
    return isReason;
  };
};
