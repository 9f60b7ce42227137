import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import type { View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { InformationButton } from '@/components/buttons/InformationButton';
import { FormPage } from '@/components/forms/FormPage';
import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { APIErrorMessage } from '@/config/apiErrors';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { VandroError } from '@/services/gateway/VandroError';
import { getOwnerId } from '@/services/session/sessionSlice';
import { useIsOpen } from '@/services/tasks/useIsOpen';
import { useTask } from '@/services/tasks/useTask';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { store } from '@/store/handle';
import { useSelector } from '@/store/hooks';
import { AuthFrame, AuthHeading } from './AuthFrame';
import type { AuthParameters } from './authParameters';
import { CloseButton } from './CloseButton';
import { type Credentials, LoginForm } from './LoginForm';
import { returnSignedIn } from './leaveSignIn';
import { useLogin } from './useLogin';

/** Errors that only a new password solves. */
const needReset: readonly string[] = [
  APIErrorMessage.LOGIN_MAX_ATTEMPTS_REACHED,
  APIErrorMessage.LOGIN_ACCOUNT_DORMANT,
];

type LoginProps = NativeStackScreenProps<AuthParameters, typeof Routes.LOGIN>;

export const Login = ({ navigation, route: { params = {} } }: LoginProps) => {
  const { redirectData, requireSmartcard, onRegister } = params;
  const formatMessage = useFormatMessage();
  const { sendEvent, sendBranchLoginEvent } = useAnalytics();
  const deviceToken = useSelector(({ order }) => order.deviceToken);
  const isOpen = useIsOpen();
  const { login, loading } = useLogin(isOpen);
  const showFailure = useFailureAlert();
  const header = useRef<View>(null);
  useOnLoadFocus(header);

  const continueAfterLogin = (customerId: number, awaitedId: number | null) => {
    const id = `${customerId}`;
    sendEvent(AnalyticsContentTypes.LOGIN, EventsAnalytics.SUCCESSFULLY_LOGIN);
    sendBranchLoginEvent({ registration_id: id, customData: { 'User ID': id } });
    returnSignedIn(customerId, awaitedId, redirectData);
  };

  const handleFailure = (code: string, email: string) => {
    if (needReset.includes(code)) {
      sendEvent(AnalyticsContentTypes.LOGIN, EventsAnalytics.LOCK_ACCOUNT);
      navigation.navigate(Routes.ACCOUNT_LOCKED, { email });
    } else {
      showFailure(code);
    }
  };

  const { run: signIn } = useTask(({ email, password }: Credentials) => {
    const owner = getOwnerId(store.getState());
    return login(email, password, deviceToken).then(
      (profile) => profile && isOpen() && continueAfterLogin(profile.id, owner),
      (failure: VandroError) => isOpen() && handleFailure(failure.message, email),
    );
  });

  const openHelp = () => {
    sendEvent(AnalyticsContentTypes.LOGIN, EventsAnalytics.NEED_HELP_LOGGING_IN);
    navigation.navigate(Routes.CUSTOMER_SERVICE);
  };
  const register = () =>
    onRegister
      ? onRegister(navigation)
      : navigation.navigate(
          Routes.REGISTER_STEP_1,
          { redirectData, requireSmartcard },
          { pop: true },
        );

  return (
    <AuthFrame edges={['top']}>
      <NavigationHeader
        focusRef={header}
        titleSRLabel={formatMessage('screens.login.sr.title')}
        leftSection={
          <InformationButton
            title={formatMessage('screens.login.helpButton.title')}
            onPress={openHelp}
          />
        }
        rightSection={
          <CloseButton
            label={formatMessage('navigation.sr.close')}
            onPress={() => navigation.goBack()}
          />
        }
      />
      <FormPage>
        <AuthHeading>{formatMessage('screens.login.header')}</AuthHeading>
        <InformationButton
          informationText={formatMessage('screens.login.registerInfo.label')}
          title={formatMessage('screens.login.registerButton.title')}
          onPress={register}
        />
        <LoginForm
          loading={loading}
          onLogin={signIn}
          onForgotten={(email) => navigation.navigate(Routes.FORGOT_PASSWORD, { email })}
        />
      </FormPage>
    </AuthFrame>
  );
};
