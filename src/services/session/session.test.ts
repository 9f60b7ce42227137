import { configureStore } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react';
import { startBackend } from '@/app/testing/startBackend';
import { LogoutId } from '@/config/session';
import { SecuredItem, StoredItem } from '@/config/storageKeys';
import { cookieStore } from '@/platform/cookies';
import { plainStore } from '@/platform/storage/plainStore';
import { secureStore } from '@/platform/storage/secureStore';
import { forgetOutsideCalls, getOutsideCalls } from '@/platform/vendors/outsideCalls';
import { settingsSlice } from '@/services/settings/settingsSlice';
import {
  setIsFirebaseTrackingAllowed,
  setIsTrackingAllowed,
} from '@/services/telemetry/trackingSwitches';
import { connectStore, dispatch, store } from '@/store/handle';
import type { AppStore } from '@/store/state';
import { apiGateway } from '../gateway/apiGateway';
import { forgetNewestTokens, getAuthAccessToken, getAuthRefreshToken } from './authTokens';
import { connectServices } from './connectServices';
import { storeCustomerProfile } from './customerProfile';
import { logout } from './logout';
import { getProfile, getProfileCustomTokens } from './requests';
import { getSession, sessionSlice, setAutoDrOptedIn } from './sessionSlice';
import { checkAuthTokensValidity, validateAuthTokens } from './tokenChecks';
import { updateCustomerInfo, updateSession } from './updateSession';

const ID = 100002;
const COOKIES_AT = 'https://127.0.0.1/';

const backend = startBackend();
const getReports = () =>
  getOutsideCalls('crashReporting')
    .filter(({ operation }) => operation.startsWith('captureMessage'))
    .map(({ details }) => details[0]);

const signIn = async () => {
  const tokens = backend.world.tokens.issue(ID);
  await storeCustomerProfile({
    id: ID,
    firstNames: 'Tom',
    surname: 'Tickner',
    accessToken: tokens,
  });
  await dispatch(updateSession({ id: ID, firstNames: 'Tom', ...tokens }));
  return tokens;
};
const session = () => getSession(store.getState());
const registerDevice = () =>
  plainStore.setItem(StoredItem.CLOUD_MESSAGING_INFO, JSON.stringify({ fcmTokenId: 77 }));

beforeEach(async () => {
  localStorage.clear();
  const made = configureStore({
    reducer: { session: sessionSlice.reducer, settings: settingsSlice.reducer },
  });
  connectStore(made as unknown as AppStore);
  connectServices();
  setIsTrackingAllowed(true);
  setIsFirebaseTrackingAllowed(true);
  await dispatch(logout());
  forgetOutsideCalls();
});

afterEach(() => jest.restoreAllMocks());

it('signs in, reads the profile anew and signs out without leaving the customer behind', async () => {
  const tokens = await signIn();
  expect(session()).toMatchObject({ isAuthenticated: true, customerId: ID, addresses: undefined });
  await waitFor(() =>
    expect(getOutsideCalls('analytics').at(-1)).toMatchObject({
      operation: 'setUserId',
      details: [`${ID}`],
    }),
  );
  expect(await secureStore.getItem(SecuredItem.CUSTOMER_PROFILE)).not.toContain(tokens.accessToken);
  expect(await cookieStore.getAll(COOKIES_AT)).toHaveProperty(
    'Customer-Token',
    expect.stringContaining(tokens.accessToken),
  );

  await dispatch(updateCustomerInfo());
  expect(session()).toMatchObject({ surname: 'Tickner', addresses: [{}, {}], isFirstLogin: false });
  expect(await getAuthAccessToken()).not.toBe(tokens.accessToken);

  await registerDevice();
  const removed = jest.spyOn(apiGateway, 'delete');
  const callback = jest.fn();
  await dispatch(logout(false, { logoutId: LogoutId.WEB_VIEW }, callback));
  expect(removed.mock.calls[0]?.[0]).toBe(`/customers/${ID}/device-registration/77`);
  expect(getReports()).toEqual([
    'Application logout event without pressing the log out CTA, logoutId = WEB_VIEW',
  ]);
  expect(callback).toHaveBeenCalledTimes(1);
  expect(session()).toMatchObject({
    isAuthenticated: false,
    customerId: null,
    telephoneNumber: '',
    isRefreshTokenExpired: false,
  });
  const left = Object.keys(localStorage).filter((key) => /token|customer|first/.test(key));
  expect(left).toEqual([]);
  expect(await cookieStore.getAll(COOKIES_AT)).toEqual({});
});

it('signs out once, and without a deadlock, when the refresh is refused', async () => {
  await signIn();
  await registerDevice();
  backend.world.tokens.expireSignIns();
  const taken = jest.spyOn(backend.faults, 'take');
  const answers = await Promise.allSettled([getProfile(ID), getProfile(ID), getProfile(ID)]);
  expect(answers.every(({ status }) => status === 'rejected')).toBe(true);
  expect(session()).toMatchObject({ isAuthenticated: false, isRefreshTokenExpired: true });
  expect(getReports()).toEqual([
    'Application logout event without pressing the log out CTA, Reason = Refresh token has expired',
  ]);
  const requests = taken.mock.calls.map(([method, path]) => `${method} ${path}`);
  expect(requests.filter((one) => /refresh|^DELETE/.test(one))).toEqual([
    'POST /customers/auth/refresh',
    `DELETE /customers/${ID}/device-registration/77`,
  ]);
  expect(await getAuthRefreshToken()).toBeNull();
});

it('uses refreshed tokens before the store has them', async () => {
  const spent = await signIn();
  const { setItem } = secureStore;
  jest
    .spyOn(secureStore, 'setItem')
    .mockImplementation((key, text) =>
      key === SecuredItem.REFRESH_TOKEN ? new Promise(() => {}) : setItem(key, text),
    );
  backend.world.tokens.expireAccessTokens();
  await getProfile(ID);
  expect(await getAuthRefreshToken()).not.toBe(spent.refreshToken);
});

it.each([
  ['the cookies', () => jest.spyOn(cookieStore, 'clearAll').mockRejectedValue(new Error())],
  ['the customer id', () => jest.spyOn(secureStore, 'getItem').mockRejectedValue(new Error())],
])('finishes the sign-out when %s cannot be reached', async (_what, breakIt) => {
  await signIn();
  await registerDevice();
  breakIt();
  await dispatch(logout());
  jest.restoreAllMocks();
  expect(session().isAuthenticated).toBe(false);
  expect(await secureStore.getItem(SecuredItem.ACCESS_TOKEN)).toBeNull();
  expect(await secureStore.getItem(SecuredItem.REFRESH_TOKEN)).toBeNull();
});

it('signs nobody in when the tokens cannot be kept', async () => {
  jest.spyOn(secureStore, 'setItem').mockRejectedValue(new Error('full'));
  await expect(signIn()).rejects.toThrow('full');
  expect(session().isAuthenticated).toBe(false);
  expect(await getAuthAccessToken()).toBeNull();
});

it('does not sign in again a customer who signs out while the profile is read', async () => {
  await signIn();
  backend.faults.add({ path: `/customers/${ID}`, delayMs: 50 });
  const update = dispatch(updateCustomerInfo());
  await dispatch(logout());
  await update;
  expect(session().isAuthenticated).toBe(false);
  expect(await getAuthAccessToken()).toBeNull();
});

it('keeps the answer to a sign-up for One Click Delay Repay that is newer than the profile', async () => {
  await signIn();
  backend.faults.add({ path: `/customers/${ID}`, delayMs: 50, times: 1 });
  const update = dispatch(updateCustomerInfo());
  await new Promise((resolve) => setTimeout(resolve, 20));
  dispatch(setAutoDrOptedIn({ customerId: ID, autoDrOptedIn: true }));
  await update;
  expect(session().autoDrOptedIn).toBe(true);
  await dispatch(updateCustomerInfo());
  expect(session().autoDrOptedIn).toBe(false);
});

describe('the check of the tokens', () => {
  const expire = () => backend.world.tokens.expireAccessTokens();
  const path = `/customers/${ID}`;
  const refresh = '/customers/auth/refresh';

  it.each<[string, boolean, () => void]>([
    ['are fresh', true, () => {}],
    ['can be refreshed', true, expire],
    ['are refused', false, () => backend.faults.add({ path, status: 404 })],
    [
      'meet a gateway that restarts',
      true,
      () => backend.faults.add({ path, status: 404, body: { message: 'No route matched.' } }),
    ],
    [
      'meet a refusal that says it is none',
      true,
      () => backend.faults.add({ path, body: { errors: [{ code: 1, message: 'Busy' }] } }),
    ],
    [
      'cannot be read by the phone',
      true,
      () => {
        forgetNewestTokens();
        jest.spyOn(secureStore, 'getItem').mockRejectedValue(new Error('busy'));
      },
    ],
    ['meet a broken back end', true, () => backend.faults.add({ path, status: 502 })],
    ['meet too many others', true, () => backend.faults.add({ path, status: 429 })],
    ['meet no back end', true, () => backend.faults.add({ path, drop: true })],
    [
      'cannot be refreshed now',
      true,
      () => {
        expire();
        backend.faults.add({ path: refresh, status: 500 });
      },
    ],
    [
      'can no longer be refreshed',
      false,
      () => {
        expire();
        backend.world.tokens.expireRefreshTokens();
      },
    ],
  ])('tokens that %s: %s', async (_what, expected, prepare) => {
    await signIn();
    prepare();
    expect(await checkAuthTokensValidity(ID, 500)).toBe(expected);
  });

  it('sends the given token, not the stored one', async () => {
    await signIn();
    const other = backend.world.tokens.issue(100003);
    expect(await getProfileCustomTokens(100003, other.accessToken)).toMatchObject({ id: 100003 });
    expect(await validateAuthTokens(100003, other.accessToken)).toBe(true);
    expect(await validateAuthTokens(ID, other.accessToken)).toBe(false);
    expect(await checkAuthTokensValidity(null)).toBe(true);
  });
});
