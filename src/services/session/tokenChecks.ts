import { isRecord } from '@/model/build';
import { isRefusedByBackEnd } from '@/services/gateway/gatewayError';
import { getFailedReads } from './authTokens';
import { getProfile, getProfileCustomTokens } from './requests';

/**
 * Whether the stored tokens are still valid. Only a refusal makes them invalid: a slow network, a failing
 * back end or a phone that cannot read them just now must not sign anybody out.
 */
export const checkAuthTokensValidity = async (
  customerId: number | string | null | undefined,
  timeout?: number,
) => {
  if (!customerId) {
    return true;
  }
  const failedReads = getFailedReads();
  try {
    await getProfile(customerId, timeout);
    return true;
  } catch (failure) {
    const hasRefreshFailed = isRecord(failure) && failure.hasRefreshFailed === true;
    return !isRefusedByBackEnd(failure) || hasRefreshFailed || failedReads !== getFailedReads();
  }
};

/** Does the same for a token that is not stored, without refreshing it. */
export const validateAuthTokens = async (
  customerId: number | string,
  accessToken: string,
  timeout?: number,
) => {
  try {
    await getProfileCustomTokens(customerId, accessToken, timeout);
    return true;
  } catch (failure) {
    return !isRefusedByBackEnd(failure);
  }
};
