import { Routes } from '@/config/routes';
import { SignInPrompt as Prompt } from '@/features/account/SignInPrompt';
import { useFormatMessage } from '@/i18n/useFormatMessage';

/** Takes the place of the alerts while nobody is signed in. */
export const SignInPrompt = () => (
  <Prompt
    text={useFormatMessage()('journeyAlerts.signIn.text')}
    redirectData={[
      Routes.TABS_NAVIGATION,
      { screen: Routes.HOME, params: { screen: Routes.JOURNEY_ALERTS } },
    ]}
  />
);
