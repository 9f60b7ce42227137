import { act, cleanup, screen, waitFor, within } from '@testing-library/react';
import { LiveTabs } from '@/config/liveBoards';
import { Routes } from '@/config/routes';
import { getDelayRepayDetailsItem } from '@/features/delayRepay/drafts/delayRepayDetailsSlice';
import { navigateToDRClaim } from '@/features/delayRepay/wizard/useDelayRepayClaimNavigation';
import { lockOrder, unlockOrder } from '@/features/order/orderSlice';
import { setDropPlanStack } from '@/features/planner/journeyPlannerOperations';
import { setShow } from '@/features/welcome/welcomeSlice';
import { navigate, navigationReference } from '@/services/navigation';
import {
  resetSessionState,
  setHasRefreshedAuthTokensFromCookies,
  setSession,
} from '@/services/session/sessionSlice';
import { setFeatureFlags } from '@/services/settings/settingsSlice';
import { dispatch, store } from '@/store/handle';
import { openApp } from '../testing/openApp';
import { startBackend } from '../testing/startBackend';
import { press, user } from '../testing/user';

const { HOME_MAIN, PLAN_JOURNEY_PLANNER, PLAN_RESULTS, LIVE_MAIN, LIVE_CALLING_POINTS } = Routes;
startBackend();

const train = {
  departure: { id: '1', origin: {}, destination: {} },
  activeTab: LiveTabs.DEPARTURES,
};
const innerScreens = [
  [Routes.PLAN, { screen: PLAN_RESULTS }, PLAN_JOURNEY_PLANNER],
  [Routes.LIVE, { screen: LIVE_CALLING_POINTS, params: train }, LIVE_MAIN],
] as const;

const getScreen = () => navigationReference.getCurrentRoute()?.name;
const tabs = () => within(screen.getByRole('menu')).getAllByRole('menuitem');
const tab = (name: RegExp) => screen.getByRole('menuitem', { name });

it.each([
  [true, ['Home', 'Plan & Buy', 'Live', 'My Tickets', 'Menu']],
  [false, ['Home', 'Plan & Buy', 'Live', 'Menu']],
])('has the Tickets tab only while its flag is on: %s', async (enableMyTicketsTab, labels) => {
  dispatch(setFeatureFlags({ features: { enableMyTicketsTab: !enableMyTicketsTab } }));
  await openApp();
  await act(async () => {
    dispatch(setFeatureFlags({ features: { enableMyTicketsTab } }));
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
  await openApp();
  for (const [name, inner, main] of innerScreens) {
    const label = name === Routes.PLAN ? /Plan a journey/ : /Live train updates/;
    await user.click(tab(/Home screen/));
    await act(async () => navigate(name, inner));
    await user.click(tab(/Home screen/));
    await user.click(tab(/Tab: Menu/));
    await user.click(tab(label));
    expect(getScreen()).toBe(inner.screen);
    await user.click(tab(label));
    expect(getScreen()).toBe(main);
  }
});

it('keeps the keyboard out of the tabs that are not open', async () => {
  await openApp();
  await user.click(tab(/Tab: Menu/));
  const title = await screen.findByRole('heading', { name: 'Menu screen' });
  await waitFor(() => expect(document.activeElement).toBe(title));
  await user.click(tab(/Home screen/));
  act(() => tabs()[0]?.focus());
  await user.tab({ shift: true });
  expect(document.activeElement?.closest('[aria-hidden=true]')).toBeNull();
});

it('starts the Plan tab anew once after a sign-out', async () => {
  await openApp();
  await act(async () => navigate(Routes.PLAN, { screen: PLAN_RESULTS }));
  await user.click(tab(/Home screen/));
  await act(async () => {
    dispatch(setDropPlanStack(true));
  });
  await user.click(tab(/Plan a journey/));
  expect(getScreen()).toBe(PLAN_JOURNEY_PLANNER);
  expect(store.getState().journeyPlanner.dropPlanStack).toBe(false);
});

it('returns every tab to its first screen as soon as its customer has gone, even from a payment', async () => {
  dispatch(setSession({ id: 7 }));
  await openApp();
  for (const [name, inner] of innerScreens) {
    await act(async () => navigate(name, inner));
  }
  await act(async () => {
    dispatch(lockOrder());
    dispatch(resetSessionState({ isRefreshTokenExpired: true }));
  });
  await act(async () => navigate(Routes.AUTH_NAVIGATION, { screen: Routes.LOGIN }));
  await act(async () => {
    dispatch(setSession({ id: 7 }));
  });
  await act(async () => navigate(Routes.TABS_NAVIGATION));
  expect(getScreen()).toBe(LIVE_CALLING_POINTS);

  await act(async () => {
    dispatch(setSession({ id: 8 }));
  });
  expect(getScreen()).toBe(LIVE_MAIN);
  await user.click(tab(/Plan a journey/));
  expect(getScreen()).toBe(PLAN_JOURNEY_PLANNER);

  await act(async () => navigate(Routes.PLAN, { screen: PLAN_RESULTS }));
  await act(async () => {
    dispatch(unlockOrder());
  });
  expect(getScreen()).toBe(PLAN_RESULTS);
});

it('keeps a claim for the customer whose sign-in has expired, and for nobody else', async () => {
  dispatch(setSession({ id: 7, surname: 'Adams' }));
  await openApp();
  await act(async () => navigateToDRClaim());
  const getClaimant = () => getDelayRepayDetailsItem(store.getState()).customer.surname;
  for (const id of [7, 8]) {
    await act(async () => {
      dispatch(resetSessionState({ isRefreshTokenExpired: true }));
    });
    expect([getScreen(), getClaimant()]).toEqual([
      Routes.DELAY_REPAY_CLAIM_MANUALLY_ADDRESS,
      'Adams',
    ]);
    await act(async () => {
      dispatch(setSession({ id }));
    });
  }
  expect([getScreen(), getClaimant()]).toEqual([HOME_MAIN, '']);
});

it('welcomes a customer until they have chosen how to go on', async () => {
  dispatch(setShow(true));
  await openApp();
  cleanup();
  await openApp();
  const wayOn = await screen.findByRole('link', { name: 'Tap to continue without logging in' });
  expect(screen.getAllByRole('img', { name: /^Slide . of 4/ }).length).toBeGreaterThan(0);
  await user.click(wayOn);
  expect(navigationReference.getRootState()?.routes).toHaveLength(1);
  expect(getScreen()).toBe(HOME_MAIN);

  cleanup();
  await openApp();
  expect(getScreen()).toBe(HOME_MAIN);
});

it('signs nobody out who signs in over the welcome screen', async () => {
  dispatch(setShow(true));
  await openApp();
  await press('Log in');
  await act(async () => {
    dispatch(setSession({ id: 7 }));
    dispatch(setHasRefreshedAuthTokensFromCookies({ hasRefreshedAuthTokensFromCookies: true }));
  });
  expect(getScreen()).toBe(Routes.LOGIN);
  expect(store.getState().session.customerId).toBe(7);
});
