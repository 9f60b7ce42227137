import { Config } from '@/config/Config';
import { SecuredItem, StoredItem } from '@/config/storageKeys';
import { secureStore } from '@/platform/storage/secureStore';
import type { AuthTokens } from '@/services/gateway/connections';
import { deleteItem } from '@/services/storage';
import {
  clearAllCookies,
  getCookieTokens,
  refreshCustomerTokenCookie,
  setCustomerTokenCookie,
} from '@/services/webView/cookies';
import {
  deleteTokens,
  endSignIn,
  getAuthAccessToken,
  getAuthRefreshToken,
  getSignIn,
  storeTokens,
} from './authTokens';
import type { GivenTokens } from './customerProfile';

export const makeUrlFromDomain = (domain: string) => `https://${domain}/`;

/** Keeps the customer's tokens and, unless told otherwise, signs the web pages in with them. */
export const setAuthTokens = async ({
  accessToken,
  refreshToken,
  expires = null,
  shouldSetCookies = true,
}: GivenTokens & { readonly shouldSetCookies?: boolean }) => {
  await storeTokens({ accessToken, refreshToken });
  if (shouldSetCookies) {
    for (const domain of [Config.bookingEngineDomain, Config.journeyPlannerDomain]) {
      await setCustomerTokenCookie(makeUrlFromDomain(domain), domain, expires);
    }
  }
};

/** Takes over the outcome of a token refresh; nobody waits for it. */
export const takeRefreshedTokens = (tokens: AuthTokens) => {
  const { accessToken, refreshToken, expires } = tokens;
  const { delayRepayUrl, delayRepayDomain, journeyPlannerUrl, journeyPlannerDomain } = Config;
  const sites = [
    [delayRepayUrl, delayRepayDomain],
    [journeyPlannerUrl, journeyPlannerDomain],
  ] as const;
  const writes = [
    setAuthTokens(tokens),
    ...sites.map(([address, domain]) =>
      refreshCustomerTokenCookie(address, domain, accessToken, refreshToken, expires),
    ),
  ];
  Promise.allSettled(writes);
};

/** Fails when the cookies cannot be cleared; the tokens are gone even then. */
export const clearAuthTokens = async () => {
  endSignIn();
  try {
    await clearAllCookies();
  } finally {
    await deleteTokens();
  }
};

const securedAtSignIn = [
  SecuredItem.CUSTOMER_ID,
  SecuredItem.FIRST_NAMES,
  SecuredItem.DRC_ASSIGNED_ARR,
  SecuredItem.QORB_PRIMARY_COUPONS,
];

const storedAtSignIn = [
  StoredItem.CUSTOMER_PROFILE,
  StoredItem.QORB_BACKUP_COUPONS,
  StoredItem.QORB_IMAGE,
];

/** Forgets the customer as far as it can; never fails. */
export const clearTokensAndCustomer = async () => {
  await Promise.allSettled([
    clearAuthTokens(),
    ...securedAtSignIn.map((key) => secureStore.removeItem(key)),
    ...storedAtSignIn.map(deleteItem),
  ]);
};

/** Signs the web pages in again where they no longer have the customer's token; tells whether it had to. */
export const refreshAuthCookies = async () => {
  const signIn = getSignIn();
  try {
    const accessToken = await getAuthAccessToken();
    if (!accessToken) {
      return false;
    }
    const readCookieToken = async (domain: string) =>
      (await getCookieTokens(makeUrlFromDomain(domain)).catch(() => undefined))?.accessToken;
    const cookieTokens = [
      await readCookieToken(Config.bookingEngineDomain),
      await readCookieToken(Config.journeyPlannerDomain),
    ];
    const isWritten = cookieTokens.every((token) => token === accessToken);
    if (isWritten || signIn !== getSignIn()) {
      return false;
    }
    await setAuthTokens({ accessToken, refreshToken: await getAuthRefreshToken() });
    return true;
  } catch {
    return false;
  }
};
