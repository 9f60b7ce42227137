import { act, cleanup, render, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Provider } from 'react-redux';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { setDropPlanStack } from '@/features/planner/journeyPlannerOperations';
import { setShow } from '@/features/welcome/welcomeSlice';
import { SafeAreaProvider } from '@/platform/safeArea';
import { navigate, navigationReference } from '@/services/navigation';
import { setHasRefreshedAuthTokensFromCookies, setSession } from '@/services/session/sessionSlice';
import { setFeatureFlags } from '@/services/settings/settingsSlice';
import type { AppStore } from '@/store/state';
import { type Backend, startBackend } from '../../../backend/server';
import { createAppStore } from '../store';
import { NavigationContainer } from './NavigationContainer';
import { RootNavigation } from './RootNavigation';

const { HOME_MAIN, PLAN_JOURNEY_PLANNER, PLAN_RESULTS, LIVE_MAIN, LIVE_CALLING_POINTS } = Routes;
let store: AppStore;
let view: ReturnType<typeof render>;

const start = async () => {
  await act(async () => {
    view = render(
      <Provider store={store}>
        <SafeAreaProvider>
          <NavigationContainer>
            <RootNavigation />
          </NavigationContainer>
        </SafeAreaProvider>
      </Provider>,
    );
  });
  return userEvent.setup();
};
const getScreen = () => navigationReference.getCurrentRoute()?.name;
const tabs = () => within(screen.getByRole('menu')).getAllByRole('menuitem');
const tab = (name: RegExp) => screen.getByLabelText(name);

let backend: Backend;

beforeEach(async () => {
  backend = await startBackend();
  jest.replaceProperty(Config, 'apiUrl', backend.url);
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  store = createAppStore();
  store.dispatch(setShow(false));
});
afterEach(async () => {
  cleanup();
  jest.restoreAllMocks();
  await backend.close();
});

it.each([
  [true, ['Home', 'Plan & Buy', 'Live', 'My Tickets', 'Menu']],
  [false, ['Home', 'Plan & Buy', 'Live', 'Menu']],
])('has the Tickets tab only while its flag is on: %s', async (enableMyTicketsTab, labels) => {
  store.dispatch(setFeatureFlags({ features: { enableMyTicketsTab: !enableMyTicketsTab } }));
  await start();
  await act(async () => {
    store.dispatch(setFeatureFlags({ features: { enableMyTicketsTab } }));
  });
  expect(tabs().map(({ textContent }) => textContent)).toEqual(labels);
  const count = labels.length;
  expect(tabs()[0]?.getAttribute('aria-label')).toBe(
    `Tab: Home screen, 1 of ${count}; tab is selected`,
  );
  expect(tabs().at(-1)?.getAttribute('aria-label')).toBe(
    `Tab: Menu, ${count} of ${count}; tap to activate`,
  );
});

it('opens a tab as it was left, then at its main screen', async () => {
  const user = await start();
  for (const [name, inner, main] of [
    [Routes.PLAN, PLAN_RESULTS, PLAN_JOURNEY_PLANNER],
    [Routes.LIVE, LIVE_CALLING_POINTS, LIVE_MAIN],
  ] as const) {
    const label = name === Routes.PLAN ? /Plan a journey/ : /Live train updates/;
    await user.click(tab(/Home screen/));
    await act(async () => navigate(name, { screen: inner }));
    await user.click(tab(/Home screen/));
    await user.click(tab(/Tab: Menu/));
    await user.click(tab(label));
    expect(getScreen()).toBe(inner);
    await user.click(tab(label));
    expect(getScreen()).toBe(main);
  }
});

it('starts the Plan tab anew once after a sign-out', async () => {
  const user = await start();
  await act(async () => navigate(Routes.PLAN, { screen: PLAN_RESULTS }));
  await user.click(tab(/Home screen/));
  await act(async () => {
    store.dispatch(setDropPlanStack(true));
  });
  await user.click(tab(/Plan a journey/));
  expect(getScreen()).toBe(PLAN_JOURNEY_PLANNER);
  expect(store.getState().journeyPlanner.dropPlanStack).toBe(false);
});

it('welcomes a customer until they have chosen how to go on', async () => {
  store.dispatch(setShow(true));
  await start();
  view.unmount();
  const user = await start();
  const wayOn = await screen.findByRole('link', { name: 'Tap to continue without logging in' });
  expect(screen.getAllByRole('img', { name: /^Slide . of 4/ }).length).toBeGreaterThan(0);
  await user.click(wayOn);
  expect(navigationReference.getRootState()?.routes).toHaveLength(1);
  expect(getScreen()).toBe(HOME_MAIN);

  view.unmount();
  await start();
  expect(getScreen()).toBe(HOME_MAIN);
});

it('signs nobody out who signs in over the welcome screen', async () => {
  store.dispatch(setShow(true));
  const user = await start();
  await user.click(await screen.findByRole('button', { name: 'Log in' }));
  await act(async () => {
    store.dispatch(setSession({ id: 7 }));
    store.dispatch(
      setHasRefreshedAuthTokensFromCookies({ hasRefreshedAuthTokensFromCookies: true }),
    );
  });
  expect(getScreen()).toBe(Routes.LOGIN);
  expect(store.getState().session.customerId).toBe(7);
});

it('can leave a screen that is not there yet', async () => {
  const user = await start();
  await act(async () => navigate(Routes.DELAY_REPAY_CLAIM_NAVIGATION));
  expect(screen.getByRole('heading', { name: 'Delay repay claim' })).toBeTruthy();
  await user.click(screen.getByRole('button', { name: 'Go to Home' }));
  expect(getScreen()).toBe(HOME_MAIN);
});
