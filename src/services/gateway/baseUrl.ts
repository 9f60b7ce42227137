import { Config } from '@/config/Config';

/** Development hosts that take the build's alternative access token. */
const ALTERNATIVE_HOSTS = '.zarn.example';

let chosen: string | undefined;

export const getApiBaseUrl = () => chosen ?? Config.apiUrl;

export const getApiAccessToken = () =>
  chosen?.includes(ALTERNATIVE_HOSTS) && Config.apiZarnAccessToken
    ? Config.apiZarnAccessToken
    : Config.apiAccessToken;

/** Changes the address of the back end, in development builds only. */
export const setApiBaseUrl = (address: string) => {
  if (Config.environmentType === 'DEV') {
    chosen = address;
  }
};
