import { connectGateway, type GatewayConnections } from '@/services/gateway/connections';
import { getConfig } from '@/services/settings/settingsSlice';
import { dispatch, store } from '@/store/handle';
import { getAuthAccessToken, getAuthRefreshToken, getSignIn } from './authTokens';
import { connectSession, type SessionConnections } from './connections';
import { useTraceToken } from './deviceId';
import { logout } from './logout';
import { takeRefreshedTokens } from './tokens';

type Telemetry = Omit<SessionConnections, 'resetsAtSignOut'> &
  Pick<GatewayConnections, 'setNetworkReachable' | 'resumeNetworkReachable'>;

/**
 * Joins the gateway, the session and the store. Start-up calls it once, when the store is made and before
 * the first request.
 */
export const connectServices = ({
  resetsAtSignOut,
  telemetry,
}: Pick<SessionConnections, 'resetsAtSignOut'> & { readonly telemetry?: Partial<Telemetry> }) => {
  connectSession({ ...telemetry, resetsAtSignOut });
  connectGateway({
    ...telemetry,
    getTimeout: () => getConfig(store.getState()).apiTimeoutInMilliseconds,
    getAccessToken: getAuthAccessToken,
    getRefreshToken: getAuthRefreshToken,
    getTraceToken: useTraceToken,
    getSignIn,
    onTokensRefreshed: takeRefreshedTokens,
    onRefreshRefused: () => dispatch(logout(true)),
  });
};
