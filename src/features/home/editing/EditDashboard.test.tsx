import { screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { startStore } from '@/app/testing/startStore';
import { press } from '@/app/testing/user';
import { HomeWidgets } from '@/config/home';
import { Routes } from '@/config/routes';
import { store } from '@/store/handle';
import { defaultWidgetOrder } from '../widgetOrder';
import { EditDashboard } from './EditDashboard';

const backend = startBackend();
const { Banners, JourneyPlanner, Stations, Tube } = HomeWidgets;
const features = { enableMessages: true, enableQorbs: true };

const open = (dashboard: object = {}, state: object = {}) => {
  startStore({ dashboard, ...state }, features);
  return openScreen(Routes.HOME_CONFIGURE, EditDashboard);
};
const getNames = () => screen.getAllByRole('checkbox').map(({ textContent }) => textContent);
const getOrder = () => store.getState().dashboard.widgetsOrder;

test('a press shows or hides a widget, and all messages at once', async () => {
  await open({}, { messagesWidget: { hiddenMessages: [{ id: 2, lastUpdated: '2099-01-01' }] } });
  await press(/^My stations is shown/, 'checkbox');
  await press(/^My stations is hidden/, 'checkbox');
  await press(/^My stations is shown/, 'checkbox');
  expect(store.getState().dashboard.showStationsWidget).toBe(false);

  await press(/^Messages is hidden/, 'checkbox');
  await press(/^Messages is shown/, 'checkbox');
  expect(store.getState().messagesWidget.hiddenMessages).toHaveLength(
    backend.world.serviceMessages.list().length,
  );
});

test('widgets move without dragging, and those that are not listed return to their usual places', async () => {
  await open({ widgetsOrder: [Stations, Tube, Banners, JourneyPlanner] });
  await screen.findByRole('checkbox', { name: /^Messages/ });
  expect(getNames()).toEqual(['My stations', 'London Tube updates', 'Messages']);
  await press('Move Messages up');
  const order = getOrder();
  expect(order.filter((key) => [Stations, Tube, Banners].includes(key as never))).toEqual([
    Stations,
    Banners,
    Tube,
  ]);
  expect([...order].sort()).toEqual([...defaultWidgetOrder].sort());

  const [first, second, ...others] = getNames();
  await press(`Move ${first} down`);
  expect(getNames()).toEqual([second, first, ...others]);
});

test('tickets are a widget of signed-in customers only', async () => {
  startStore({}, features);
  await signIn('new@passenger.example');
  await openScreen(Routes.HOME_CONFIGURE, EditDashboard);
  const entry = await screen.findByRole('checkbox', { name: /^My qorbs/ });
  await waitFor(() => expect(entry.textContent).toBe('My qorbsShown once you have bought a qorb'));
  await open();
  expect(screen.queryByRole('checkbox', { name: /^My qorbs/ })).toBeNull();
});

test('switching Track my journey ends the tracking', async () => {
  backend.world.remoteConfig.enableTrackMyJourney = 'true';
  const trackMyJourney = { isTrackJourneyPinned: true, trainRID: '1', destinationCRS: 'CHX' };
  const { configureAndLoadRemoteConfig } = await import('@/services/remoteConfig');
  await configureAndLoadRemoteConfig(5000, 0);
  await open({}, { trackMyJourney });
  await press(/^Track my journey is shown/, 'checkbox');
  expect(store.getState().trackMyJourney.isTrackJourneyPinned).toBe(false);
});
