import { Config } from '@/config/Config';

/** What a request starts from that goes to the back end past the gateway: no customer, no refresh of tokens. */
export const getBackEndSettings = () => ({
  baseURL: Config.apiUrl,
  timeout: Config.apiTimeout as number,
  headers: { 'x-access-token': Config.apiAccessToken, 'X-Brand-ID': Config.xBrandId },
});
