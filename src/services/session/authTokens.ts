import { SecuredItem } from '@/config/storageKeys';
import { secureStore } from '@/platform/storage/secureStore';
import { deleteItem, getItem } from '@/services/storage';
import type { GivenTokens } from './customerProfile';

/** Earlier versions kept the tokens in the plain store, under the same keys. */
const { ACCESS_TOKEN, REFRESH_TOKEN } = SecuredItem;
type TokenKey = typeof ACCESS_TOKEN | typeof REFRESH_TOKEN;

/** What this run has written, null for a deleted token: reads must not wait for the store to catch up. */
const newest = new Map<TokenKey, string | null>();

let signIn = 0;

/** Differs before and after a sign-out: what began before it must not write afterwards. */
export const getSignIn = () => signIn;

export const endSignIn = () => {
  signIn += 1;
};

/** A token that cannot be moved now is moved the next time it is read. */
const moveToSecureStore = async (key: TokenKey, token: string) => {
  try {
    await secureStore.setItem(key, token);
    await deleteItem(key);
  } catch {
    // The old copy is still there.
  }
};

const readToken = async (key: TokenKey): Promise<string | null> => {
  if (newest.has(key)) {
    return newest.get(key) ?? null;
  }
  const secured = await secureStore.getItem(key).catch(() => null);
  const token = secured || (await getItem(key));
  if (newest.has(key)) {
    return readToken(key);
  }
  if (token && !secured) {
    await moveToSecureStore(key, token);
  }
  return token || null;
};

export const getAuthAccessToken = () => readToken(ACCESS_TOKEN);
export const getAuthRefreshToken = () => readToken(REFRESH_TOKEN);

/** Reads see the tokens at once; the promise is that of the store. */
export const storeTokens = async ({ accessToken, refreshToken }: GivenTokens) => {
  const write = async (key: TokenKey, token?: string | null) => {
    if (token) {
      newest.set(key, token);
      await secureStore.setItem(key, token);
    }
  };
  await Promise.all([write(ACCESS_TOKEN, accessToken), write(REFRESH_TOKEN, refreshToken)]);
};

export const deleteTokens = async () => {
  newest.set(ACCESS_TOKEN, null).set(REFRESH_TOKEN, null);
  for (const key of [ACCESS_TOKEN, REFRESH_TOKEN]) {
    await secureStore.removeItem(key).catch(() => {});
    await deleteItem(key);
  }
};
