import { AuthGrantTypes } from '@/config/session';
import { isRecord } from '@/model/build';
import { httpClient } from '@/platform/httpClient';
import { getBackEndSettings } from './backEndSettings';
import { type AuthTokens, connections } from './connections';
import { type GatewayError, isRefusedByBackEnd, toGatewayError } from './gatewayError';

const REFRESH_PATH = '/customers/auth/refresh';

interface Waiting {
  readonly resume: (accessToken: string) => void;
  readonly fail: (failure: GatewayError) => void;
}

let isRefreshing = false;
let waiting: Waiting[] = [];

const settleWaiting = (settle: (one: Waiting) => void) => {
  const settled = waiting;
  waiting = [];
  settled.forEach(settle);
};

/** An answer without a new refresh token leaves the present one valid. */
const readTokens = (body: unknown, present: string): AuthTokens => {
  const tokens = isRecord(body) && isRecord(body.result) ? body.result : {};
  const { accessToken, refreshToken, expires } = tokens;
  if (!accessToken) {
    throw new Error('The token refresh was answered without tokens.');
  }
  return {
    accessToken: String(accessToken),
    refreshToken: String(refreshToken || present),
    expires: expires ? String(expires) : null,
  };
};

const requestTokens = async (refreshToken: string) => {
  const request = { ...getBackEndSettings(), method: 'post', url: REFRESH_PATH } as const;
  try {
    const { data } = await httpClient.request<unknown>({
      ...request,
      data: {
        grant_type: AuthGrantTypes.REFRESH_TOKEN,
        session_short: false,
        token: refreshToken,
      },
    });
    return readTokens(data, refreshToken);
  } catch (failure) {
    throw await toGatewayError(failure, request);
  }
};

/** Any other status says nothing about the sign-in. */
const isSignInRefused = (failure: GatewayError) => {
  const { status = 0, data } = failure.response ?? {};
  // Some sign-in services name a token that has expired in a field "error".
  const isTokenRefused = status === 400 && isRecord(data) && Boolean(data.error);
  return [400, 401, 403].includes(status) && (isTokenRefused || isRefusedByBackEnd(failure));
};

type Outcome =
  | { readonly tokens: AuthTokens }
  | { readonly failure: GatewayError; readonly isRefused?: boolean };

const refresh = async (refusal: GatewayError, signIn: number): Promise<Outcome> => {
  const isSignedOut = () => connections.getSignIn() !== signIn;
  const refreshToken = await connections.getRefreshToken();
  if (isSignedOut()) {
    return { failure: { ...refusal, hasRefreshFailed: true } };
  }
  if (!refreshToken) {
    return { failure: refusal };
  }
  try {
    const tokens = await requestTokens(refreshToken);
    return isSignedOut() ? { failure: { ...refusal, hasRefreshFailed: true } } : { tokens };
  } catch (error) {
    const failure = error as GatewayError;
    return isSignInRefused(failure) && !isSignedOut()
      ? { failure: refusal, isRefused: true }
      : { failure: { ...failure, hasRefreshFailed: true } };
  }
};

/**
 * Refreshes the tokens after a request was refused with 401, and repeats the request. Requests
 * refused in the meantime share the refresh and are repeated in their original order. `signIn` is
 * the one under which the request was first sent: nothing is repeated in the name of somebody else.
 */
export const recoverFromRefusal = async <Answer>(
  refusal: GatewayError,
  signIn: number,
  repeat: (accessToken: string) => Promise<Answer>,
): Promise<Answer> => {
  if (connections.getSignIn() !== signIn) {
    throw { ...refusal, hasRefreshFailed: true } satisfies GatewayError;
  }
  if (isRefreshing) {
    return new Promise((resolve, reject) => {
      waiting.push({ resume: (accessToken) => resolve(repeat(accessToken)), fail: reject });
    });
  }

  isRefreshing = true;
  try {
    const outcome = await refresh(refusal, signIn);
    if ('tokens' in outcome) {
      const { accessToken } = outcome.tokens;
      connections.onTokensRefreshed(outcome.tokens);
      settleWaiting(({ resume }) => resume(accessToken));
      return repeat(accessToken);
    }

    const { failure, isRefused } = outcome;
    settleWaiting(({ fail }) => fail(failure));
    if (isRefused) {
      await connections.onRefreshRefused();
    }
    throw failure.hasRefreshFailed ? { ...refusal, hasRefreshFailed: true } : refusal;
  } finally {
    // These requests were refused while the customer was being signed out.
    settleWaiting(({ fail }) => fail(refusal));
    isRefreshing = false;
  }
};
