import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BodyText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import type { RedirectData } from './authParameters';

interface SignInPromptProps {
  /** Why the customer has to sign in. */
  text: string;
  /** Where they come to afterwards. */
  redirectData: RedirectData;
}

/** Takes the place of what belongs to a customer while nobody is signed in. */
export const SignInPrompt = ({ text, redirectData }: SignInPromptProps) => (
  <>
    <BodyText>{text}</BodyText>
    <PrimaryButton
      onPress={() =>
        navigate(Routes.AUTH_NAVIGATION, { screen: Routes.LOGIN, params: { redirectData } })
      }
    >
      {useFormatMessage()('journeyAlerts.signIn.button')}
    </PrimaryButton>
  </>
);
