import { act, screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { startStore } from '@/app/testing/startStore';
import { press, waitForScreen } from '@/app/testing/user';
import { HomeWidgets } from '@/config/home';
import { Routes } from '@/config/routes';
import { AppTenants } from '@/config/tenants';
import { setIsFirstLogin } from '@/services/session/sessionSlice';
import { defaultFeatureFlagsState } from '@/services/settings/featureFlags';
import { dispatch, store } from '@/store/handle';
import { Home, type HomeProps } from './Home';
import { homeParts } from './homeParts';
import { getDefaultWidgetOrder } from './widgetOrder';

const backend = startBackend();
const CUSTOMER = 'tickets@passenger.example';

const HomeWithParts = (props: HomeProps) => <Home {...props} parts={homeParts} />;
const open = () => openScreen(Routes.HOME_MAIN, HomeWithParts);
const getTitles = () =>
  screen.getAllByRole('heading').flatMap(({ textContent }) => textContent || []);

const { Banners, Stations, Tube } = HomeWidgets;

test('the widgets stand in the order that the customer gave them', async () => {
  startStore({ dashboard: { widgetsOrder: [Tube, 'TMJ', 'Unknown', Stations, Banners] } });
  await open();
  await screen.findByText('Changes to trains on Sunday');
  expect(getTitles()).toEqual(['London Tube updates', 'My stations', 'Messages']);
});

test.each([
  [AppTenants.ORVANE, ['Plan and Buy tickets', 'Common journeys', 'Messages', 'My stations']],
  [AppTenants.QUINDLE, ['Plan and Buy tickets', 'Common journeys', 'Messages', 'My stations']],
])('%s has the widgets of its features', async (tenant, titles) => {
  const isQuindle = tenant === AppTenants.QUINDLE;
  startStore(
    { dashboard: { widgetsOrder: getDefaultWidgetOrder({ isHVL: !isQuindle, isQuindle }) } },
    defaultFeatureFlagsState[tenant],
  );
  await open();
  await screen.findByText('Changes to trains on Sunday');
  expect(getTitles()).toEqual([...titles, 'London Tube updates']);
});

test('a slow or failing widget holds up no other', async () => {
  startStore({ dashboard: { widgetsOrder: [Banners, Tube, Stations] } });
  backend.faults.add({ path: '/banner-messages', delayMs: 60_000 });
  backend.faults.add({ path: '/rainbow/tfl', status: 500 });
  await open();
  await screen.findByText('We can’t show this now. Please try again later.');
  expect(getTitles()).toEqual(['Messages', 'London Tube updates', 'My stations']);
});

test('the bell counts the alerts that the customer has not opened', async () => {
  startStore({ alerts: { viewedAlertsIds: [2] } }, { enablePersonalizedNotifications: true });
  const alerts = [{ id: 1 }, { id: 2 }, { id: 3 }];
  backend.faults.add({ path: /alerts-sent$/, body: { alerts } });
  await signIn(CUSTOMER);
  await open();
  const bell = await screen.findByRole('link', { name: /You have unread alerts/ });
  expect(bell.textContent).toBe('2');
});

test('what the customer may need without a connection is read', async () => {
  startStore({}, { enableQorbs: true });
  const { id } = await signIn(CUSTOMER);
  await open();
  await waitFor(() => {
    expect(backend.received(`GET /digital-railcards/${id}/railcards`)).toHaveLength(1);
    expect(backend.received(/^GET \/qorbs\/.*backup/)).toHaveLength(1);
  });
});

test('a new customer is invited to One Click Delay Repay once', async () => {
  startStore({ dashboard: { widgetsOrder: [] } }, { enableOCDR: true });
  await signIn(CUSTOMER);
  dispatch(setIsFirstLogin({ isFirstLogin: true }));
  jest.useFakeTimers({ advanceTimers: true });
  await open();
  expect(screen.queryByText('Sign up to One Click Delay Repay')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(1500));
  await press('Sign up');
  await waitForScreen(Routes.OCDR_NAVIGATION);
  expect(store.getState().session.isFirstLogin).toBe(false);
});
