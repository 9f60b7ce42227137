import { NETWORK_ERROR_MESSAGE, NETWORK_TIMEOUT_CODE } from '@/config/apiErrors';

export interface HttpRequest {
  readonly method?: 'get' | 'head' | 'post' | 'put' | 'patch' | 'delete';
  /** A whole address, or a path below `baseURL`. */
  readonly url: string;
  readonly baseURL?: string;
  /** The query; undefined values are left out. */
  readonly params?: object;
  /** Those without a value are left out. */
  readonly headers?: Readonly<Record<string, string | number | null | undefined>>;
  /** The body: a form or a text goes out as it is, anything else as JSON. */
  readonly data?: unknown;
  /** Without one, the body is read as JSON, and stays a text where it is none. */
  readonly responseType?: 'json' | 'text' | 'arraybuffer' | 'blob';
  /** Milliseconds until the whole answer must be there; without one it may take for ever. */
  readonly timeout?: number;
  readonly signal?: AbortSignal;
  /** Other statuses fail; those from 200 to 299 succeed unless this says otherwise. */
  readonly isSuccess?: (status: number) => boolean;
}

export interface HttpResponse<Body = unknown> {
  readonly status: number;
  /** By their names in small letters. */
  readonly headers: Readonly<Record<string, string>>;
  readonly data: Body;
}

/** How requests fail. A lost connection has a message of its own and no code. */
export class HttpError extends Error {
  override readonly name = 'HttpError';

  constructor(
    message: string,
    readonly code?: string,
    /** Nothing when no answer came. */
    readonly response?: HttpResponse,
  ) {
    super(message);
  }
}

const writeQuery = (params: object) => {
  const query = new URLSearchParams();
  for (const [name, given] of Object.entries(params)) {
    const isList = Array.isArray(given);
    for (const value of isList ? given : [given]) {
      if (value !== undefined && value !== null) {
        const text = value instanceof Date ? value.toISOString() : `${value}`;
        query.append(isList ? `${name}[]` : name, text);
      }
    }
  }
  return `${query}`;
};

const writeAddress = ({ baseURL, url, params = {} }: HttpRequest) => {
  const isWhole = !baseURL || /^https?:\/\//i.test(url);
  const address = isWhole ? url : `${baseURL.replace(/\/+$/, '')}/${url.replace(/^\/+/, '')}`;
  const query = writeQuery(params);
  return query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address;
};

const writeHeaders = (given: HttpRequest['headers'] = {}) => {
  const headers = new Headers({ Accept: 'application/json, text/plain, */*' });
  for (const [name, value] of Object.entries(given)) {
    if (value !== undefined && value !== null) {
      headers.set(name, `${value}`);
    }
  }
  return headers;
};

/** The body as it goes out; the headers are told its type. */
const writeBody = (data: unknown, headers: Headers) => {
  if (data === undefined || data === null || data instanceof FormData) {
    // A form's type names the border between its parts, which is drawn when it is sent.
    headers.delete('Content-Type');
    return data;
  }
  const isText = typeof data === 'string' || data instanceof URLSearchParams;
  if (!headers.has('Content-Type')) {
    const type = isText ? 'application/x-www-form-urlencoded;charset=utf-8' : 'application/json';
    headers.set('Content-Type', type);
  }
  return isText ? `${data}` : JSON.stringify(data);
};

const readBody = (answer: Response, responseType: HttpRequest['responseType']) => {
  switch (responseType) {
    case 'arraybuffer':
      return answer.arrayBuffer();
    case 'blob':
      return answer.blob();
    default:
      return answer.text();
  }
};

/** Nothing where the text is no JSON. */
const parseJson = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

/** Runs the exchange until the time is up or the caller gives up. */
const runWithin = async <Outcome>(
  { timeout, signal }: HttpRequest,
  exchange: (signal: AbortSignal) => Promise<Outcome>,
) => {
  const controller = new AbortController();
  const abort = () => controller.abort();
  const timer = timeout ? setTimeout(abort, timeout) : undefined;
  signal?.addEventListener('abort', abort);
  if (signal?.aborted) {
    abort();
  }
  try {
    // Not every `fetch` ends the reader of a body that breaks off, even when it is aborted.
    const aborted = new Promise<never>((_, reject) => {
      controller.signal.addEventListener('abort', reject);
    });
    return await Promise.race([exchange(controller.signal), aborted]);
  } catch {
    if (signal?.aborted) {
      throw new HttpError('canceled', 'ERR_CANCELED');
    }
    throw controller.signal.aborted
      ? new HttpError(`timeout of ${timeout}ms exceeded`, NETWORK_TIMEOUT_CODE)
      : new HttpError(NETWORK_ERROR_MESSAGE);
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', abort);
  }
};

const isUsualSuccess = (status: number) => status >= 200 && status < 300;

/** Sends a request as it is: no customer, no refresh of tokens. Fails with an `HttpError`. */
export const sendRequest = async <Body = unknown>(
  request: HttpRequest,
): Promise<HttpResponse<Body>> => {
  const { method = 'get', responseType, isSuccess = isUsualSuccess } = request;
  const address = writeAddress(request);
  const headers = writeHeaders(request.headers);
  const body = writeBody(request.data, headers);

  const [answer, content] = await runWithin(request, async (signal) => {
    const answered = await fetch(address, { method: method.toUpperCase(), headers, body, signal });
    return [answered, await readBody(answered, responseType)] as const;
  });

  const isJson = typeof content === 'string' && responseType !== 'text';
  const parsed = isJson ? parseJson(content) : content;
  const { status } = answer;
  const response = {
    status,
    headers: Object.fromEntries(answer.headers),
    data: (parsed === undefined ? content : parsed) as Body,
  };
  if (!isSuccess(status)) {
    const code = status >= 400 && status < 500 ? 'ERR_BAD_REQUEST' : 'ERR_BAD_RESPONSE';
    throw new HttpError(`Request failed with status code ${status}`, code, response);
  }
  if (responseType === 'json' && content && parsed === undefined) {
    throw new HttpError('The answer is no JSON.', 'ERR_BAD_RESPONSE', response);
  }
  return response;
};
