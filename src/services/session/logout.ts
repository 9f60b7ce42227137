import type { UnknownAction } from '@reduxjs/toolkit';
import type { LogoutId, LogoutReason } from '@/config/session';
import { SecuredItem, StoredItem } from '@/config/storageKeys';
import { secureStore } from '@/platform/storage/secureStore';
import { getItem } from '@/services/storage';
import { captureMessage } from '@/services/telemetry/crashReporting';
import { setUserId } from '@/services/telemetry/useAnalytics';
import { resetMixpanel } from '@/services/telemetry/useMixpanel';
import type { AppDispatch, RootState } from '@/store/state';
import { endSignIn } from './authTokens';
import { trackSessionChange, whenSessionSettled } from './changes';
import { deleteFCMtoken } from './requests';
import { getCustomerId, getIsAuthenticated, resetSessionState } from './sessionSlice';
import { clearTokensAndCustomer } from './tokens';

/** Why the app signed the customer out. */
export interface LogoutInfo {
  readonly logoutId: LogoutId;
  readonly reason?: LogoutReason;
}

let resetsAtSignOut: readonly (() => UnknownAction)[] = [];

/** Sets the actions that reset the features' state about a customer, in this order. */
export const setResetsAtSignOut = (resets: typeof resetsAtSignOut) => {
  resetsAtSignOut = resets;
};

export const resetFeatures = () => (dispatch: AppDispatch) => {
  for (const reset of resetsAtSignOut) {
    dispatch(reset());
  }
};

const UNASKED = 'Application logout event without pressing the log out CTA';

/** Stops push messages to this phone. The sign-out continues if that fails. */
const forgetDevice = async () => {
  try {
    const registration = await getItem(StoredItem.CLOUD_MESSAGING_INFO);
    const customerId = await secureStore.getItem(SecuredItem.CUSTOMER_ID);
    if (registration && customerId) {
      await deleteFCMtoken(Number.parseInt(customerId, 10), JSON.parse(registration).fcmTokenId);
    }
  } catch {
    // The phone's next registration replaces this one.
  }
};

export const logout =
  (isRefreshTokenExpired = false, info?: LogoutInfo | null, callback?: () => void) =>
  (dispatch: AppDispatch) =>
    trackSessionChange(signOut(dispatch, isRefreshTokenExpired, info, callback));

/**
 * Signs out a customer whose tokens have been refused, unless they have signed out or signed in
 * again since.
 */
export const logoutRefused =
  (customerId: number | null, info: LogoutInfo) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    await whenSessionSettled();
    if (getIsAuthenticated(getState()) && getCustomerId(getState()) === customerId) {
      await dispatch(logout(false, info));
    }
  };

const signOut = async (
  dispatch: AppDispatch,
  isRefreshTokenExpired: boolean,
  info?: LogoutInfo | null,
  callback?: () => void,
) => {
  endSignIn();
  if (info) {
    const reason = info.reason ? `. Reason = ${info.reason}` : '';
    captureMessage(`${UNASKED}, logoutId = ${info.logoutId}${reason}`);
  }
  if (isRefreshTokenExpired) {
    captureMessage(`${UNASKED}, Reason = Refresh token has expired`);
  }
  setUserId(null);
  await forgetDevice();
  resetMixpanel();
  dispatch(resetSessionState({ isRefreshTokenExpired, isUnasked: Boolean(info) }));
  dispatch(resetFeatures());
  await clearTokensAndCustomer();
  callback?.();
};
