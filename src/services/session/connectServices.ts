import { connectGateway } from '@/services/gateway/connections';
import { getConfig } from '@/services/settings/settingsSlice';
import { dispatch, store } from '@/store/handle';
import { getAuthAccessToken, getAuthRefreshToken, getSignIn } from './authTokens';
import { getStoredCustomerProfile } from './customerProfile';
import { useTraceToken } from './deviceId';
import { logout } from './logout';
import { takeRefreshedTokens } from './tokens';

/** Joins the gateway to the session and the store. Start-up calls it once, before the first request. */
export const connectServices = () => {
  // What an earlier version of the app stored unencrypted has to go, whether or not a web page needs it.
  getStoredCustomerProfile();
  connectGateway({
    getTimeout: () => getConfig(store.getState()).apiTimeoutInMilliseconds,
    getAccessToken: getAuthAccessToken,
    getRefreshToken: getAuthRefreshToken,
    getTraceToken: useTraceToken,
    getSignIn,
    onTokensRefreshed: takeRefreshedTokens,
    onRefreshRefused: () => dispatch(logout(true)),
  });
};
