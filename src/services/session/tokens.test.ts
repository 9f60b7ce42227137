/*
 * Exercises the storing of tokens, their copying into the cookies of the web pages, and the device
 * id. `restart` discards what the modules hold in memory, so a value found again afterwards must
 * have come from storage. Failures are produced by spies on a store, which take effect only on the
 * module instance that the code under test has loaded.
 */
import { Config } from '@/config/Config';
import { SecuredItem } from '@/config/storageKeys';
import { plainStore } from '@/platform/storage/plainStore';
import { secureStore } from '@/platform/storage/secureStore';
import { getCookieTokens } from '../webView/cookies';
import { useTraceToken } from './deviceId';

type Modules = typeof import('./authTokens') & typeof import('./tokens');

/** Simulates a restart of the app, after which only stored data is left. */
const restart = (): Modules => {
  // Modules required after this are evaluated afresh. Both come from the same new registry, so
  // `tokens` works with the very `authTokens` instance returned here, while the imports at the top
  // keep their older instances.
  jest.resetModules();
  return { ...require('./authTokens'), ...require('./tokens') };
};

const KEY = SecuredItem.ACCESS_TOKEN;
beforeEach(() => localStorage.clear());

it('moves a token of an earlier version into the secure store', async () => {
  await plainStore.setItem(KEY, 'old');
  expect(await restart().getAuthAccessToken()).toBe('old');
  expect([await secureStore.getItem(KEY), await plainStore.getItem(KEY)]).toEqual(['old', null]);
});

it('keeps the old copy until the secure store has the token', async () => {
  await plainStore.setItem(KEY, 'old');
  const { getAuthAccessToken } = restart();
  // Has to follow `restart`: the `secureStore` imported at the top is not the instance that the
  // restarted modules use, so a spy on it would change nothing.
  const { secureStore: current } = require('@/platform/storage/secureStore');
  jest.spyOn(current, 'setItem').mockRejectedValueOnce(new Error('full'));
  expect(await getAuthAccessToken()).toBe('old');
  expect(await plainStore.getItem(KEY)).toBe('old');
});

it('keeps the stored token where a new one is missing', async () => {
  const { setAuthTokens, getAuthRefreshToken } = restart();
  await setAuthTokens({ accessToken: 'a', refreshToken: 'r', shouldSetCookies: false });
  // No refresh token is given, so 'r' has to survive this call.
  await setAuthTokens({ accessToken: 'b', shouldSetCookies: false });
  expect(await getAuthRefreshToken()).toBe('r');
  expect(await restart().getAuthAccessToken()).toBe('b');
});

it("writes the web pages' cookies only when they lack the token", async () => {
  const { refreshAuthCookies, setAuthTokens } = restart();
  // Without an access token it returns before any cookie is read.
  expect(await refreshAuthCookies()).toBe(false);
  await plainStore.setItem('quav_customer_profile', JSON.stringify({ id: 7, firstNames: 'Ann' }));
  // Leaves the cookies unwritten, so that the first refresh below finds no 'a' in them and the
  // second finds it for both domains.
  await setAuthTokens({ accessToken: 'a', refreshToken: 'r', shouldSetCookies: false });
  expect(await refreshAuthCookies()).toBe(true);
  expect(await refreshAuthCookies()).toBe(false);
  expect(await getCookieTokens('https://127.0.0.1/')).toMatchObject({
    accessToken: 'a',
    refreshToken: 'r',
  });
  // An earlier version of the app had stored it there.
  expect(await plainStore.getItem('quav_customer_profile')).toBeNull();
});

it('leaves tokens alone that have come while the cookies were read', async () => {
  const { getAuthAccessToken, refreshAuthCookies, setAuthTokens } = restart();
  await plainStore.setItem('quav_customer_profile', JSON.stringify({ id: 7, firstNames: 'Ann' }));
  await setAuthTokens({ accessToken: 'a', refreshToken: 'r', shouldSetCookies: false });
  // Deliberately not awaited: the newer tokens have to arrive while this call is still running.
  const refreshed = refreshAuthCookies();
  await new Promise((resolve) => setTimeout(resolve, 20));
  await setAuthTokens({ accessToken: 'b', refreshToken: 's', shouldSetCookies: false });
  expect(await refreshed).toBe(true);
  expect(await getAuthAccessToken()).toBe('b');
  // `signInPages` is handed no token, which is why the cookies can end up with 'b' although the
  // refresh began with 'a'.
  expect(await getCookieTokens('https://127.0.0.1/')).toMatchObject({ accessToken: 'b' });
});

it('keeps the tokens where the cookies cannot be read', async () => {
  const { getAuthAccessToken, setAuthTokens } = restart();
  await plainStore.setItem('quav_customer_profile', JSON.stringify({ id: 7, firstNames: 'Ann' }));
  const { cookieStore } = require('@/platform/cookies');
  const read = jest.spyOn(cookieStore, 'getAll').mockRejectedValue(new Error('no web view'));
  await setAuthTokens({ accessToken: 'a', refreshToken: 'r' });
  expect(await getAuthAccessToken()).toBe('a');
  // One read for each of the two domains: `signInPages` swallows the first failure and still tries
  // the second.
  expect(read).toHaveBeenCalledTimes(2);
});

it('creates one device id for simultaneous calls, and stores it', async () => {
  // All ten calls start before the first can finish. The set merges equal ids, so a size of 1
  // means that they agree.
  const tokens = new Set(await Promise.all(Array.from({ length: 10 }, useTraceToken)));
  tokens.add(await useTraceToken());
  expect(tokens.size).toBe(1);
  // The fixed 4 is the version digit of a random UUID, and [89ab] its variant digit.
  const uuid = '[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}';
  expect([...tokens][0]).toMatch(new RegExp(`^${Config.bundleIdentifier}/android/${uuid}$`));
});

it('goes on with one device id where it cannot be stored', async () => {
  jest.resetModules();
  // The spy must be in place before `deviceId` is loaded below, and on the instance from the same
  // registry.
  const { secureStore: current } = require('@/platform/storage/secureStore');
  jest.spyOn(current, 'setItem').mockRejectedValue(new Error('full'));
  const { useUId } = require('./deviceId') as typeof import('./deviceId');
  expect(await useUId()).toMatch(/^[0-9a-f-]{36}$/);
  expect(await useUId()).toBe(await useUId());
});
