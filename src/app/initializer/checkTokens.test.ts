import { Routes } from '@/config/routes';
import { cookieStore } from '@/platform/cookies';
import { secureStore } from '@/platform/storage/secureStore';
import { forgetOutsideCalls, getOutsideCalls } from '@/platform/vendors/outsideCalls';
import * as navigation from '@/services/navigation';
import {
  deleteTokens,
  forgetNewestTokens,
  getAuthAccessToken,
  storeTokens,
} from '@/services/session/authTokens';
import { storeCustomerProfile } from '@/services/session/customerProfile';
import { getProfile } from '@/services/session/requests';
import { getSession } from '@/services/session/sessionSlice';
import { updateSession } from '@/services/session/updateSession';
import { dispatch, store } from '@/store/handle';
import '../testing/startStore';
import { startBackend } from '../testing/startBackend';
import { checkTokens } from './checkTokens';

const ID = 100002;

const backend = startBackend();
const session = () => getSession(store.getState());
let navigate: jest.SpyInstance;

const signIn = async () => {
  const tokens = backend.world.tokens.issue(ID);
  await storeCustomerProfile({ id: ID, firstNames: 'Tom', surname: 'Tickner' });
  await dispatch(updateSession({ id: ID, firstNames: 'Tom', ...tokens }));
};

beforeEach(() => {
  navigate = jest.spyOn(navigation, 'navigate').mockImplementation();
});

it('keeps a customer whose tokens serve, and one without a connection', async () => {
  await signIn();
  await checkTokens();
  expect(session()).toMatchObject({
    isAuthenticated: true,
    hasRefreshedAuthTokensFromCookies: true,
  });

  backend.world.tokens.expireSignIns();
  backend.faults.add({ path: /./, drop: true });
  await checkTokens();
  expect(session().isAuthenticated).toBe(true);
});

it('opens the sign-in when the back end no longer takes the tokens', async () => {
  await signIn();
  backend.world.tokens.expireSignIns();
  await checkTokens();
  expect(session()).toMatchObject({ isAuthenticated: false, isRefreshTokenExpired: true });
  await checkTokens();
  expect(navigate.mock.calls).toEqual([[Routes.AUTH_NAVIGATION, { screen: Routes.LOGIN }]]);
  expect(session().isRefreshTokenExpired).toBe(false);
});

it('keeps a customer whose tokens the phone cannot read just now', async () => {
  await signIn();
  await cookieStore.clearAll();
  forgetNewestTokens();
  const read = jest.spyOn(secureStore, 'getItem').mockRejectedValue(new Error('busy'));
  await checkTokens();
  read.mockRestore();
  expect(session().isAuthenticated).toBe(true);
  expect(await getAuthAccessToken()).not.toBeNull();
});

it('waits until a sign-out has cleared the tokens', async () => {
  await signIn();
  backend.world.tokens.expireSignIns();
  const clearing = new Promise<void>((resolve) => setTimeout(resolve, 200));
  jest.spyOn(cookieStore, 'clearAll').mockReturnValue(clearing);
  const refused = getProfile(ID).catch(() => {});
  while (session().isAuthenticated) {
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
  await Promise.all([refused, checkTokens()]);
  expect(navigate).toHaveBeenCalledTimes(1);
});

it('removes tokens that belong to nobody', async () => {
  await storeTokens({ accessToken: 'left-behind', refreshToken: 'left-behind' });
  await checkTokens();
  expect(await getAuthAccessToken()).toBeNull();
});

it.each([
  ['the back end takes them', () => {}, undefined],
  ['the pages have none', () => cookieStore.clearAll(), 'not plausible to be tokens'],
  [
    'the back end refuses them',
    () => backend.world.tokens.expireAccessTokens(),
    'validation request',
  ],
  [
    'they cannot be read',
    () => jest.spyOn(cookieStore, 'getAll').mockRejectedValueOnce(new Error('No cookies')),
    'Error while retrieving',
  ],
])('takes lost tokens back from the web pages if %s', async (_case, prepare, reason) => {
  await signIn();
  const accessToken = await getAuthAccessToken();
  await deleteTokens();
  await prepare();
  forgetOutsideCalls();
  await checkTokens();

  expect(await getAuthAccessToken()).toBe(reason ? null : accessToken);
  expect(session().isAuthenticated).toBe(!reason);
  const reports = JSON.stringify(getOutsideCalls('crashReporting'));
  expect(reports).toContain(reason ? `AppInitializer2. Reason = ` : '[]');
  expect(reports).toContain(reason ?? '');
  expect(reports).not.toContain(accessToken);
});
