import { act, screen, waitFor } from '@testing-library/react';
import { openApp } from '@/app/testing/openApp';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { startStore } from '@/app/testing/startStore';
import { findAlert, press, waitForScreen } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { MenuRoutes, Routes } from '@/config/routes';
import { SecuredItem } from '@/config/storageKeys';
import { AppTenants } from '@/config/tenants';
import { setDelayRepayDetails } from '@/features/delayRepay/drafts/delayRepayDetailsSlice';
import { secureStore } from '@/platform/storage/secureStore';
import { getConsentQuestion } from '@/platform/vendors/local/consent';
import { navigate } from '@/services/navigation';
import { setIsFirstLogin } from '@/services/session/sessionSlice';
import { defaultFeatureFlagsState, type FeatureFlags } from '@/services/settings/featureFlags';
import { dispatch, store } from '@/store/handle';
import { getGreetingKey } from './greeting';
import { Menu } from './Menu';

const backend = startBackend();
const CUSTOMER = 'tickets@passenger.example';
const openMenu = () => openScreen(Routes.MENU_MAIN, Menu);

test.each([
  [3, 'evening'],
  [4, 'morning'],
  [11, 'morning'],
  [12, 'afternoon'],
  [17, 'afternoon'],
  [18, 'evening'],
])('at %i:59 it greets for the %s', (hour, greeting) => {
  expect(getGreetingKey(hour)).toBe(`menuScreen.greetingAuthenticated.${greeting}`);
});

const account = ['Account details', 'My Preferences', 'Payment and eVouchers', 'Order History'];
const schemes = ['Passenger Assist', 'Assistance Schemes', 'Accessible Travel Policy'];
const support = ['Contact Us', 'Settings', 'Privacy settings', 'Legal Notices'];
const claims = ['Make a claim', 'One Click Delay Repay', 'Claim history'];
const { KELVORA, QUINDLE, ORVANE, PEMBERLO } = AppTenants;

interface Case {
  readonly tenant: AppTenants;
  readonly flags?: Partial<FeatureFlags>;
  readonly isGuest: boolean;
  readonly rows: readonly (string | readonly string[])[];
}

const withFaults = support.toSpliced(1, 0, 'Fault reporting');

test.each<Case>([
  {
    tenant: KELVORA,
    isGuest: false,
    rows: [
      ['My Account', ...account, 'Journey Alerts', 'The Vexo', 'Digital Railcards', 'Messages'],
      ['Delay Repay Compensation', ...claims],
      ['Accessibility', ...schemes],
      ['Settings and Support', ...withFaults],
    ],
  },
  {
    tenant: KELVORA,
    isGuest: true,
    flags: { enableWebchat: true, enableMyTicketsTab: false },
    rows: [
      ['My Account', 'Journey Alerts', 'Digital Railcards', 'Messages'],
      ['Delay Repay Compensation', 'Make a claim', 'Claim history'],
      ['Accessibility', ...schemes],
      ['Settings and Support', 'Web Chat', ...withFaults],
    ],
  },
  {
    tenant: QUINDLE,
    isGuest: false,
    flags: { enableMyTicketsTab: false },
    rows: [
      ['My Account', ...account, 'Journey Alerts', 'Digital Railcards'],
      ['How to claim Delay Repay', 'Passenger Assist'],
      ['Settings and Support', ...support],
    ],
  },
  {
    tenant: ORVANE,
    isGuest: false,
    rows: [
      ['My Account', ...account, 'Journey Alerts', 'The Vexo', 'Digital Railcards', 'Messages'],
      'VexoGo',
      ['Delay Repay Compensation', 'Make a claim', 'Claim history'],
      ['Accessibility', 'Assistance Schemes', 'Accessible Travel Policy'],
      ['Settings and Support', ...support],
    ],
  },
  {
    tenant: PEMBERLO,
    isGuest: true,
    flags: { enableVexoGo: true },
    rows: [
      ['My Account', 'Journey Alerts', 'Messages'],
      ['Delay Repay Compensation', 'Make a claim', 'Claim history'],
      ['Accessibility', 'Assistance Schemes', 'Accessible Travel Policy'],
      ['Settings and Support', ...support],
    ],
  },
])('the rows of $tenant, guest: $isGuest, flags: $flags', async (given) => {
  const { tenant, flags, isGuest, rows } = given;
  jest.replaceProperty(Config, 'isHVL', tenant === ORVANE || tenant === PEMBERLO);
  jest.replaceProperty(Config, 'environmentType', 'PROD');
  startStore({}, { ...defaultFeatureFlagsState[tenant], ...flags });
  if (!isGuest) {
    await signIn(CUSTOMER);
  }
  await openMenu();
  const getRows = () =>
    [...screen.getAllByRole('heading'), ...screen.getAllByRole('link')]
      .sort((one, other) => (one.compareDocumentPosition(other) & 4 ? -1 : 1))
      .map(({ textContent }) => textContent)
      .filter((text) => text && text !== 'Register');
  await waitFor(() => expect(getRows()).toEqual(rows.flat()));
  expect(screen.queryAllByText('Log out')).toHaveLength(isGuest ? 0 : 1);
  expect(screen.queryAllByText('Login')).toHaveLength(isGuest ? 1 : 0);
});

test('a sign-out leaves nothing of the customer', async () => {
  startStore({ order: { orderId: '7' } });
  await signIn(CUSTOMER);
  await openApp(Routes.MENU);
  await screen.findByText(/^Good .*, Tom$/);
  await waitFor(() => expect(store.getState().digitalRailcards.customerDRCs).toHaveLength(1));
  expect(store.getState().order.orderId).toBe('7');

  await press('Tap to log out of your account');
  await press('Stay logged in', 'link');
  expect(store.getState().session.customerId).not.toBeNull();
  await press('Tap to log out of your account');
  await press('Yes, log out');

  await press('Login');
  await waitForScreen(Routes.LOGIN);
  expect(screen.queryByText('Log out')).toBeNull();
  const { session, order, digitalRailcards } = store.getState();
  expect([session.customerId, order.orderId, digitalRailcards.customerDRCs]).toEqual([
    null,
    null,
    [],
  ]);
  expect(await secureStore.getItem(SecuredItem.ACCESS_TOKEN)).toBeNull();
});

test('a profile that arrives after the sign-out signs nobody in again', async () => {
  const { id } = await signIn(CUSTOMER);
  backend.faults.add({ path: `/customers/${id}`, delayMs: 300 });
  await openApp(Routes.MENU);
  await press('Tap to log out of your account');
  await press('Yes, log out');
  await screen.findByText('Login');
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(store.getState().session.customerId).toBeNull();
});

test('other screens can ask for settings and railcards, once each time', async () => {
  await openApp(Routes.MENU);
  const ask = (params: object) =>
    act(async () => navigate(Routes.MENU, { screen: Routes.MENU_MAIN, params }));
  await ask({ openSettings: true });
  await waitForScreen(Routes.SETTINGS);
  await press('Navigate back');
  await waitForScreen(Routes.MENU_MAIN);
  await ask({ openSettings: true });
  await waitForScreen(Routes.SETTINGS);
  await ask({ assignToDeviceRailcardId: 12 });
  expect(await waitForScreen(Routes.DRC_MAIN)).toEqual({ assignToDeviceRailcardId: 12 });
  await ask({ openDRC: true });
  await waitForScreen(Routes.DRC_ORDERING);
  await press('Navigate back');
  await waitForScreen(Routes.MENU_MAIN);
});

test("the stack's header titles a screen that has none, and leads back", async () => {
  await signIn(CUSTOMER);
  await openApp(Routes.MENU);
  await press('Order History', 'link');
  await waitForScreen(MenuRoutes.ORDERS_HISTORY);
  screen.getByRole('heading', { name: 'Order History' });
  await press('Navigate back');
  await waitForScreen(Routes.MENU_MAIN);
});

test('the privacy row asks again, and tells to restart once answered', async () => {
  await openMenu();
  await press('Privacy settings', 'link');
  await waitFor(() => expect(getConsentQuestion()?.isFirst).toBe(false));
  expect(screen.queryByRole('alertdialog')).toBeNull();
  getConsentQuestion()?.answer([]);
  await findAlert('Attention');
});

test('a claim begins with the details of the customer; the menu drops what was left of one', async () => {
  await signIn(CUSTOMER);
  await act(async () => {
    dispatch(setDelayRepayDetails({ id: 'old' }));
  });
  await openApp(Routes.MENU);
  const getDraft = () => store.getState().delayRepayDetails.delayRepayDetails[0];
  expect(getDraft()?.id).toBeUndefined();
  await press('Make a claim', 'link');
  await waitForScreen(Routes.DELAY_REPAY_CLAIM_ADDRESS_SELECTION);
  expect(getDraft()?.customer).toMatchObject({ firstNames: 'Tom', phoneNumber: '07700900102' });
});

test('a web page opens only when the customer agrees to leave the app', async () => {
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  jest.replaceProperty(Config, 'enableNativeDR', false);
  await openMenu();
  await press('Claim history', 'link');
  await press('No, go back', 'link');
  expect(open).not.toHaveBeenCalled();
  await press('Claim history', 'link');
  await press('Yes, open');
  await waitFor(() => expect(open.mock.calls[0]?.[0]).toBe(Config.ocdrHistoryUrl));
});

test.each([true, false])('after a registration, enableOCDR %s invites', async (enableOCDR) => {
  startStore({}, { enableOCDR });
  await signIn(CUSTOMER);
  dispatch(setIsFirstLogin({ isFirstLogin: true }));
  await openMenu();
  if (!enableOCDR) {
    expect(screen.queryByText('Sign up to One Click Delay Repay')).toBeNull();
    return;
  }
  await press('Sign up');
  await waitForScreen(Routes.OCDR_NAVIGATION);
  expect(store.getState().session.isFirstLogin).toBe(false);
});
