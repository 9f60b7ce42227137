import { AxiosError } from 'axios';
import { Config } from '@/config/Config';
import { Timeouts } from '@/config/timeouts';
import { httpClient } from '@/platform/httpClient';
import { rejectErrors, rejectWebPage, toGatewayError } from '@/services/gateway/gatewayError';

/** Ends a request once nothing has moved for a while, however long all of it takes. */
const watchProgress = () => {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout>;
  const stop = () => clearTimeout(timer);
  const goOn = () => {
    stop();
    timer = setTimeout(() => controller.abort(), Timeouts.EXTENDED_REQUEST_TIMEOUT);
  };
  goOn();
  return { signal: controller.signal, goOn, stop };
};

/**
 * For paths that take files without a sign-in: posts a form (`createForm`) or the bare bytes of a file
 * with the build's own headers, which `headers` may replace, and returns the answer's body. Rejects with a
 * `GatewayError`.
 */
export const postDirectly = async (
  path: string,
  body: FormData | Uint8Array,
  headers: Readonly<Record<string, string>> = {},
) => {
  const request = {
    method: 'post',
    url: path,
    baseURL: Config.apiUrl,
    headers: {
      'x-access-token': Config.apiAccessToken,
      'X-Brand-ID': Config.xBrandId,
      ...(body instanceof FormData && { 'Content-Type': 'multipart/form-data' }),
      ...headers,
    },
    timeout: 0,
  };
  const { signal, goOn, stop } = watchProgress();
  try {
    const response = await httpClient.request({
      ...request,
      data: body,
      signal,
      onUploadProgress: goOn,
    });
    rejectWebPage(response);
    rejectErrors(response);
    return response.data;
  } catch (failure) {
    const cause = signal.aborted
      ? new AxiosError('Nothing moved for too long', AxiosError.ECONNABORTED)
      : failure;
    throw await toGatewayError(cause, request);
  } finally {
    stop();
  }
};
