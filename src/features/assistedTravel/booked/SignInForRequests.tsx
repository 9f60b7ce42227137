/*
 * Asks for a sign-in and tells the prompt where to go on afterwards.
 */
import { Routes } from '@/config/routes';
import { SignInPrompt } from '@/features/account/SignInPrompt';
import { useFormatMessage } from '@/i18n/useFormatMessage';

/** Leads back to the booking, or to the list without one. */
export const SignInForRequests = ({ sysId }: { sysId?: string }) => {
  // The innermost of three levels, below the menu and assisted travel; sysId goes along only if
  // there is one.
  const inner = sysId
    ? { screen: Routes.ASSIST_BOOKING_REQUEST, params: { sysId } }
    : { screen: Routes.ASSIST_BOOKING_REQUESTS };
  return (
    <SignInPrompt
      text={useFormatMessage()('assistedTravel.signIn')}
      redirectData={[Routes.MENU, { screen: Routes.ASSISTED_TRAVEL, params: inner }]}
    />
  );
};
