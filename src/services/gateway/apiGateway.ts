import type { AxiosRequestConfig, AxiosResponse } from 'axios';
import { Config } from '@/config/Config';
import { assemble, isRecord } from '@/model/build';
import { httpClient } from '@/platform/httpClient';
import { resumeIsNetworkReachableSentryTag } from '@/services/telemetry/networkTags';
import { getApiAccessToken, getApiBaseUrl } from './baseUrl';
import { connections } from './connections';
import {
  type GatewayError,
  rejectErrors,
  rejectWebPage,
  type SentRequest,
  toGatewayError,
} from './gatewayError';
import { hasConnection } from './reachability';
import { recoverFromRefusal } from './tokenRefresh';

export interface GatewayOptions
  extends Pick<AxiosRequestConfig, 'timeout' | 'params' | 'responseType'> {
  readonly headers?: Readonly<Record<string, string | number | null | undefined>>;
  /** The address of a service other than the back end. */
  readonly baseURL?: string;
  /** The body of a `delete` request. */
  readonly data?: unknown;
  /**
   * Makes a 401 response final: the request neither refreshes the tokens nor waits for a refresh.
   */
  readonly isRetried?: boolean;
  /** The caller reads the answer's `errors` itself. Otherwise errors without a result are a refusal. */
  readonly readsErrors?: boolean;
  /**
   * Where else the request carries the customer's token. It is asked again when the request is repeated with
   * a fresh one.
   */
  readonly carryToken?: (accessToken: string) => Pick<GatewayOptions, 'headers' | 'params'>;
}

// biome-ignore lint/suspicious/noExplicitAny: the body is kept as it came, and its reader knows its form
type AnyBody = any;

export interface GatewayResponse<Body = AnyBody> {
  readonly status: number;
  readonly headers: Readonly<Record<string, unknown>>;
  readonly data: Body;
}

interface Request extends GatewayOptions {
  readonly method: 'get' | 'delete' | 'post' | 'put' | 'patch';
  readonly url: string;
}

const chooseTimeout = (asked: number = Config.apiTimeout) =>
  asked === Config.apiTimeout ? connections.getTimeout() || Config.apiTimeout : asked;

const prepareHeaders = async (own: GatewayOptions['headers'] = {}) => {
  const named = Object.entries(own).map(([name, value]) => [name.toLowerCase(), value]);
  const headers = { 'x-access-token': getApiAccessToken(), ...Object.fromEntries(named) };
  const accessToken = await connections.getAccessToken();
  const traceToken = await connections.getTraceToken();
  return {
    ...headers,
    ...(accessToken && { 'x-customer-token': accessToken }),
    ...(traceToken && { 'x-trace-token': traceToken }),
    'x-brand-id': Config.xBrandId,
  };
};

const isBlank = (data: unknown) => data === undefined || data === null || data === '';

/** A station's code is a text of four digits everywhere, but it may come as a number. */
const spellStationCodes = (data: unknown): void => {
  if (typeof data !== 'object' || data === null) {
    return;
  }
  for (const [name, value] of Object.entries(data)) {
    if (name === 'nlc' && typeof value === 'number') {
      Object.assign(data, { nlc: String(value).padStart(4, '0') });
    } else {
      spellStationCodes(value);
    }
  }
};

const readAnswer = ({ status, headers, data }: AxiosResponse): GatewayResponse => {
  if (isBlank(data)) {
    return { status, headers, data: {} };
  }
  spellStationCodes(data);
  const isLinked = isRecord(data) && data.result && data.links;
  if (!isLinked) {
    return { status, headers, data };
  }
  const { links, ...body } = data;
  return { status, headers, data: { ...body, result: assemble(data.result, links) } };
};

/** Turns every failure into a `GatewayError`. */
const attempt = async <Outcome>(request: SentRequest, act: () => Promise<Outcome>) => {
  try {
    return await act();
  } catch (failure) {
    throw await toGatewayError(failure, request);
  }
};

const send = async <Body>({
  isRetried,
  readsErrors,
  headers: ownHeaders,
  carryToken,
  ...options
}: Request): Promise<GatewayResponse<Body>> => {
  const request = {
    baseURL: getApiBaseUrl(),
    ...options,
    timeout: chooseTimeout(options.timeout),
    headers: {},
  };
  const exchange = (headers: NonNullable<GatewayOptions['headers']>) => {
    const carried = carryToken?.(`${headers['x-customer-token'] ?? ''}`);
    const prepared = { ...request, ...carried, headers: { ...headers, ...carried?.headers } };
    return attempt({ ...prepared, isOffline: !hasConnection() }, async () => {
      const response = await httpClient.request(prepared);
      resumeIsNetworkReachableSentryTag();
      rejectWebPage(response);
      // What other services mean by the field is unknown.
      if (!readsErrors && !options.baseURL) {
        rejectErrors(response);
      }
      return readAnswer(response);
    });
  };

  const signIn = connections.getSignIn();
  const headers = await attempt(request, () => prepareHeaders(ownHeaders));
  try {
    return await exchange(headers);
  } catch (error) {
    const failure = error as GatewayError;
    if (failure.status !== 401 || isRetried) {
      throw failure;
    }
    return recoverFromRefusal(failure, signIn, (accessToken) =>
      exchange({ ...headers, 'x-customer-token': accessToken }),
    );
  }
};

/**
 * Sends requests to the back end. Paths are relative to its address, and callers encode the ids in
 * them. Every failure is a `GatewayError`; a web page counts as no answer, and an answer without a
 * body, such as a 204, has `{}` for one.
 */
export const apiGateway = {
  get: <Body = AnyBody>(url: string, options?: GatewayOptions) =>
    send<Body>({ ...options, method: 'get', url }),
  delete: <Body = AnyBody>(url: string, options?: GatewayOptions) =>
    send<Body>({ ...options, method: 'delete', url }),
  post: <Body = AnyBody>(url: string, data?: unknown, options?: GatewayOptions) =>
    send<Body>({ ...options, method: 'post', url, data }),
  put: <Body = AnyBody>(url: string, data?: unknown, options?: GatewayOptions) =>
    send<Body>({ ...options, method: 'put', url, data }),
  patch: <Body = AnyBody>(url: string, data?: unknown, options?: GatewayOptions) =>
    send<Body>({ ...options, method: 'patch', url, data }),
};
