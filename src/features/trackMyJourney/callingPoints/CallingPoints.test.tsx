import { screen, waitFor } from '@testing-library/react';
import { findTrain, setTime } from '@/app/testing/liveTrain';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { startStore } from '@/app/testing/startStore';
import { findAlert, press, waitForScreen } from '@/app/testing/user';
import { LiveTabs } from '@/config/liveBoards';
import { Routes } from '@/config/routes';
import { ServiceTime } from '@/model/ServiceTime';
import { remoteConfig } from '@/platform/vendors/remoteConfig';
import { store } from '@/store/handle';
import { CallingPoints } from './CallingPoints';
import type { FollowedTrainParameters } from './followedTrainParameters';

const backend = startBackend();
const pin = { name: 'Pin to Home' };
const station = (name: string) => ({ name: RegExp(`station ${name}`) });

beforeEach(() => {
  setTime('2026-07-01T10:00:00');
  jest.spyOn(remoteConfig, 'getBoolean').mockReturnValue(true);
});

const open = (departure: { id: string }, params: Partial<FollowedTrainParameters> = {}) =>
  openScreen(Routes.LIVE_CALLING_POINTS, CallingPoints, {
    departure: { origin: {}, destination: {}, ...departure },
    activeTab: LiveTabs.DEPARTURES,
    isTracking: true,
    isSharing: true,
    ...params,
  });

test('a train is pinned to Home, where its widget is switched on', async () => {
  startStore({ dashboard: { showTrackMyJourneyWidget: false } });
  const train = findTrain('TON', 'CHX');
  await open(train, { stationFromCRS: 'TON', stationToCRS: 'CHX' });
  await screen.findByRole('button', pin);
  // Without a signal the widget begins with what was read before.
  backend.faults.add({ path: /./, drop: true });
  setTime('2026-07-01T10:05:00');
  await press(pin.name);
  expect(await waitForScreen(Routes.HOME_MAIN)).toEqual({ scrollToTMJWidget: true });
  const { trackMyJourney, dashboard } = store.getState();
  expect(trackMyJourney).toMatchObject({
    trainRID: train.id,
    isTrackJourneyPinned: true,
    originCRS: 'TON',
    destinationCRS: 'CHX',
    arrived: null,
    history: { stationInfo: { crs: 'CHX' } },
  });
  const readAt = ServiceTime.fromTimestamp(trackMyJourney.history?.lastUpdated ?? 0);
  expect(readAt.formatTime()).toBe('10:00');
  expect(dashboard.showTrackMyJourneyWidget).toBe(true);
  expect(backend.received(/\/from\//)).toHaveLength(0);
});

test('a train that divides is followed to its other half', async () => {
  const train = findTrain('VIC', 'EBN');
  await open(train, { stationFromCRS: 'VIC', stationToCRS: 'EBN' });
  await press('Train splits to Seaford');
  await screen.findByRole('listitem', station('Seaford'));
  screen.getByRole('listitem', station('Gatwick Airport'));
  expect(screen.queryByRole('listitem', station('Eastbourne'))).toBeNull();
  await press(pin.name);
  await waitForScreen(Routes.HOME_MAIN);
  const { trainRID, originCRS, destinationCRS } = store.getState().trackMyJourney;
  expect([originCRS, destinationCRS]).toEqual(['LWS', 'SEF']);
  expect(trainRID).not.toBe(train.id);
});

test('a train whose other half cannot be read shows its own stops', async () => {
  const train = findTrain('VIC', 'EBN');
  backend.faults.add({ path: /^\/departure-boards\/service\/\d+$/, status: 500 });
  backend.faults.add({ path: `/departure-boards/service/${train.id}` });
  await open(train, { stationFromCRS: 'VIC', stationToCRS: 'EBN' });
  await screen.findByRole('listitem', station('Eastbourne'));
});

test('a train that leaves out the boarding station cannot be pinned', async () => {
  const train = findTrain('VIC', 'EBN');
  backend.world.running.set(train.id, { cancelled: 'start' });
  await open(train, { stationFromCRS: 'VIC', stationToCRS: 'EBN' });
  expect(await screen.findByRole('button', pin)).toHaveProperty('disabled', true);
  screen.getByLabelText(/This service is Cancelled/);
});

test.each([
  ['a train that is no longer known', { status: 404 }, 'No live information', 0],
  ['no signal', { drop: true }, 'Connection lost', 1],
])('%s', async (_, fault, title, retries) => {
  const train = findTrain('TON', 'CHX');
  backend.faults.add({ path: /^\/departure-boards/, ...fault });
  await open(train);
  await screen.findByText(title);
  expect(screen.queryAllByRole('button', { name: 'Try again' })).toHaveLength(retries);
  if (retries) {
    backend.faults.clear();
    await press('Try again');
    await screen.findByRole('button', pin);
  }
});

test.each([
  ['the tracked train', ['TON', 'CHX'], 1],
  ['another train', ['VIC', 'EBN'], 0],
])(
  'without a signal, only the screen of the tracked train ends the tracking: %s',
  async (_, [from = '', to = ''], buttons) => {
    const { id } = findTrain('TON', 'CHX');
    startStore({ trackMyJourney: { trainRID: id, isTrackJourneyPinned: true } });
    backend.faults.add({ path: /^\/departure-boards/, drop: true });
    await open(findTrain(from, to));
    await screen.findByText('Connection lost');
    expect(screen.queryAllByRole('button', { name: 'Stop tracking' })).toHaveLength(buttons);
  },
);

test('a link to the train is shared; whoever opens it only watches, and goes back to the tabs', async () => {
  const train = findTrain('TON', 'CHX');
  const ride = { stationFromCRS: 'TON', stationToCRS: 'CHX' };
  await open(train, ride);
  await press('Share this journey');
  const alert = await findAlert('Track my journey with the Kelvora app');
  expect(alert.textContent).toContain("I'm using the Kelvora app");
  expect(alert.textContent).toContain(`${backend.url}/outside/share-links/`);
  const [request] = backend.received('POST /outside/share-links');
  expect(request?.body).toMatchObject({
    channel: 'app',
    data: { $deeplink_path: 'calling-points', trainRID: train.id, from: 'TON', to: 'CHX' },
  });
  expect(request?.headers['x-access-token']).toBeUndefined();

  await open(train, { ...ride, isTracking: false, isSharing: false, fromDeepLink: true });
  await screen.findByRole('listitem', station('Tonbridge'));
  expect(screen.queryByRole('button', pin)).toBeNull();
  expect(screen.queryByRole('button', { name: 'Share this journey' })).toBeNull();
  await press(/back/i);
  await waitForScreen(Routes.TABS_NAVIGATION);
});

test('a link that cannot be made is told, and can be tried again', async () => {
  await open(findTrain('TON', 'CHX'));
  backend.faults.add({ path: '/outside/share-links', status: 500 });
  await press('Share this journey');
  await findAlert('Error');
  await waitFor(() =>
    expect(screen.getByRole('button', { name: 'Share this journey' })).toHaveProperty(
      'disabled',
      false,
    ),
  );
});
