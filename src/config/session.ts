export const AuthGrantTypes = {
  PASSWORD: 'password',
  REFRESH_TOKEN: 'refresh_token',
} as const;
export type AuthGrantTypes = (typeof AuthGrantTypes)[keyof typeof AuthGrantTypes];

export const AuthState = {
  AUTHENTICATED: 'authenticated',
  UNAUTHENTICATED: 'unauthenticated',
} as const;
export type AuthState = (typeof AuthState)[keyof typeof AuthState];

export const LogoutId = {
  APP_INIT_1: 'AppInitializer1',
  APP_INIT_2: 'AppInitializer2',
  APP_INIT_3: 'AppInitializer3',
  WEB_VIEW: 'WEB_VIEW',
} as const;
export type LogoutId = (typeof LogoutId)[keyof typeof LogoutId];

export const LogoutReason = {
  COOKIE_TOKENS_ARE_NOT_PLAUSIBLE: 'Cookie tokens are not plausible to be tokens',
  COOKIE_TOKENS_VALIDATION_FAILED: 'Cookie tokens validation request has failed',
  ERROR_WHILE_RETRIEVING_AUTH_TOKENS: 'Error while retrieving auth tokens from cookies',
  AUTH_TOKENS_VALIDATION_FAILED: 'Auth tokens validation request has failed',
} as const;
export type LogoutReason = (typeof LogoutReason)[keyof typeof LogoutReason];
