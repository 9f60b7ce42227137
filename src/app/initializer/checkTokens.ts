import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { LogoutId, LogoutReason } from '@/config/session';
import { checkInternetReachability } from '@/services/gateway/reachability';
import { navigate } from '@/services/navigation';
import { getAuthAccessToken, getFailedReads } from '@/services/session/authTokens';
import { whenSessionSettled } from '@/services/session/changes';
import { logout, logoutRefused } from '@/services/session/logout';
import {
  getCustomerId,
  getSession,
  resetSessionState,
  setHasRefreshedAuthTokensFromCookies,
} from '@/services/session/sessionSlice';
import { checkAuthTokensValidity } from '@/services/session/tokenChecks';
import { refreshAuthCookies } from '@/services/session/tokens';
import { captureException } from '@/services/telemetry/crashReporting';
import { dispatch, store } from '@/store/handle';
import { retrieveAuthTokensFromCookies } from './tokensFromCookies';

const recoverTokens = async (customerId: number | null) => {
  const logoutId = LogoutId.APP_INIT_2;
  try {
    const { shouldLogout, logoutReason } = await retrieveAuthTokensFromCookies(
      `${customerId ?? ''}`,
      Config.bookingEngineDomain,
      Config.appConfigApiTimeout,
    );
    if (shouldLogout) {
      await dispatch(logoutRefused(customerId, { logoutId, reason: logoutReason ?? undefined }));
    }
  } catch (error) {
    const reason = LogoutReason.ERROR_WHILE_RETRIEVING_AUTH_TOKENS;
    captureException(error, {
      extra: { logoutId, customerId, shouldLogout: true, logoutReason: reason },
    });
    await dispatch(logoutRefused(customerId, { logoutId, reason }));
  }
};

/** Mends what an interrupted sign-in or sign-out, or another app version, left behind. */
const matchSessionAndTokens = async () => {
  const { isAuthenticated, isRefreshTokenExpired, customerId } = getSession(store.getState());
  const failedReads = getFailedReads();
  const hasToken = Boolean(await getAuthAccessToken());
  if (failedReads !== getFailedReads()) {
    return;
  }
  if (isAuthenticated) {
    if (!hasToken) {
      await recoverTokens(customerId);
    }
  } else if (hasToken) {
    await dispatch(logout(false));
  } else if (isRefreshTokenExpired) {
    dispatch(resetSessionState({}));
    navigate(Routes.AUTH_NAVIGATION, { screen: Routes.LOGIN });
  }
};

const validateTokens = async () => {
  const customerId = getCustomerId(store.getState());
  if (await checkAuthTokensValidity(customerId, Config.appConfigApiTimeout)) {
    await refreshAuthCookies();
    dispatch(setHasRefreshedAuthTokensFromCookies({ hasRefreshedAuthTokensFromCookies: true }));
  } else {
    const reason = LogoutReason.AUTH_TOKENS_VALIDATION_FAILED;
    await dispatch(logoutRefused(customerId, { logoutId: LogoutId.APP_INIT_3, reason }));
  }
};

/**
 * Whether the stored tokens and the session belong together and still serve the customer. Without a
 * connection nobody is signed out. Never fails.
 */
export const checkTokens = async () => {
  try {
    if (await checkInternetReachability()) {
      await whenSessionSettled();
      await matchSessionAndTokens();
      await validateTokens();
    }
  } catch (error) {
    captureException(error);
  }
};
