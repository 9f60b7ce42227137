import axios, { type AxiosError, isAxiosError, isCancel } from 'axios';
import { NETWORK_ERROR_MESSAGE, NETWORK_TIMEOUT_CODE } from '@/config/apiErrors';
import { Config } from '@/config/Config';

/** Sends requests as they are: no customer, no refresh of tokens. */
export const httpClient = axios.create();

/** A lost connection is known by its message alone, whatever code the client gives it. */
const withoutNetworkCode = (failure: AxiosError) => {
  if (!failure.response && failure.code !== NETWORK_TIMEOUT_CODE && !isCancel(failure)) {
    if (failure.code === 'ERR_NETWORK') {
      failure.message = NETWORK_ERROR_MESSAGE;
    }
    delete failure.code;
  }
  return failure;
};

httpClient.interceptors.response.use(undefined, (failure: unknown) =>
  Promise.reject(isAxiosError(failure) ? withoutNetworkCode(failure) : failure),
);

/** What every request to the back end starts from. */
export const getBackEndSettings = () => ({
  baseURL: Config.apiUrl,
  timeout: Config.apiTimeout as number,
  headers: { 'x-access-token': Config.apiAccessToken, 'X-Brand-ID': Config.xBrandId },
});
