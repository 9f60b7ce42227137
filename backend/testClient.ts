import type { AxiosRequestConfig } from 'axios';
import { httpClient } from '@/platform/httpClient';
import type { GatewayResponse } from '@/services/gateway/apiGateway';

type Options = Pick<AxiosRequestConfig, 'headers' | 'params' | 'timeout'>;

/** Sends requests like the app of one brand. Resolves for every status, errors included. */
export const createTestClient = (baseURL: string, customerToken?: string) => {
  const send = (request: AxiosRequestConfig): Promise<GatewayResponse> =>
    httpClient.request({
      ...request,
      baseURL,
      headers: {
        'x-access-token': 'dev-access-token',
        'x-brand-id': 'kelvora',
        'x-customer-token': customerToken,
        ...request.headers,
      },
      validateStatus: () => true,
    });
  return {
    get: (url: string, options?: Options) => send({ ...options, url }),
    delete: (url: string, options?: Options) => send({ ...options, method: 'delete', url }),
    post: (url: string, data?: unknown, options?: Options) =>
      send({ ...options, method: 'post', url, data }),
    put: (url: string, data?: unknown) => send({ method: 'put', url, data }),
  };
};
