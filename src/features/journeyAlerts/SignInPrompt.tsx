import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BaseText } from '@/components/text/BaseText';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { styled } from '@/theme/styled';

const redirectData = [
  Routes.TABS_NAVIGATION,
  { screen: Routes.HOME, params: { screen: Routes.JOURNEY_ALERTS } },
];

const signIn = () =>
  navigate(Routes.AUTH_NAVIGATION, { screen: Routes.LOGIN, params: { redirectData } });

/** Takes the place of the alerts while nobody is signed in. */
export const SignInPrompt = () => {
  const formatMessage = useFormatMessage();
  return (
    <>
      <Text>{formatMessage('journeyAlerts.signIn.text')}</Text>
      <PrimaryButton onPress={signIn}>{formatMessage('journeyAlerts.signIn.button')}</PrimaryButton>
    </>
  );
};

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));
