/*
 * Drives the update screen, the force-update screen and the hook that opens the latter against a
 * test back end, with the real store and navigation. Before each test the plan stack is opened
 * with nothing below it and both update screens are registered beside it. A test first sets the
 * back end's world or adds a fault, then navigates, because opening a screen is what starts the
 * requests. Results are read from the name of the current route, the store and the text on the
 * screen.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { press } from '@/app/testing/user';
import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import { updates } from '@/platform/updates';
import { navigationReference } from '@/services/navigation';
import {
  getFeatureFlags,
  setFeatureFlags,
  setStartUpFlags,
} from '@/services/settings/settingsSlice';
import { dispatch, store } from '@/store/handle';
import { EASUpdateManager } from './EASUpdateManager';
import { getEASUpdate } from './easUpdateSlice';
import { ForceUpdateScreen } from './ForceUpdateScreen';
import { useForceAppUpdate } from './useForceAppUpdate';

const NEWS = 'Live platforms are new.';

const Planner = () => <Text>planner</Text>;
const Payment = () => {
  // The hook runs as soon as this screen mounts, so opening the payment step is enough to start
  // the version check. The planner has no such call and serves as a neutral target.
  useForceAppUpdate();
  return <Text>payment</Text>;
};
const Plan = createStack({
  [Routes.PLAN_JOURNEY_PLANNER]: Planner,
  [Routes.PLAN_PAYMENT]: Payment,
});

const backend = startBackend();
/**
 * Read anew at each call, so that waitFor can poll it while the navigation is still going on.
 */
const getScreen = () => navigationReference.getCurrentRoute()?.name;
const getAttempts = () => getEASUpdate(store.getState()).attemptEASUpdateCount;
const open = (...route: [name: string, parameters?: object]) =>
  act(async () => (navigationReference.navigate as (...route: unknown[]) => void)(...route));

beforeEach(() => {
  const screens = {
    [Routes.EAS_UPDATE]: EASUpdateManager,
    [Routes.FORCE_UPDATE]: ForceUpdateScreen,
  };
  return openScreen(Routes.PLAN, Plan, undefined, { below: [], screens });
});

const findUpdate = async () => {
  // Must be set before the check, which asks the back end at once.
  backend.world.update.isAvailable = true;
  await act(() => updates.checkForUpdate());
};

test.each([
  ['fails', Routes.PLAN_JOURNEY_PLANNER],
  ['fails', undefined],
  ['has nothing to bring', Routes.PLAN_JOURNEY_PLANNER],
])('an attempt that %s is counted once and leads to %s', async (outcome, targetRoute) => {
  if (outcome === 'fails') {
    await findUpdate();
  } else {
    await act(() => updates.checkForUpdate());
  }
  backend.faults.add({ path: '/outside/updates/download', status: 500 });
  // Puts the payment step below the update screen. The row without a target route expects to come
  // back to it.
  await open(Routes.PLAN, { screen: Routes.PLAN_PAYMENT, initial: false });
  await open(Routes.EAS_UPDATE, { targetRoute });

  await waitFor(() => expect(getScreen()).toBe(targetRoute ?? Routes.PLAN_PAYMENT));
  // waitFor stops at the first match, so a second attempt that starts a little later would go
  // unseen. The pause gives it time to raise the count above 1.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(getAttempts()).toBe(1);
});

test('a screen that needs a newer version is covered until the customer skips it', async () => {
  backend.world.appConfig.kelvora.warnings = [NEWS];
  await open(Routes.PLAN, { screen: Routes.PLAN_PAYMENT, initial: false });
  await waitFor(() => expect(getScreen()).toBe(Routes.FORCE_UPDATE));
  expect(screen.getByText(NEWS)).toBeTruthy();

  await press('Skip');
  await waitFor(() => expect(getScreen()).toBe(Routes.PLAN_PAYMENT));
  // The hook is still mounted below the skipped screen. The pause shows that it does not cover the
  // payment step again.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(getScreen()).toBe(Routes.PLAN_PAYMENT);
});

test('what the back end said last holds while nobody answers, also after a start without a network', async () => {
  dispatch(setFeatureFlags({ features: { enablePayPal: false }, config: {} }));
  dispatch(setStartUpFlags());
  // Fixes the starting point: card payments are off here, so the true expected below proves that
  // the flags changed after the dropped request, while the stored false for PayPal stayed.
  expect(getFeatureFlags(store.getState()).enableCardPayments).toBe(false);
  backend.faults.add({ path: '/app-config/config', drop: true });
  await open(Routes.PLAN, { screen: Routes.PLAN_PAYMENT, initial: false });
  await waitFor(() =>
    expect(getFeatureFlags(store.getState())).toMatchObject({
      enableCardPayments: true,
      enablePayPal: false,
    }),
  );
});

// The status is 403 in each row and only the body differs. A plain "Forbidden", under either key,
// leaves the payment step open, while the version text or the maintenance code covers it.
test.each([
  [{ message: 'Forbidden' }, Routes.PLAN_PAYMENT],
  [{ error: 'Forbidden' }, Routes.PLAN_PAYMENT],
  [{ error: 'This version is no longer supported.' }, Routes.FORCE_UPDATE],
  [{ errorCode: 'maintenance' }, Routes.FORCE_UPDATE],
])('a refusal with %j leaves %s in front', async (body, expected) => {
  backend.faults.add({ path: '/app-config/config', status: 403, body });
  await open(Routes.PLAN, { screen: Routes.PLAN_PAYMENT, initial: false });
  // A fixed pause instead of waitFor, because in the first two rows the expected screen is already
  // in front before the refusal arrives and the test would pass too early.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(getScreen()).toBe(expected);
});

test('an update found while the app runs ends in its reload', async () => {
  const reload = jest.spyOn(updates, 'reload').mockResolvedValue();
  await findUpdate();
  await open(Routes.EAS_UPDATE, { targetRoute: Routes.PLAN_JOURNEY_PLANNER });
  await waitFor(() => expect(reload).toHaveBeenCalled());
  expect(screen.getByText('Installing required updates')).toBeTruthy();
  // An update that gets as far as the reload leaves the count of attempts at 0.
  expect(getAttempts()).toBe(0);
});
