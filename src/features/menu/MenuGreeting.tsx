import { InformationButton } from '@/components/buttons/InformationButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useMenuOptionEvent } from '@/components/lists/useMenuOptionEvent';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { BaseText } from '@/components/text/BaseText';
import { SecondaryText } from '@/components/text/presets';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { useSession } from '@/services/session/useSession';
import { sendEvent } from '@/services/telemetry/useAnalytics';
import { styled } from '@/theme/styled';
import { getGreetingKey } from './greeting';

/** Greets the customer, or offers a guest to sign in. */
export const MenuGreeting = () => {
  const formatMessage = useFormatMessage();
  const { isAuthenticated, firstNames, email } = useSession();
  useRedrawAfterAMinute();

  return isAuthenticated ? (
    <Area>
      <Name>{formatMessage(getGreetingKey(), { name: firstNames })}</Name>
      <SecondaryText>{email}</SecondaryText>
    </Area>
  ) : (
    <SignInOffer />
  );
};

const SignInOffer = () => {
  const formatMessage = useFormatMessage();
  const sendMenuOptionEvent = useMenuOptionEvent();
  const loginText = formatMessage('screens.login.loginButton.title');
  const registerText = formatMessage('menuScreen.registerButton.title');

  const openLogin = () => {
    sendMenuOptionEvent(loginText);
    sendEvent(AnalyticsContentTypes.NATIVE_MENU, EventsAnalytics.NAVIGATE_LOGIN);
    navigate(Routes.AUTH_NAVIGATION, { screen: Routes.LOGIN });
  };
  const openRegistration = () => {
    sendMenuOptionEvent(registerText);
    navigate(Routes.AUTH_NAVIGATION, { screen: Routes.REGISTER_STEP_1, initial: true });
  };

  return (
    <Area>
      <PrimaryButton onPress={openLogin}>{loginText}</PrimaryButton>
      <InformationButton
        informationText={formatMessage('menuScreen.registerInfo.label')}
        title={registerText}
        onPress={openRegistration}
      />
    </Area>
  );
};

const Area = styled.View(({ theme }) => ({
  gap: theme.margins.sm,
  padding: theme.paddings.md,
}));

const Name = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.lg,
  fontWeight: 700,
}));
