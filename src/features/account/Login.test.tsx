import { act, screen, waitFor } from '@testing-library/react';
import { AuthNavigation } from '@/app/navigation/AuthNavigation';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, goBack, press, user, waitForScreen } from '@/app/testing/user';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { SecuredItem, StoredItem } from '@/config/storageKeys';
import { setOrder } from '@/features/order/orderSlice';
import { anOrder } from '@/model/order/orderFixtures';
import { plainStore } from '@/platform/storage/plainStore';
import { secureStore } from '@/platform/storage/secureStore';
import { apiGateway } from '@/services/gateway/apiGateway';
import { navigate, navigationReference } from '@/services/navigation';
import { getAuthAccessToken } from '@/services/session/authTokens';
import { logout } from '@/services/session/logout';
import { getSession, resetSessionState, setSession } from '@/services/session/sessionSlice';
import * as analytics from '@/services/telemetry/useAnalytics';
import { dispatch, store } from '@/store/handle';
import type { LoginParameters } from './authParameters';

const PASSWORD = 'Passenger1';

const session = () => getSession(store.getState());
const backend = startBackend();
let sendEvent: jest.SpyInstance;
beforeEach(() => {
  sendEvent = jest.spyOn(analytics.useAnalytics(), 'sendEvent');
});

/** Resolves once the header has taken the focus, as it would otherwise do while the test types. */
const waitForLogin = async () => {
  const header = await screen.findByRole('heading', { name: 'Log into your Kelvora account' });
  await waitFor(() => expect(document.activeElement).toBe(header));
};

const open = async (params?: LoginParameters) => {
  const [from] = params?.redirectData ?? [];
  const below = from ? [Routes.TABS_NAVIGATION, from] : undefined;
  const login = { screen: Routes.LOGIN, params };
  await openScreen(Routes.AUTH_NAVIGATION, AuthNavigation, login, { below });
  await waitForLogin();
};

const email = () => screen.getByLabelText<HTMLInputElement>(/^Enter email address/);
const password = () => screen.getByLabelText<HTMLInputElement>(/^Enter password/);
const button = () => screen.getByRole<HTMLButtonElement>('button', { name: 'Log in' });
const openScreens = () => navigationReference.getRootState()?.routes.map(({ name }) => name);

const signIn = async (who: string, word = PASSWORD) => {
  await user.type(email(), who);
  await user.type(password(), word);
  await user.click(button());
};

it('signs in and closes, and stores the whole profile without its tokens', async () => {
  await open();
  await signIn('tickets@passenger.example');
  await waitFor(() => expect(openScreens()).toEqual([Routes.TABS_NAVIGATION]));

  expect(session()).toMatchObject({
    isAuthenticated: true,
    customerId: 100002,
    telephoneNumber: '07700900102',
    isFirstLogin: false,
  });
  const profile = await secureStore.getItem(SecuredItem.CUSTOMER_PROFILE);
  expect(profile).toContain('Tickner');
  expect(profile).not.toMatch(/token/i);
  expect(sendEvent).toHaveBeenCalledWith(
    AnalyticsContentTypes.LOGIN,
    EventsAnalytics.SUCCESSFULLY_LOGIN,
  );
});

it.each([
  ['new@passenger.example', 'Wrong', /^Login failed. Please check your details/],
  ['locked@passenger.example', PASSWORD, RegExp(`team on ${Config.customerServicePhoneNumber},`)],
])('shows %s with "%s" the reason, and keeps the typed text', async (who, word, text) => {
  await open();
  await signIn(who, word);
  expect((await findAlert('Error')).textContent).toMatch(/^Error/);
  expect(screen.getByText(text)).toBeTruthy();
  expect([email().value, password().value]).toEqual([who, word]);
  expect(session().isAuthenticated).toBe(false);

  await press('OK');
  expect(button().disabled).toBe(false);
});

it('signs in once the network is back', async () => {
  await open();
  backend.faults.add({ path: '/customers/auth', drop: true });
  await signIn('new@passenger.example');
  await screen.findByText('There was an error with the network');
  expect(session().isAuthenticated).toBe(false);

  backend.faults.clear();
  await press('OK');
  await user.click(button());
  await waitFor(() => expect(openScreens()).toEqual([Routes.TABS_NAVIGATION]));
});

it.each([
  ['is answered', undefined],
  ['is refused', 400],
])('gives up a log-in that was closed before it %s', async (_when, status) => {
  await open({ redirectData: [Routes.REPORT_FAULT_NAVIGATION] });
  backend.faults.add({ path: '/customers/auth', delayMs: 300, ...(status && { status }) });
  await signIn('new@passenger.example');
  await press('Close');
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
  expect(backend.received('POST /customers/auth')).toHaveLength(1);
  expect(session().isAuthenticated).toBe(false);
  expect(openScreens()).toEqual([Routes.TABS_NAVIGATION, Routes.REPORT_FAULT_NAVIGATION]);
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

it('signs in with what the answer tells when the profile cannot be read', async () => {
  await open();
  backend.faults.add({ path: '/customers/100001', status: 500 });
  await signIn('new@passenger.example');
  await waitFor(() => expect(openScreens()).toEqual([Routes.TABS_NAVIGATION]));
  expect(session()).toMatchObject({ isAuthenticated: true, firstNames: 'Nora', title: undefined });
  expect(await secureStore.getItem(SecuredItem.CUSTOMER_PROFILE)).toContain('Nora');
});

it('leads nobody to the place where another customer was asked to sign in', async () => {
  dispatch(setSession({ id: 100001 }));
  dispatch(resetSessionState({ isRefreshTokenExpired: true }));
  await open({ redirectData: [Routes.REPORT_FAULT_NAVIGATION, { screen: 'contact' }] });
  await signIn('tickets@passenger.example');
  await waitFor(() => expect(openScreens()).toEqual([Routes.TABS_NAVIGATION]));
});

it('returns a customer whose sign-in has expired to the form that was open', async () => {
  const below = [Routes.TABS_NAVIGATION, Routes.DELAY_REPAY_CLAIM_NAVIGATION];
  dispatch(setSession({ id: 100002 }));
  dispatch(resetSessionState({ isRefreshTokenExpired: true }));
  await openScreen(Routes.AUTH_NAVIGATION, AuthNavigation, { screen: Routes.LOGIN }, { below });
  await waitForLogin();
  await signIn('tickets@passenger.example');
  await waitFor(() => expect(openScreens()).toEqual(below));
});

it('opens the reactivation for a dormant account', async () => {
  await open();
  await signIn('dormant@passenger.example');
  const email = 'dormant@passenger.example';
  expect(await waitForScreen(Routes.ACCOUNT_LOCKED)).toEqual({ email });
  expect(screen.queryByRole('alertdialog')).toBeNull();
  expect(sendEvent).toHaveBeenLastCalledWith(
    AnalyticsContentTypes.LOGIN,
    EventsAnalytics.LOCK_ACCOUNT,
  );
});

it.each([
  ['', '', 'Email, Password', ['Required', 'Required']],
  ['tom@passenger', PASSWORD, 'Email', ['Must be a valid e-mail format']],
])('with "%s" and "%s" asks to check: %s', async (who, word, inputs, messages) => {
  const post = jest.spyOn(apiGateway, 'post');
  await open();
  if (who) await user.type(email(), who);
  if (word) await user.type(password(), word);
  await user.click(button());
  await findAlert('Invalid information');
  expect(screen.getByText(`Please check the following inputs: ${inputs}`)).toBeTruthy();
  const shown = screen.getAllByTestId('FORM_TEXT_INPUT_ERROR_MESSAGE');
  expect(shown.map(({ textContent }) => textContent)).toEqual(messages);

  await press('OK');
  expect(document.activeElement).toBe(email());
  expect(post).not.toHaveBeenCalled();
});

it('sends one sign-in, however often Enter is pressed, and returns to where it was asked for', async () => {
  dispatch(setOrder(anOrder()));
  const post = jest.spyOn(apiGateway, 'post');
  const redirectData = [Routes.REPORT_FAULT_NAVIGATION, { screen: 'contact' }] as const;
  await open({ redirectData });
  backend.faults.add({ path: '/customers/auth', delayMs: 100 });

  await user.type(email(), 'new@passenger.example{Enter}');
  expect(document.activeElement).toBe(password());
  await user.keyboard(`${PASSWORD}{Enter}{Enter}`);
  await waitFor(() => expect(button().disabled).toBe(true));
  expect(button().getAttribute('aria-busy')).toBe('true');

  await waitFor(() => expect(openScreens()).toEqual([Routes.TABS_NAVIGATION, redirectData[0]]));
  expect(navigationReference.getCurrentRoute()?.params).toMatchObject(redirectData[1]);
  const device = { headers: { 'x-customer-device': anOrder().deviceToken } };
  expect(post.mock.calls).toEqual([['/customers/auth', expect.anything(), device]]);
});

it('signs in again a customer whom the app is still signing out', async () => {
  await open();
  await signIn('new@passenger.example');
  await waitFor(() => expect(openScreens()).toEqual([Routes.TABS_NAVIGATION]));

  await plainStore.setItem(StoredItem.CLOUD_MESSAGING_INFO, JSON.stringify({ fcmTokenId: 77 }));
  backend.faults.add({ method: 'DELETE', path: /device-registration/, delayMs: 500 });
  dispatch(logout(true));
  await act(async () => navigate(Routes.AUTH_NAVIGATION, { screen: Routes.LOGIN }));
  await waitForLogin();
  await signIn('tickets@passenger.example');
  await waitFor(() => expect(openScreens()).toEqual([Routes.TABS_NAVIGATION]));
  expect(session()).toMatchObject({ customerId: 100002, isRefreshTokenExpired: false });
  expect(await getAuthAccessToken()).toBeTruthy();
});

it('opens the password reset, the help and the registration', async () => {
  await open({ requireSmartcard: true });
  const openAndReturn = async (link: string, route: Routes, params?: object) => {
    await press(link, 'link');
    expect(await waitForScreen(route)).toEqual(params);
    await goBack();
  };
  await user.type(email(), 'to');
  await openAndReturn('Forgotten your password?', Routes.FORGOT_PASSWORD, { email: 'to' });
  await openAndReturn('Need help logging in?', Routes.CUSTOMER_SERVICE);
  const registration = { requireSmartcard: true };
  await openAndReturn("Don't have an account? ,Register", Routes.REGISTER_STEP_1, registration);
  await press('Close');
  expect(openScreens()).toEqual([Routes.TABS_NAVIGATION]);
});

it('lets a flow replace the registration with its own', async () => {
  await open({ onRegister: (navigation) => navigation.goBack() });
  await user.click(screen.getByRole('link', { name: /Register$/ }));
  expect(openScreens()).toEqual([Routes.TABS_NAVIGATION]);
});
