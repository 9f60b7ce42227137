import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { connectApp } from '@/app/connectApp';
import { createAppStore } from '@/app/store';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { StoredItem } from '@/config/storageKeys';
import { setOrder } from '@/features/order/orderSlice';
import { anOrder } from '@/model/order/orderFixtures';
import { plainStore } from '@/platform/storage/plainStore';
import { apiGateway } from '@/services/gateway/apiGateway';
import { navigate, navigationReference } from '@/services/navigation';
import { getAuthAccessToken } from '@/services/session/authTokens';
import { logout } from '@/services/session/logout';
import { getSession } from '@/services/session/sessionSlice';
import * as analytics from '@/services/telemetry/useAnalytics';
import { type Backend, startBackend } from '../../../backend/server';
import { AuthNavigation } from './AuthNavigation';
import type { LoginParameters } from './authParameters';

const PASSWORD = 'Passenger1';

const Named = () => {
  const { name, params } = useRoute();
  return <Text>{`${name} ${JSON.stringify(params ?? null)}`}</Text>;
};
const Auth = () => <AuthNavigation CustomerService={Named} NotThereYet={Named} />;
const Root = createNativeStackNavigator();

const store = createAppStore();
const session = () => getSession(store.getState());
let backend: Backend;
let sendEvent: jest.SpyInstance;

beforeEach(async () => {
  localStorage.clear();
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  backend = await startBackend({ quiet: true });
  jest.replaceProperty(Config, 'apiUrl', backend.url);
  connectApp();
  await store.dispatch(logout());
  sendEvent = jest.spyOn(analytics.useAnalytics(), 'sendEvent');
});
afterEach(async () => {
  jest.restoreAllMocks();
  for (const dialog of document.querySelectorAll('dialog')) dialog.remove();
  await backend.close();
});

/** Until the screen reader is at the header, which takes the focus. */
const openLogin = async (params?: LoginParameters) => {
  await act(async () => navigate(Routes.AUTH_NAVIGATION, { screen: Routes.LOGIN, params }));
  const header = await screen.findByRole('heading', { name: 'Log into your Kelvora account' });
  await waitFor(() => expect(document.activeElement).toBe(header));
};

const open = async (params?: LoginParameters) => {
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationReference}>
        <Root.Navigator screenOptions={{ headerShown: false }}>
          <Root.Screen name={Routes.TABS_NAVIGATION} component={Named} />
          <Root.Screen name={Routes.REPORT_FAULT_NAVIGATION} component={Named} />
          <Root.Screen name={Routes.AUTH_NAVIGATION} component={Auth} />
        </Root.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const [from] = params?.redirectData ?? [];
  if (from) await act(async () => navigate(from));
  await openLogin(params);
  return userEvent.setup({ delay: null });
};

const email = () => screen.getByLabelText<HTMLInputElement>(/^Enter email address/);
const password = () => screen.getByLabelText<HTMLInputElement>(/^Enter password/);
const button = () => screen.getByRole<HTMLButtonElement>('button', { name: 'Log in' });
const alert = (name: string) => screen.findByRole('alertdialog', { name });
const openScreens = () => navigationReference.getRootState()?.routes.map(({ name }) => name);

const signIn = async (user: ReturnType<typeof userEvent.setup>, who: string, word = PASSWORD) => {
  await user.type(email(), who);
  await user.type(password(), word);
  await user.click(button());
};

it('signs in and closes, with the whole profile and no token in the plain store', async () => {
  const user = await open();
  await signIn(user, 'tickets@passenger.example');
  await waitFor(() => expect(openScreens()).toEqual([Routes.TABS_NAVIGATION]));

  expect(session()).toMatchObject({
    isAuthenticated: true,
    customerId: 100002,
    telephoneNumber: '07700900102',
    isFirstLogin: false,
  });
  const profile = await plainStore.getItem(StoredItem.CUSTOMER_PROFILE);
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
])('tells %s with "%s" why not, and keeps what was typed', async (who, word, text) => {
  const user = await open();
  await signIn(user, who, word);
  expect((await alert('Error')).textContent).toMatch(/^Error/);
  expect(screen.getByText(text)).toBeTruthy();
  expect([email().value, password().value]).toEqual([who, word]);
  expect(session().isAuthenticated).toBe(false);

  await user.click(screen.getByRole('button', { name: 'OK' }));
  expect(button().disabled).toBe(false);
});

it('signs in once the network is back', async () => {
  const user = await open();
  backend.faults.add({ path: '/customers/auth', drop: true });
  await signIn(user, 'new@passenger.example');
  await screen.findByText('There was an error with the network');
  expect(session().isAuthenticated).toBe(false);

  backend.faults.clear();
  await user.click(screen.getByRole('button', { name: 'OK' }));
  await user.click(button());
  await waitFor(() => expect(openScreens()).toEqual([Routes.TABS_NAVIGATION]));
});

it('stays open, though signed in, when the profile does not come', async () => {
  const user = await open();
  backend.faults.add({ path: '/customers/100001', status: 500 });
  await signIn(user, 'new@passenger.example');
  await screen.findByText('There was an unknown error');
  expect(session()).toMatchObject({ isAuthenticated: true, firstNames: 'Nora', title: undefined });
  expect(openScreens()).toContain(Routes.AUTH_NAVIGATION);
});

it('leads from a dormant account to its reactivation', async () => {
  const user = await open();
  await signIn(user, 'dormant@passenger.example');
  await screen.findByText('account-locked {"email":"dormant@passenger.example"}');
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
  const user = await open();
  if (who) await user.type(email(), who);
  if (word) await user.type(password(), word);
  await user.click(button());
  await alert('Invalid information');
  expect(screen.getByText(`Please check the following inputs: ${inputs}`)).toBeTruthy();
  const shown = screen.getAllByTestId('FORM_TEXT_INPUT_ERROR_MESSAGE');
  expect(shown.map(({ textContent }) => textContent)).toEqual(messages);

  await user.click(screen.getByRole('button', { name: 'OK' }));
  expect(document.activeElement).toBe(email());
  expect(post).not.toHaveBeenCalled();
});

it('sends one sign-in, however often Enter is pressed, and returns to where it was asked for', async () => {
  store.dispatch(setOrder(anOrder()));
  const post = jest.spyOn(apiGateway, 'post');
  const redirectData = [Routes.REPORT_FAULT_NAVIGATION, { screen: 'contact' }] as const;
  const user = await open({ redirectData });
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
  const user = await open();
  await signIn(user, 'new@passenger.example');
  await waitFor(() => expect(openScreens()).toEqual([Routes.TABS_NAVIGATION]));

  await plainStore.setItem(StoredItem.CLOUD_MESSAGING_INFO, JSON.stringify({ fcmTokenId: 77 }));
  backend.faults.add({ method: 'DELETE', path: /device-registration/, delayMs: 500 });
  store.dispatch(logout(true));
  await openLogin();
  await signIn(user, 'tickets@passenger.example');
  await waitFor(() => expect(openScreens()).toEqual([Routes.TABS_NAVIGATION]));
  expect(session()).toMatchObject({ customerId: 100002, isRefreshTokenExpired: false });
  expect(await getAuthAccessToken()).toBeTruthy();
});

it('leads on to what else can be done', async () => {
  const user = await open({ requireSmartcard: true });
  const follow = async (role: 'link' | 'button', name: string, shown: string) => {
    await user.click(screen.getByRole(role, { name }));
    await screen.findByText(shown);
    await act(async () => navigationReference.goBack());
  };
  await user.type(email(), 'to');
  await follow('link', 'Forgotten your password?', 'forgot-password {"email":"to"}');
  await follow('link', 'Need help logging in?', 'customer-service null');
  const registration = 'register-step-1 {"requireSmartcard":true}';
  await follow('link', "Don't have an account? ,Register", registration);
  await user.click(screen.getByRole('button', { name: 'Close' }));
  expect(openScreens()).toEqual([Routes.TABS_NAVIGATION]);
});

it('leaves the registration to a flow that makes accounts itself', async () => {
  const user = await open({ onRegister: (navigation) => navigation.goBack() });
  await user.click(screen.getByRole('link', { name: /Register$/ }));
  expect(openScreens()).toEqual([Routes.TABS_NAVIGATION]);
});
