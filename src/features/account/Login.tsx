import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { Pressable, type View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { InformationButton } from '@/components/buttons/InformationButton';
import { FormPage } from '@/components/forms/FormPage';
import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { SafeAreaViewComponent } from '@/components/layout/SafeAreaViewComponent';
import { BaseText } from '@/components/text/BaseText';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { APIErrorMessage } from '@/config/apiErrors';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { VandroError } from '@/services/gateway/VandroError';
import { navigate } from '@/services/navigation';
import { getOwnerId } from '@/services/session/sessionSlice';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { store } from '@/store/handle';
import { useSelector } from '@/store/hooks';
import { Cross } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { AuthParameters } from './authParameters';
import { type Credentials, LoginForm } from './LoginForm';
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
  const { semantic } = useTheme();
  const { sendEvent, sendBranchLoginEvent } = useAnalytics();
  const deviceToken = useSelector(({ order }) => order.deviceToken);
  const { login, loading } = useLogin();
  const showFailure = useFailureAlert();
  const header = useRef<View>(null);
  useOnLoadFocus(header);

  const continueAfterLogin = (customerId: number, formerOwner: number | null) => {
    const id = `${customerId}`;
    sendEvent(AnalyticsContentTypes.LOGIN, EventsAnalytics.SUCCESSFULLY_LOGIN);
    sendBranchLoginEvent({ registration_id: id, customData: { 'User ID': id } });
    // The place to return to, and its parameters, may be another customer's.
    const isReturn = formerOwner === null || formerOwner === customerId;
    navigate(...((isReturn && redirectData) || [Routes.TABS_NAVIGATION]));
  };

  const handleFailure = (code: string, email: string) => {
    if (needReset.includes(code)) {
      sendEvent(AnalyticsContentTypes.LOGIN, EventsAnalytics.LOCK_ACCOUNT);
      navigation.navigate(Routes.ACCOUNT_LOCKED, { email });
    } else {
      showFailure(code);
    }
  };

  // A second press can come before the button is rendered as disabled.
  const isSigningIn = useRef(false);
  const signIn = async ({ email, password }: Credentials) => {
    if (isSigningIn.current) {
      return;
    }
    isSigningIn.current = true;
    const owner = getOwnerId(store.getState());
    await login(email, password, deviceToken).then(
      ({ id }) => continueAfterLogin(id, owner),
      (failure: VandroError) => handleFailure(failure.message, email),
    );
    isSigningIn.current = false;
  };

  const openHelp = () => {
    sendEvent(AnalyticsContentTypes.LOGIN, EventsAnalytics.NEED_HELP_LOGGING_IN);
    navigation.navigate(Routes.CUSTOMER_SERVICE);
  };
  const register = () =>
    onRegister
      ? onRegister(navigation)
      : navigation.navigate(Routes.REGISTER_STEP_1, { redirectData, requireSmartcard });

  return (
    <Frame edges={['top']}>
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
          <Pressable
            role="button"
            aria-label={formatMessage('navigation.sr.close')}
            hitSlop={10}
            onPress={() => navigation.goBack()}
          >
            <Cross width={30} height={30} color={semantic.icon.secondary} />
          </Pressable>
        }
      />
      <FormPage>
        <Heading>{formatMessage('screens.login.header')}</Heading>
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
    </Frame>
  );
};

const Frame = styled(SafeAreaViewComponent)(({ theme }) => ({
  flex: 1,
  backgroundColor: theme.semantic.background.component,
}));

const Heading = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.xxl,
}));
