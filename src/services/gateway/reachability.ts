import { NETWORK_ERROR_MESSAGE, NETWORK_TIMEOUT_CODE } from '@/config/apiErrors';
import { Config } from '@/config/Config';
import { isRecord } from '@/model/build';
import { httpClient } from '@/platform/httpClient';
import { subscribeToNetworkState } from '@/platform/networkState';

let isConnected = true;
// Asking for the state before each request could hold it up for half a second.
subscribeToNetworkState((state) => {
  isConnected = state.isConnected !== false;
});

/** Whether the phone has a connection, with which a request leaves it. */
export const hasConnection = () => isConnected;

const CHECK_TIMEOUT_MS = 2000;
const PUBLIC_CHECK_HOST = 'https://connectivitycheck.gstatic.com';

/**
 * The address responds with 204 whenever the internet is reachable. Development builds ask the
 * local back end, so as not to leave this machine.
 */
const getCheckUrl = () =>
  `${Config.environmentType === 'DEV' ? Config.apiUrl : PUBLIC_CHECK_HOST}/generate_204`;

/** Checks whether the internet can be reached, regardless of the back end. Never rejects. */
export const checkInternetReachability = async () => {
  try {
    const { status } = await httpClient.head(getCheckUrl(), {
      timeout: CHECK_TIMEOUT_MS,
    });
    return status === 204;
  } catch {
    return false;
  }
};

/** Whether a request failed without a response: because of a time-out or a lost connection. */
export const isNetworkTimeoutError = (failure: unknown) => {
  if (!isRecord(failure)) {
    return false;
  }
  return failure.code
    ? failure.code === NETWORK_TIMEOUT_CODE
    : failure.message === NETWORK_ERROR_MESSAGE;
};
