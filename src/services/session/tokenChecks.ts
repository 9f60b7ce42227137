import { isRecord } from '@/model/build';
import { isWebPage } from '@/services/gateway/gatewayError';
import { getProfile, getProfileCustomTokens } from './requests';

/** Statuses that say nothing about the token: time-out and too many requests. */
const passingRefusals: readonly unknown[] = [408, 429];

const isRefusal = (failure: unknown) => {
  const response = isRecord(failure) && failure.response;
  if (!isRecord(response) || passingRefusals.includes(response.status)) {
    return false;
  }
  const status = Number(response.status);
  // A gateway that restarts answers 404 by itself, without the back end's errors.
  if (isWebPage(response.data) || (status === 404 && !isRecord(response.data))) {
    return false;
  }
  return status >= 400 && status < 500;
};

/**
 * Whether the stored tokens are still valid. Only a refusal makes them invalid: a slow network or a
 * failing back end must not sign anybody out.
 */
export const checkAuthTokensValidity = async (
  customerId: number | string | null | undefined,
  timeout?: number,
) => {
  if (!customerId) {
    return true;
  }
  try {
    await getProfile(customerId, timeout);
    return true;
  } catch (failure) {
    return !isRefusal(failure) || (isRecord(failure) && failure.hasRefreshFailed === true);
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
    return !isRefusal(failure);
  }
};
