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
import { deleteTokens, endSignIn, getAuthAccessToken, getSignIn, storeTokens } from './authTokens';
import { deleteCustomerProfile, type GivenTokens } from './customerProfile';
import { removeRailcards } from './railcardPhotos';

export const makeUrlFromDomain = (domain: string) => `https://${domain}/`;

const signInPages = async (expires: string | null) => {
  for (const domain of [Config.bookingEngineDomain, Config.journeyPlannerDomain]) {
    // Without readable cookies only the web pages are signed out; the app tries again later.
    await setCustomerTokenCookie(makeUrlFromDomain(domain), domain, expires).catch(() => {});
  }
};

/** Stores the tokens and, by default, signs in the web pages with them. */
export const setAuthTokens = async ({
  accessToken,
  refreshToken,
  expires = null,
  shouldSetCookies = true,
}: GivenTokens & { readonly shouldSetCookies?: boolean }) => {
  await storeTokens({ accessToken, refreshToken });
  if (shouldSetCookies) {
    await signInPages(expires);
  }
};

/** Stores refreshed tokens in the background. */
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

/** Deletes the tokens in any case, and then rejects if the cookies could not be cleared. */
export const clearAuthTokens = async () => {
  endSignIn();
  try {
    await clearAllCookies();
  } finally {
    await deleteTokens();
  }
};

/** Deletes what shows the customer's tickets and railcards without a connection. Never rejects. */
export const clearPasses = async () => {
  await Promise.allSettled([
    removeRailcards(),
    secureStore.removeItem(SecuredItem.QORB_PRIMARY_COUPONS),
    deleteItem(StoredItem.QORB_BACKUP_COUPONS),
    deleteItem(StoredItem.QORB_IMAGE),
  ]);
};

/** Deletes as much of the customer's data as possible. Never rejects. */
export const clearTokensAndCustomer = async () => {
  await Promise.allSettled([
    clearAuthTokens(),
    secureStore.removeItem(SecuredItem.CUSTOMER_ID),
    secureStore.removeItem(SecuredItem.FIRST_NAMES),
    deleteCustomerProfile(),
    clearPasses(),
  ]);
};

/**
 * Signs the web pages in again if they have lost the token. Resolves with whether that was
 * necessary.
 */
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
    // The tokens themselves stay: by now they may have been deleted, or replaced by newer ones.
    await signInPages(null);
    return true;
  } catch {
    return false;
  }
};
