import { Config } from '@/config/Config';

/** For requests to the back end that bypass the gateway, without a customer or a token refresh. */
export const getBackEndSettings = () => ({
  baseURL: Config.apiUrl,
  timeout: Config.apiTimeout as number,
  headers: { 'x-access-token': Config.apiAccessToken, 'X-Brand-ID': Config.xBrandId },
});
