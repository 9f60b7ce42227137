import { startBackend } from '@/app/testing/startBackend';
import { SecuredItem } from '@/config/storageKeys';
import { cookieStore } from '@/platform/cookies';
import { secureStore } from '@/platform/storage/secureStore';
import { getAuthAccessToken, storeTokens } from '@/services/session/authTokens';
import { storeCustomerProfile } from '@/services/session/customerProfile';
import { setSession } from '@/services/session/sessionSlice';
import type { AppDispatch } from '@/store/state';
import {
  clearCustomerTokenCookie,
  decodeQuavCookie,
  encodeQuavCookie,
  getCookieTokens,
  getCookieUrl,
  isCookieConsentSet,
  isCustomerTokenSet,
  refreshCustomerTokenCookie,
  setCustomerTokenCookie,
} from './cookies';
import { syncAppFromCookie } from './syncAppFromCookie';

const domain = 'kelvora.example';
const address = `https://${domain}/`;
const customer = { id: 7, firstNames: 'Ann', surname: 'Lee', email: 'ann@passenger.example' };
const profile = {
  ...customer,
  title: 'Dr',
  telephoneNumber: '020',
  preferences: { isOver16: true },
};

const readCookie = async () => {
  const { 'Customer-Token': text } = await cookieStore.getAll(address);
  return decodeQuavCookie(text) as { customer: { accessToken: object } };
};

beforeEach(() => localStorage.clear());

test.each([
  [{ a: 'x,y' }, '{%22a%22:%22x%2Cy%22}'],
  [{ a: 'x;y' }, '{%22a%22:%22x\\u003by%22}'],
])('the pages read %j as %s', (value, text) => {
  expect(encodeQuavCookie(value)).toBe(text);
  expect(decodeQuavCookie(text)).toEqual(value);
});

test.each([
  ['https://kelvora.example/orders/12?in-app=true', 'https://kelvora.example'],
  ['kelvora.example', ''],
])('the cookies of %j are those of %j', (page, url) => {
  expect(getCookieUrl(page)).toBe(url);
});

it('signs the pages in as the stored customer, and out', async () => {
  await setCustomerTokenCookie(address, domain);
  expect(await cookieStore.getAll(address)).toEqual({});

  await storeCustomerProfile({ ...profile, accessToken: { accessToken: 'old' } });
  expect(await secureStore.getItem(SecuredItem.CUSTOMER_PROFILE)).not.toContain('old');
  await storeTokens({ accessToken: 'a', refreshToken: 'r' });
  await setCustomerTokenCookie(address, domain, '2026-07-01T10:00:00Z');
  const token = { accessToken: 'a', refreshToken: 'r', expires: '2026-07-01T10:00:00Z' };
  expect(await readCookie()).toEqual({
    customer: {
      ...profile,
      accessToken: { ...token, customer, tokenType: 'bearer', showPasswordChangeModal: false },
    },
  });
  const { 'last-user-activity': activity } = await cookieStore.getAll(address);
  expect(activity).toMatch(/^%22\\%22\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(Z|[+-]\d\d:\d\d)\\%22%22$/);

  const { customer: written } = await readCookie();
  await refreshCustomerTokenCookie(address, domain, 'b', 's', null);
  expect((await readCookie()).customer).toEqual({
    ...written,
    accessToken: { ...written.accessToken, accessToken: 'b', refreshToken: 's', expires: null },
  });

  await clearCustomerTokenCookie(address, domain);
  expect(await isCustomerTokenSet(address)).toBe(false);
  expect(await isCookieConsentSet(address)).toBe(true);
  await refreshCustomerTokenCookie(address, domain, 'c', 't', null);
  expect(await getCookieTokens(address)).toMatchObject({ accessToken: '', refreshToken: '' });
});

describe('a sign-in made by a page', () => {
  const backend = startBackend();

  const signInOnPage = async (given: { id: number; firstNames?: string }, accessToken: string) => {
    const token = { customer: given, accessToken, refreshToken: 'page-refresh', expires: '' };
    const value = encodeQuavCookie({ customer: { accessToken: token } });
    await cookieStore.set(address, { name: 'Customer-Token', value, domain });
    const actions: unknown[] = [];
    const dispatch = ((action: unknown) =>
      typeof action === 'function'
        ? action(dispatch, () => ({ session: {} }))
        : actions.push(action)) as AppDispatch;
    await syncAppFromCookie(address, dispatch);
    return actions;
  };
  const readProfile = async () =>
    JSON.parse((await secureStore.getItem(SecuredItem.CUSTOMER_PROFILE)) ?? 'null');

  it('keeps what the app knows of the same customer', async () => {
    await storeCustomerProfile(profile);
    const actions = await signInOnPage({ id: 7, firstNames: 'Anne' }, 'page-token');
    const { preferences, ...known } = { ...profile, firstNames: 'Anne' };
    expect(actions).toEqual([setSession(expect.objectContaining(known))]);
    expect(await readProfile()).toEqual({ ...known, preferences });
    expect(await getAuthAccessToken()).toBe('page-token');
  });

  it('reads the profile of another customer', async () => {
    await storeCustomerProfile(profile);
    const other = backend.world.customers.byEmail('tickets@passenger.example');
    const id = other?.id ?? 0;
    const { accessToken } = backend.world.tokens.issue(id);
    await signInOnPage({ id }, accessToken);
    expect(await readProfile()).toMatchObject({ id, addresses: other?.addresses });
    expect(await readProfile()).not.toHaveProperty('accessToken');
    expect(await getAuthAccessToken()).toBe(accessToken);
  });

  it('changes nothing when it cannot be read', async () => {
    await storeCustomerProfile(profile);
    await storeTokens({ accessToken: 'a', refreshToken: 'r' });
    expect(await signInOnPage({ id: 0 }, 'page-token')).toEqual([]);
    expect(await signInOnPage({ id: 8 }, 'refused')).toEqual([]);
    expect(await readProfile()).toEqual(profile);
    expect(await getAuthAccessToken()).toBe('a');
  });
});
