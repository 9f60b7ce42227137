import { isRecord } from '@/model/build';
import { getProfile, getProfileCustomTokens } from './requests';

/** Refusals that say something about the moment, not about the customer. */
const passingRefusals: readonly unknown[] = [408, 429];

const isRefusal = (failure: unknown) => {
  const response = isRecord(failure) && failure.response;
  if (!isRecord(response) || passingRefusals.includes(response.status)) {
    return false;
  }
  const status = Number(response.status);
  return status >= 400 && status < 500;
};

/**
 * Whether the stored tokens still serve the customer. Only a refusal speaks against them: a slow network or
 * a broken back end must not sign anybody out.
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

/** The same for a token that is not the stored one, and that nobody refreshes. */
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
