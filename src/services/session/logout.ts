import type { LogoutId, LogoutReason } from '@/config/session';
import { SecuredItem, StoredItem } from '@/config/storageKeys';
import { secureStore } from '@/platform/storage/secureStore';
import { getItem } from '@/services/storage';
import type { AppDispatch, RootState } from '@/store/state';
import { endSignIn } from './authTokens';
import { trackSessionChange, whenSessionSettled } from './changes';
import { connections } from './connections';
import { deleteFCMtoken } from './requests';
import { getCustomerId, getIsAuthenticated, resetSessionState } from './sessionSlice';
import { clearTokensAndCustomer } from './tokens';

/** Why the app signs the customer out by itself. */
export interface LogoutInfo {
  readonly logoutId: LogoutId;
  readonly reason?: LogoutReason;
}

const UNASKED = 'Application logout event without pressing the log out CTA';

/** This phone no longer gets the customer's messages. A sign-out does not depend on it. */
const forgetDevice = async () => {
  try {
    const registration = await getItem(StoredItem.CLOUD_MESSAGING_INFO);
    const customerId = await secureStore.getItem(SecuredItem.CUSTOMER_ID);
    if (registration && customerId) {
      await deleteFCMtoken(Number.parseInt(customerId, 10), JSON.parse(registration).fcmTokenId);
    }
  } catch {
    // The registration ends with the next one of this phone.
  }
};

export const logout =
  (isRefreshTokenExpired = false, info?: LogoutInfo | null, callback?: () => void) =>
  (dispatch: AppDispatch) =>
    trackSessionChange(signOut(dispatch, isRefreshTokenExpired, info, callback));

/**
 * For a customer whose tokens were found to be over. One who has been signed out meanwhile, perhaps to sign in
 * anew, is left alone.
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
    connections.reportMessage(`${UNASKED}, logoutId = ${info.logoutId}${reason}`);
  }
  if (isRefreshTokenExpired) {
    connections.reportMessage(`${UNASKED}, Reason = Refresh token has expired`);
  }
  connections.setUserId(null);
  await forgetDevice();
  connections.resetProductAnalytics();
  dispatch(resetSessionState({ isRefreshTokenExpired }));
  for (const reset of connections.resetsAtSignOut) {
    dispatch(reset());
  }
  await clearTokensAndCustomer();
  callback?.();
};
