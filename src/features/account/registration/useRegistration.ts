import { useNoWayBack } from '@/components/forms/useNoWayBack';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { Routes } from '@/config/routes';
import { useFailureText } from '@/i18n/useFailureText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import type { VandroError } from '@/services/gateway/VandroError';
import { navigationReference } from '@/services/navigation';
import { getIsAuthenticated, getOwnerId } from '@/services/session/sessionSlice';
import { useIsOpen } from '@/services/tasks/useIsOpen';
import { useTask } from '@/services/tasks/useTask';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { store } from '@/store/handle';
import { useSelector } from '@/store/hooks';
import type { RedirectData } from '../authParameters';
import { leaveSignIn, returnSignedIn } from '../leaveSignIn';
import type { NewCustomer } from '../requests';
import { useCreateAccount } from '../useCreateAccount';

/** Creates the account, and leaves the registration once the customer is signed in. */
export const useRegistration = (redirectData?: RedirectData) => {
  const formatMessage = useFormatMessage();
  const getFailureText = useFailureText();
  const { sendEvent, sendBranchRegisterEvent } = useAnalytics();
  const deviceToken = useSelector(({ order }) => order.deviceToken);
  const { createAccount, loading } = useCreateAccount();
  const isOpen = useIsOpen();
  /** Something else may lie over it. */
  const isInFront = () =>
    isOpen() && navigationReference.getRootState()?.routes.at(-1)?.name === Routes.AUTH_NAVIGATION;

  const finish = (customerId: number, hasSmartcard: boolean, awaitedId: number | null) => {
    const id = `${customerId}`;
    sendEvent(
      AnalyticsContentTypes.REGISTER,
      hasSmartcard
        ? EventsAnalytics.SUCCESS_REGISTER_WITH_SMARTCARD
        : EventsAnalytics.SUCCESS_REGISTER_WITHOUT_SMARTCARD,
    );
    sendBranchRegisterEvent({ registration_id: id, customData: { 'User ID': id } });
    if (isInFront()) {
      returnSignedIn(customerId, awaitedId, redirectData);
    }
  };

  /** The account may exist although something failed after it was made. */
  const leaveIfSignedIn = () => {
    if (getIsAuthenticated(store.getState()) && isInFront()) {
      leaveSignIn();
    }
  };

  const fail = (code: string) => {
    sendEvent(AnalyticsContentTypes.REGISTER, EventsAnalytics.REGISTRATION_FAILS);
    showSystemAlert(formatMessage('api.error.title'), getFailureText(code), [
      { text: formatMessage('forms.alert.ok'), onPress: leaveIfSignedIn },
    ]);
  };

  useNoWayBack(loading);
  // A smartcard that could not be asked for is told wherever the customer is, so the end belongs to the task.
  const { run: register } = useTask((customer: NewCustomer) => {
    const awaitedId = getOwnerId(store.getState());
    return createAccount(customer, deviceToken).then(
      (created) => created && finish(created.id, customer.isRequestingSmartcard, awaitedId),
      (failure: VandroError) => fail(failure.message),
    );
  });

  return { register, loading };
};
