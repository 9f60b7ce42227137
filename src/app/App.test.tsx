import { setTimeout as waitReally } from 'node:timers/promises';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Config } from '@/config/Config';
import { plainStore } from '@/platform/storage/plainStore';
import { updates } from '@/platform/updates';
import { getFeatureFlags } from '@/services/settings/settingsSlice';
import { store } from '@/store/handle';
import { App } from './App';
import { AppProviders } from './testing/AppProviders';
import { startBackend } from './testing/startBackend';

jest.mock('./initializer/AppInitializer', () => ({
  AppInitializer: ({ children }: { children: unknown }) => children,
}));
jest.mock('./navigation/RootNavigation', () => {
  const { createElement } = jest.requireActual('react');
  const { Text } = jest.requireActual('react-native');
  return { RootNavigation: () => createElement(Text, null, 'the screens') };
});

const APP_CONFIG = '/app-config/config';
const DOWNLOAD = '/outside/updates/download';
const NETWORK_ALERT = 'Network Error';

const backend = startBackend();

/** The app's clock moves as told, the answers of the back end take their real time. */
const advance = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const until = async (isSo: () => unknown) => {
  for (let tries = 0; !isSo() && tries < 400; tries += 1) {
    await act(async () => {
      await waitReally(5);
      await jest.advanceTimersByTimeAsync(1);
    });
  }
  expect(isSo()).toBeTruthy();
};

const shows = (text: string) => screen.queryByText(text) !== null;
const flags = () => getFeatureFlags(store.getState());
const start = () =>
  act(async () => {
    render(<App />, { wrapper: AppProviders });
  });
const comeBack = () =>
  act(async () => {
    const visibility = jest.spyOn(document, 'visibilityState', 'get');
    for (const state of ['hidden', 'visible'] as const) {
      visibility.mockReturnValue(state);
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

beforeEach(() => {
  jest.replaceProperty(Config, 'userCentricsSettingsId', '');
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] });
});

afterEach(() => {
  document.body.replaceChildren();
  jest.useRealTimers();
});

test('the screens wait for the answers, whose flags lie over the defaults', async () => {
  backend.world.appConfig.kelvora.features = { enablePayPal: false };
  await start();
  expect(shows('the screens')).toBe(false);

  await until(() => shows('the screens'));
  expect(flags()).toMatchObject({ enablePayPal: false, enableCardPayments: true });
  await advance(Config.appInitialLoadTimeout);
  expect(shows(NETWORK_ALERT)).toBe(false);
});

test('without a network the app opens at once, and asks when the network is back', async () => {
  const isOnline = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  await start();
  await until(() => shows('the screens'));
  expect(shows(NETWORK_ALERT)).toBe(true);
  expect(flags()).toMatchObject({ enableCardPayments: false, enableQorbs: true });

  await act(() => waitReally(100));
  expect(backend.received(`POST ${APP_CONFIG}`)).toHaveLength(0);

  isOnline.mockReturnValue(true);
  act(() => void window.dispatchEvent(new Event('online')));
  await until(() => flags().enableCardPayments);
  expect(shows('the screens')).toBe(true);
});

test('a slow network holds the app up for 7 seconds; what it brings later still counts', async () => {
  backend.world.appConfig.kelvora.minimumVersion = '99.0.0';
  backend.faults.add({ path: APP_CONFIG, delayMs: 700 });
  await start();
  await advance(Config.appInitialLoadTimeout - 100);
  expect(shows(NETWORK_ALERT)).toBe(false);

  await advance(100);
  expect(shows(NETWORK_ALERT)).toBe(true);
  await until(() => shows('the screens'));
  expect(flags().enableCardPayments).toBe(false);

  await until(() => shows('We are better than ever'));
  expect(shows('the screens')).toBe(false);
  expect(flags().enableCardPayments).toBe(true);
});

test('services that fail hold nobody up', async () => {
  backend.faults.add({ path: /./, status: 500 });
  await start();
  await until(() => shows('the screens'));
  expect(shows(NETWORK_ALERT)).toBe(false);
  expect(flags().enableCardPayments).toBe(true);
});

test('a refused version can only be updated, also once it is in use', async () => {
  await start();
  await until(() => shows('the screens'));

  backend.world.appConfig.kelvora.minimumVersion = '99.0.0';
  await comeBack();
  await until(() => shows('We are better than ever'));
  expect(shows('the screens')).toBe(false);
  expect(screen.getByRole('button', { name: 'Update' })).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Skip' })).toBeNull();
});

test('during maintenance there is the notice and nothing to press', async () => {
  backend.world.appConfig.kelvora.maintenance = 'Back at noon';
  await start();
  await until(() =>
    shows('Our app is down for maintenance and will be back shortly. Thank you for your patience.'),
  );
  expect(shows('Back at noon')).toBe(false);
  expect(screen.queryAllByRole('button')).toEqual([]);
});

test.each([
  [
    'an optional update',
    200,
    { warnings: [{ message: 'Old' }, { code: 7 }, 'Slow'] },
    ['Old', 'Slow'],
  ],
  ['a refusal', 403, { error: { message: 'Too old' } }, ['Too old']],
  ['a refusal without a text', 403, { error: { code: 7 } }, []],
])('%s is shown though its texts come as records', async (_case, status, body, texts) => {
  backend.faults.add({ path: APP_CONFIG, status, body });
  await start();
  await until(() => shows('We are better than ever'));
  expect(texts.filter(shows)).toEqual(texts);
});

test('an optional update is skipped for as long as the version is installed', async () => {
  backend.world.appConfig.kelvora.warnings = ['Live platforms are new.'];
  await start();
  await until(() => shows('Live platforms are new.'));
  fireEvent.click(screen.getByRole('button', { name: 'Skip' }));
  await until(() => shows('the screens'));

  cleanup();
  await start();
  await until(() => shows('the screens'));
  expect(shows('Live platforms are new.')).toBe(false);

  await plainStore.setItem('force_update_skipped', '{"versionInstalled":"1.0.0"}');
  await comeBack();
  await until(() => shows('Live platforms are new.'));
});

test('an update is taken before anything else', async () => {
  const reload = jest.spyOn(updates, 'reload').mockResolvedValue();
  backend.world.update.isAvailable = true;
  backend.faults.add({ path: DOWNLOAD, delayMs: 200 });
  await start();
  await until(() => shows('Installing required updates'));
  await advance(Config.appInitialLoadTimeout);
  expect(shows(NETWORK_ALERT)).toBe(false);

  await until(() => reload.mock.calls.length);
  expect(shows('the screens')).toBe(false);
});

test.each([
  ['fails', { status: 500 }, 0, 0],
  ['takes too long', { delayMs: 60_000 }, 120_000, 1],
])('an update whose download %s leaves the app as it is', async (_case, fault, time, alerts) => {
  backend.world.update.isAvailable = true;
  backend.faults.add({ path: DOWNLOAD, ...fault });
  await start();
  await until(() => shows('Installing required updates') || shows('the screens'));
  await advance(time);
  await until(() => shows('the screens'));
  expect(screen.queryAllByText(NETWORK_ALERT)).toHaveLength(alerts);
});

test('after an update that failed the app waits no longer for the others than at first', async () => {
  backend.world.update.isAvailable = true;
  backend.faults.add({ path: DOWNLOAD, status: 500, delayMs: 100 });
  backend.faults.add({ path: APP_CONFIG, delayMs: 60_000 });
  await start();
  await until(() => shows('Installing required updates'));
  await until(() => !shows('Installing required updates'));
  await advance(Config.appInitialLoadTimeout);
  await until(() => shows('the screens'));
  expect(shows(NETWORK_ALERT)).toBe(false);
});
