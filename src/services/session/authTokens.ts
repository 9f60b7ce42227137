import { SecuredItem } from '@/config/storageKeys';
import { secureStore } from '@/platform/storage/secureStore';
import { deleteItem, getItem } from '@/services/storage';
import type { GivenTokens } from './customerProfile';

/** Earlier versions of the app stored the tokens unencrypted, under the same keys. */
const { ACCESS_TOKEN, REFRESH_TOKEN } = SecuredItem;
type TokenKey = typeof ACCESS_TOKEN | typeof REFRESH_TOKEN;

/**
 * The tokens written since the app started, null for deleted ones, so that reads need not wait for
 * the store.
 */
const newest = new Map<TokenKey, string | null>();

/** For tests that go on like a new run of the app. */
export const forgetNewestTokens = () => newest.clear();

let signIn = 0;

/**
 * Changes with each sign-out. Operations that began before it compare the number, so as not to
 * write afterwards.
 */
export const getSignIn = () => signIn;

export const endSignIn = () => {
  signIn += 1;
};

/**
 * Takes over what an earlier version of the app stored unencrypted under the same key. If this fails, the
 * next read tries again.
 */
export const moveToSecureStore = async (key: SecuredItem, text: string) => {
  try {
    await secureStore.setItem(key, text);
    await deleteItem(key);
  } catch {
    // The old copy is still available.
  }
};

let failedReads = 0;

/**
 * How often the phone could not read a token: a key store may fail for some seconds after a system update. A check
 * during which the number has changed says nothing about the sign-in.
 */
export const getFailedReads = () => failedReads;

const readToken = async (key: TokenKey): Promise<string | null> => {
  if (newest.has(key)) {
    return newest.get(key) ?? null;
  }
  const secured = await secureStore.getItem(key).catch(() => {
    failedReads += 1;
    return null;
  });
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

/** Reads get the new tokens immediately; the promise resolves when they are stored. */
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
