import { type HttpRequest, sendRequest } from '@/platform/http';
import type { GatewayResponse } from '@/services/gateway/apiGateway';

type Options = Pick<HttpRequest, 'headers' | 'params' | 'timeout'>;

/** Asks the back end at the address as one brand's app does. Every status is an answer. */
export const createTestClient = (baseURL: string, customerToken?: string) => {
  const send = (request: HttpRequest): Promise<GatewayResponse> =>
    sendRequest({
      ...request,
      baseURL,
      headers: {
        'x-access-token': 'dev-access-token',
        'x-brand-id': 'kelvora',
        'x-customer-token': customerToken,
        ...request.headers,
      },
      isSuccess: () => true,
    });
  return {
    get: (url: string, options?: Options) => send({ ...options, url }),
    delete: (url: string, options?: Options) => send({ ...options, method: 'delete', url }),
    post: (url: string, data?: unknown, options?: Options) =>
      send({ ...options, method: 'post', url, data }),
    put: (url: string, data?: unknown) => send({ method: 'put', url, data }),
  };
};
