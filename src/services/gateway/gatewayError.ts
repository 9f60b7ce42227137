import { isRecord } from '@/model/build';
import { HttpError, type HttpResponse } from '@/platform/http';
import { connections } from './connections';
import { checkInternetReachability, isNetworkTimeoutError } from './reachability';

/** The settings a request went out with. */
export interface SentRequest {
  readonly method: string;
  readonly url: string;
  readonly baseURL?: string;
  readonly headers: Readonly<Record<string, unknown>>;
  readonly timeout: number;
  readonly data?: unknown;
}

/** How every failed request fails: a plain record that can be kept and reported. */
export interface GatewayError {
  readonly message: string;
  readonly name: string;
  readonly code?: string;
  readonly status?: number;
  /** Without its secrets. */
  readonly config: SentRequest;
  readonly stack?: string;
  /** Nothing when no answer came. */
  readonly response?: {
    readonly status: number;
    readonly headers: Readonly<Record<string, unknown>>;
    readonly data: unknown;
  };
  readonly isHttpClientError?: boolean;
  readonly isNetworkReachable: boolean;
  /** The back end refused an access token, but the tokens could not be refreshed to try again. */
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
  url: request.url,
  baseURL: request.baseURL,
  headers: withoutSecrets(request.headers),
  timeout: request.timeout,
  data: copyBody(request),
});

const copyResponse = ({ status, headers, data }: HttpResponse) => ({
  status,
  headers: withoutSecrets(headers),
  data,
});

const findReachability = async (failure: unknown) => {
  if (!isNetworkTimeoutError(failure)) {
    connections.resumeNetworkReachable();
    return true;
  }
  const isReachable = await checkInternetReachability();
  connections.setNetworkReachable(isReachable);
  return isReachable;
};

export const toGatewayError = async (
  failure: unknown,
  request: SentRequest,
): Promise<GatewayError> => {
  const isNetworkReachable = await findReachability(failure);
  const { message, name, stack } = failure instanceof Error ? failure : new Error(`${failure}`);
  const config = copyRequest(request);
  if (!(failure instanceof HttpError)) {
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

export const isHttpClientError = (value: unknown) =>
  isRecord(value) && 'isHttpClientError' in value;

export const isApiGatewayError = (value: unknown): value is GatewayError =>
  isRecord(value) && value.isHttpClientError === true;
