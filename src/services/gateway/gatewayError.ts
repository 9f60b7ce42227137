import { AxiosError, type AxiosResponse, isAxiosError } from 'axios';
import { NETWORK_ERROR_MESSAGE, NETWORK_TIMEOUT_CODE } from '@/config/apiErrors';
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
  /** Whether the phone had no connection when the request was to be sent. */
  readonly isOffline?: boolean;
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
  /** Nothing has left the phone, as it had no connection from the start. */
  readonly isUnsent?: boolean;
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
    // A connection that is back before the time-out may have carried the request after all.
    isUnsent: request.isOffline && !isNetworkReachable && code !== NETWORK_TIMEOUT_CODE,
  };
};

/** A proxy, or a Wi-Fi that wants a sign-in, may answer in the back end's place. */
export const isWebPage = (data: unknown) => typeof data === 'string' && /^\s*</.test(data);

export const isHttpClientError = (value: unknown) =>
  isRecord(value) && 'isHttpClientError' in value;

export const isApiGatewayError = (value: unknown): value is GatewayError =>
  isRecord(value) && value.isHttpClientError === true;

const isFilled = (value: unknown) =>
  typeof value === 'object' && value !== null ? Object.keys(value).length > 0 : Boolean(value);

/** The back end names its errors in a field of their own; nothing that stands in front of it does. */
export const holdsErrors = (body: unknown) => isRecord(body) && isFilled(body.errors);

/** Throws if something else has answered in the back end's place. */
export const rejectWebPage = ({ data }: AxiosResponse) => {
  if (isWebPage(data)) {
    throw new AxiosError(NETWORK_ERROR_MESSAGE);
  }
};

/** These fields stand around an answer. */
const frame: readonly string[] = ['errors', 'error', 'links', 'meta', 'pagination'];

/** Some answers have fields of their own in place of `result`, such as a payment's, and may hold warnings, too. */
const holdsAnswer = (body: object) =>
  'result' in body
    ? body.result !== undefined && body.result !== null
    : Object.entries(body).some(
        ([name, value]) => typeof value === 'object' && isFilled(value) && !frame.includes(name),
      );

/** Throws if the back end has refused although the status says that all went well. The failure keeps that status. */
export const rejectErrors = (response: AxiosResponse) => {
  const { data, config, request } = response;
  if (isRecord(data) && holdsErrors(data) && !holdsAnswer(data)) {
    throw new AxiosError('The answer holds errors only.', undefined, config, request, response);
  }
};

/** Time-out and too many requests: they say nothing about what was asked, or who has asked. */
const isPassing = (status: number) => status === 408 || status === 429;

/**
 * Whether the back end itself takes the customer's sign-in, or the app, for invalid. A gateway that restarts, a
 * firewall or a rate limit answers with the same statuses, but without the back end's errors.
 */
export const isRefusedByBackEnd = (failure: unknown) => {
  const { response } = (failure ?? {}) as Partial<GatewayError>;
  if (!response || response.status < 400 || response.status >= 500 || isPassing(response.status)) {
    return false;
  }
  return response.status === 401 ? !isWebPage(response.data) : holdsErrors(response.data);
};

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
 * the customer's tokens could not be refreshed, or something in front of the back end has refused, nobody has
 * looked at it.
 */
export const isRefusedForGood = (failure: unknown) => {
  const { response } = (failure ?? {}) as Partial<GatewayError>;
  return (
    isRefused(failure) &&
    isAnswered(failure) &&
    !isPassing(response?.status ?? 0) &&
    !isWebPage(response?.data)
  );
};

/** Whether nothing can have arrived. A connection that has broken since may have carried the request. */
export const wasOffline = (failure: unknown) =>
  ((failure ?? {}) as Partial<GatewayError>).isUnsent === true;
