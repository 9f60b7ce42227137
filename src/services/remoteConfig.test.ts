/*
 * Publishes values at a test back end, fetches them and checks what the hooks return. `fetchNow`
 * gets past the cache by asking with an interval of 0, which the tests need to see a newly
 * published value. The plain hook is tested for keeping its first value, the live one for
 * following the network.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { startBackend } from '@/app/testing/startBackend';
import { FirebaseRemoteConfig } from '@/config/remoteConfig';
import {
  configureAndLoadRemoteConfig,
  useFirebaseRemoteConfig,
  useReactFirebaseRemoteConfig,
} from './remoteConfig';

const { APPLE_PAY, ENABLE_TMJ_FF, MAGAZINE, MY_STATIONS } = FirebaseRemoteConfig;
const PATH = '/outside/remote-config';

const backend = startBackend();

const publish = async (values: Record<string, string | null>) => {
  await fetch(`${backend.url}${PATH}`, { method: 'PATCH', body: JSON.stringify(values) });
};
const fetchNow = () => configureAndLoadRemoteConfig(1000, 0);

/**
 * Changes the flag before the event is sent, so that a listener reading it sees the new state.
 */
const setOnline = (isOnline: boolean) =>
  act(async () => {
    jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
    window.dispatchEvent(new Event(isOnline ? 'online' : 'offline'));
  });

test.each([
  ['true', true],
  ['1', true],
  ['false', false],
  [null, false],
])('the switch published as %j reads %j', async (text, value) => {
  await publish({ [APPLE_PAY]: text });
  await fetchNow();
  expect(renderHook(() => useFirebaseRemoteConfig(APPLE_PAY)).result.current).toBe(value);
});

// Text that is not JSON, or no value at all, gives the empty default, while the valid JSON 'null'
// is no record and gives null.
test.each([
  ['{"title":"Spring"}', { title: 'Spring' }],
  ['Spring', {}],
  [null, {}],
  ['null', null],
])('the record published as %j reads %j', async (text, value) => {
  await publish({ [MAGAZINE]: text });
  await fetchNow();
  const { result } = renderHook(() => useFirebaseRemoteConfig(MAGAZINE, 'object'));
  expect(result.current).toEqual(value);
});

test('fetches once an hour, and keeps the earlier values in mounted screens and after a failure', async () => {
  await publish({ [MY_STATIONS]: 'true' });
  await fetchNow();
  const screen = renderHook(() => useFirebaseRemoteConfig(MY_STATIONS));

  await publish({ [MY_STATIONS]: 'false' });
  // Within the default interval the published 'false' is not fetched, so the value stays true.
  expect(await configureAndLoadRemoteConfig(1000)).toBe(false);
  expect(renderHook(() => useFirebaseRemoteConfig(MY_STATIONS)).result.current).toBe(true);

  backend.faults.add({ path: PATH, status: 500, times: 1 });
  expect(await fetchNow()).toBeUndefined();
  expect(renderHook(() => useFirebaseRemoteConfig(MY_STATIONS)).result.current).toBe(true);

  expect(await fetchNow()).toBe(true);
  screen.rerender();
  // The mounted hook has memoised its first value; only the one mounted now reads the new one.
  expect(screen.result.current).toBe(true);
  expect(renderHook(() => useFirebaseRemoteConfig(MY_STATIONS)).result.current).toBe(false);
});

test('a live value comes and goes with the network', async () => {
  await fetchNow();
  const { result } = renderHook(() => useReactFirebaseRemoteConfig(ENABLE_TMJ_FF));
  // Starts with the default, since the value is read only after the first fetch.
  expect(result.current).toBe(false);
  await waitFor(() => expect(result.current).toBe(true));
  await setOnline(false);
  expect(result.current).toBe(false);
  await setOnline(true);
  await waitFor(() => expect(result.current).toBe(true));
});

test('an answer that comes after the connection was lost changes nothing', async () => {
  // Two hours later the cached values have expired, so the hook sends a request.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 7_200_000);
  backend.faults.add({ path: PATH, delayMs: 100, times: 1 });
  const { result } = renderHook(() => useReactFirebaseRemoteConfig(ENABLE_TMJ_FF));
  // After 30 ms the request is under way and its answer, delayed by 100 ms, still to come; the 150
  // ms below then outlast it.
  await act(() => new Promise((resolve) => setTimeout(resolve, 30)));
  await setOnline(false);
  await act(() => new Promise((resolve) => setTimeout(resolve, 150)));
  expect(result.current).toBe(false);
});
