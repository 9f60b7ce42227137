import { httpClient } from '@/platform/httpClient';

/** As browsers do by themselves when the connection breaks before the answer. */
export const sendEachPostTwice = () => {
  const { request } = httpClient;
  jest.spyOn(httpClient, 'request').mockImplementation(async (config) => {
    if (config.method === 'post') {
      await request.call(httpClient, config).catch(() => {});
    }
    return request.call(httpClient, config);
  });
};
