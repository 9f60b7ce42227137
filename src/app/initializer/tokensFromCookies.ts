import { LogoutReason } from '@/config/session';
import { getSignIn } from '@/services/session/authTokens';
import { validateAuthTokens } from '@/services/session/tokenChecks';
import { makeUrlFromDomain, setAuthTokens } from '@/services/session/tokens';
import { getCookieTokens } from '@/services/webView/cookies';

const SHORTEST_TOKEN = 11;

/** Takes the customer's tokens back from the cookies of the web pages, if the back end accepts them. */
export const retrieveAuthTokensFromCookies = async (
  customerId: string,
  domain: string,
  timeout: number,
) => {
  const signIn = getSignIn();
  const address = makeUrlFromDomain(domain);
  const { accessToken, refreshToken, cookies } = await getCookieTokens(address);
  const refuse = (logoutReason: LogoutReason) => ({ shouldLogout: true, logoutReason, cookies });

  if (Math.min(accessToken.length, refreshToken.length) < SHORTEST_TOKEN) {
    return refuse(LogoutReason.COOKIE_TOKENS_ARE_NOT_PLAUSIBLE);
  }
  if (!(await validateAuthTokens(customerId, accessToken, timeout))) {
    return refuse(LogoutReason.COOKIE_TOKENS_VALIDATION_FAILED);
  }
  if (signIn === getSignIn()) {
    await setAuthTokens({ accessToken, refreshToken, shouldSetCookies: false });
  }
  return { shouldLogout: false, logoutReason: null, cookies };
};
