/*
 * Checks when useNFC starts and stops the card reader, and which errors it hands on or reports.
 * The native module is replaced by functions that log their calls in one shared list, and time
 * runs on a fake clock. Tests send events with tell, let seconds go by with pass, and read the
 * list with takeCalls, which also empties it, so each expectation covers the calls since the last
 * one.
 */
import { act } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { startStore } from '@/app/testing/startStore';
import { goBack } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { NFCModes } from '@/config/nfc';
import { Routes } from '@/config/routes';
import * as nfc from '@/platform/nfc';
import * as system from '@/platform/system';
import { forgetOutsideCalls, getOutsideCalls } from '@/platform/vendors/outsideCalls';
import { navigate } from '@/services/navigation';
import { NFCListener } from '../NFCListener';
import { useNFC } from './useNFC';

const calls: unknown[][] = [];
const record =
  (name: string) =>
  (...given: readonly unknown[]) => {
    calls.push([name, ...given]);
  };
const takeCalls = () => calls.splice(0).map(([name]) => name);

const onReadError = jest.fn();

const Scanner = () => {
  useNFC({ mode: NFCModes.VIEWING_AND_LOADING_PRODUCTS, onReadError });
  return <NFCListener />;
};

/**
 * The platform is set before the screen opens, because the hook picks its native calls by it.
 */
const openScanner = async (isIPhone = false) => {
  jest.spyOn(system, 'isIOS').mockReturnValue(isIPhone);
  await openScreen(Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS, Scanner);
};

const tell = (name: string, error?: string) => act(() => nfc.tellNfcEvent({ name, error }));
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
/**
 * Keeps just the captured messages among the recorded calls to crash reporting.
 */
const getReports = () =>
  getOutsideCalls('crashReporting').filter(({ operation }) =>
    operation.startsWith('captureMessage'),
  );

// The call list, the error mock and the recorded outside calls live as long as the module, so they
// are emptied before each test.
beforeEach(() => {
  calls.length = 0;
  onReadError.mockReset();
  forgetOutsideCalls();
  jest.useFakeTimers();
  const names = ['startNFC', 'stopNFC', 'initNFC', 'loadProducts', 'viewAndLoadProducts'];
  jest.replaceProperty(
    nfc,
    'nfcModule',
    Object.fromEntries(names.map((name) => [name, record(name)])),
  );
});

test('Android scans while the screen is in front and the app is not paused', async () => {
  await openScanner();
  // The 4 is the scan mode that Scanner asks for, passed on as the second argument.
  expect(calls.splice(0)).toEqual([['startNFC', expect.any(String), 4]]);
  tell('ON_PAUSE');
  expect(takeCalls()).toEqual(['stopNFC']);
  // 40 seconds exceed the limit of 30, so a pause must stop the clock as well as the reader.
  await pass(40);
  expect(onReadError).not.toHaveBeenCalled();
  tell('ON_RESUME');
  expect(takeCalls()).toEqual(['startNFC']);
  await pass(20);

  act(() => navigate(Routes.AUTH_NAVIGATION));
  await pass(20);
  expect(takeCalls()).toEqual(['stopNFC']);
  await goBack();
  expect(takeCalls()).toEqual(['startNFC']);
  // The 20 seconds scanned before leaving do not count: after the return it takes a full 29 + 1
  // seconds until the error, which comes without an event.
  await pass(29);
  expect(onReadError).not.toHaveBeenCalled();
  await pass(1);
  expect(onReadError).toHaveBeenCalledWith();
});

test('a paused app does not scan', async () => {
  startStore({ device: { isPaused: true } });
  await openScanner();
  expect(takeCalls()).not.toContain('startNFC');
});

test('an iPhone is prepared once, and told what to do', async () => {
  await openScanner(true);
  // A set, since neither the order nor repeated calls matter here.
  expect(new Set(takeCalls())).toEqual(new Set(['initNFC', 'viewAndLoadProducts']));
  act(() => navigate(Routes.AUTH_NAVIGATION));
  await goBack();
  // Neither initNFC nor stopNFC shows up: the preparation is not repeated, and leaving the screen
  // sends an iPhone no stop.
  expect(takeCalls()).toEqual(['viewAndLoadProducts']);
});

test('iPhones repeat an error, which counts once', async () => {
  await openScanner(true);
  tell('ON_READ_ERROR', 'detectCard ERROR Session invalidated by user');
  // On an iPhone an invalidation by the user is not handed on as an error.
  expect(onReadError).not.toHaveBeenCalled();
  tell('ON_READ_ERROR', 'ERROR_CM_IO');
  // The repeat after 3 seconds is swallowed; the one 6 seconds later, 9 after the first, counts as
  // new.
  await pass(3);
  tell('ON_READ_ERROR', 'ERROR_CM_IO');
  expect(onReadError).toHaveBeenCalledTimes(1);
  await pass(6);
  tell('ON_READ_ERROR', 'ERROR_CM_IO');
  expect(onReadError).toHaveBeenCalledTimes(2);
  expect(getReports().map(({ details }) => details[0])).toEqual([
    'Part11 Error: "ERROR_CM_IO".',
    'Part11 Error: "ERROR_CM_IO".',
  ]);
});

test.each([
  { error: 'ERROR_CM_IO', isLogging: true, reports: 1 },
  { error: 'ERROR_CM_IO', isLogging: false, reports: 0 },
  { error: 'ERROR_CM_NOT_PRESENT', isLogging: true, reports: 0 },
  { error: 'Session invalidated by user', isLogging: true, reports: 0 },
])('Android hands on $error; with logging $isLogging, $reports reports', async (given) => {
  jest.replaceProperty(Config, 'enablePart11Logging', given.isLogging);
  await openScanner();
  tell('ON_READ_ERROR', given.error);
  // Android passes each of these errors to the screen, even the ones that are not reported, so the
  // report count is checked separately.
  expect(onReadError).toHaveBeenCalledWith({ name: 'ON_READ_ERROR', error: given.error });
  expect(getReports()).toHaveLength(given.reports);
});
