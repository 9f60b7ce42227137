import { NETWORK_ERROR_MESSAGE, NETWORK_TIMEOUT_CODE } from '@/config/apiErrors';
import { isRecord } from '@/model/build';
import { sendRequest } from '@/platform/http';
import { connectivityCheckUrl } from '@/platform/network';

const CHECK_TIMEOUT_MS = 2000;

/** Whether the internet can be reached at all, whatever the back end does. Never fails. */
export const checkInternetReachability = async () => {
  try {
    const { status } = await sendRequest({
      method: 'head',
      url: connectivityCheckUrl(),
      timeout: CHECK_TIMEOUT_MS,
    });
    return status === 204;
  } catch {
    return false;
  }
};

/** Whether a request failed for want of an answer: out of time, or without a connection. */
export const isNetworkTimeoutError = (failure: unknown) => {
  if (!isRecord(failure)) {
    return false;
  }
  return failure.code
    ? failure.code === NETWORK_TIMEOUT_CODE
    : failure.message === NETWORK_ERROR_MESSAGE;
};
