import { type AxiosResponse, isAxiosError } from 'axios';
import { NETWORK_TIMEOUT_CODE } from '@/config/apiErrors';
import { isRecord } from '@/model/build';
import {
  resumeIsNetworkReachableSentryTag,
  setNetworkReachableSentryTag,
} from '@/services/telemetry/networkTags';
import { checkInternetReachability, isNetworkTimeoutError } from './reachability';

export interface SentRequest {
  readonly method: string;
  readonly url: string;
  readonly baseURL?: string;
  readonly headers: Readonly<Record<string, unknown>>;
  readonly timeout: number;
  readonly data?: unknown;
}

/** What every failed request rejects with: a plain object, which can be stored and reported. */
export interface GatewayError {
  readonly message: string;
  readonly name: string;
  readonly code?: string;
  readonly status?: number;
  /** The request's settings without its secrets. */
  readonly config: SentRequest;
  readonly stack?: string;
  /** Undefined if there was no response. */
  readonly response?: {
    readonly status: number;
    readonly headers: Readonly<Record<string, unknown>>;
    readonly data: unknown;
  };
  readonly isHttpClientError?: boolean;
  readonly isNetworkReachable: boolean;
  /** The access token was refused, and the tokens could not be refreshed for another attempt. */
  readonly hasRefreshFailed?: boolean;
}

const BLANK = '[blank]';
const secretNames = /token|password|cookie|authorization|^x-customer-device$/i;
const signInPath = /^\/?customers\/auth\b/;

const withoutSecrets = (record: object): Record<string, unknown> =>
  JSON.parse(
    JSON.stringify(record, (name, value) => (value && secretNames.test(name) ? BLANK : value)),
  );

const copyBody = ({ url, data }: SentRequest) => {
  if (signInPath.test(url)) {
    return BLANK;
  }
  return typeof data === 'object' && data !== null ? withoutSecrets(data) : data;
};

const copyRequest = (request: SentRequest): SentRequest => ({
  method: request.method,
  // A query may hold secrets.
  url: request.url.replace(/\?.*/, ''),
  baseURL: request.baseURL,
  headers: withoutSecrets(request.headers),
  timeout: request.timeout,
  data: copyBody(request),
});

const copyResponse = ({ status, headers, data }: AxiosResponse) => ({
  status,
  headers: withoutSecrets(headers),
  data,
});

const findReachability = async (failure: unknown) => {
  if (!isNetworkTimeoutError(failure)) {
    resumeIsNetworkReachableSentryTag();
    return true;
  }
  const isReachable = await checkInternetReachability();
  setNetworkReachableSentryTag(isReachable);
  return isReachable;
};

export const toGatewayError = async (
  failure: unknown,
  request: SentRequest,
): Promise<GatewayError> => {
  const isNetworkReachable = await findReachability(failure);
  const { message, name, stack } = failure instanceof Error ? failure : new Error(`${failure}`);
  const config = copyRequest(request);
  if (!isAxiosError(failure)) {
    return { message, name, stack, config, isNetworkReachable };
  }
  const { code, response } = failure;
  return {
    message,
    name,
    code,
    status: response?.status,
    config,
    stack,
    response: response && copyResponse(response),
    isHttpClientError: true,
    isNetworkReachable,
  };
};

/** A proxy, or a Wi-Fi that wants a sign-in, may answer in the back end's place. */
export const isWebPage = (data: unknown) => typeof data === 'string' && /^\s*</.test(data);

export const isHttpClientError = (value: unknown) =>
  isRecord(value) && 'isHttpClientError' in value;

export const isApiGatewayError = (value: unknown): value is GatewayError =>
  isRecord(value) && value.isHttpClientError === true;

/** Whether the back end itself has said something, be it that it failed. */
export const isAnswered = (failure: unknown) => {
  const { response, hasRefreshFailed } = (failure ?? {}) as Partial<GatewayError>;
  return response !== undefined && !hasRefreshFailed;
};

/**
 * Whether the back end has clearly answered that it will not do what was asked. After any other
 * failure it may have been done.
 */
export const isRefused = (failure: unknown) => {
  const { response, hasRefreshFailed } = (failure ?? {}) as Partial<GatewayError>;
  return hasRefreshFailed === true || (response !== undefined && response.status < 500);
};

/**
 * Whether it would refuse the next try, too. Ask this before concluding anything about what was asked: if
 * only the customer's tokens could not be refreshed, nobody has looked at it.
 */
export const isRefusedForGood = (failure: unknown) =>
  isRefused(failure) && !(failure as Partial<GatewayError>).hasRefreshFailed;

/** Without a connection nothing has left the phone, unless it broke while the answer was awaited. */
export const wasOffline = (failure: unknown) => {
  const { isNetworkReachable, code } = (failure ?? {}) as Partial<GatewayError>;
  return isNetworkReachable === false && code !== NETWORK_TIMEOUT_CODE;
};
