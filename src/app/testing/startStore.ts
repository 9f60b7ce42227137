import { cleanup } from '@testing-library/react';
import { forgetSentForms } from '@/components/forms/useSendForm';
import { setShow } from '@/features/welcome/welcomeSlice';
import { forgetChanges } from '@/services/gateway/confirmChange';
import { clearTokensAndCustomer } from '@/services/session/tokens';
import type { FeatureFlags } from '@/services/settings/featureFlags';
import { setFeatureFlags } from '@/services/settings/settingsSlice';
import type { AppStore, RootState } from '@/store/state';
import { connectApp } from '../connectApp';
import { connectPayments } from '../connectPayments';
import { rootReducer } from '../rootReducer';
import { createAppStore } from '../store';

let store: AppStore;

/** For the `Provider` around a test's screens. */
export const getStore = () => store;

type GivenState = { readonly [Slice in keyof RootState]?: Partial<RootState[Slice]> };

/**
 * Replaces the test's store by one with the given values and feature flags; the rest is as in a new app
 * after its welcome screen. `store` and `dispatch` of `@/store/handle` lead to it.
 *
 *   startStore({ tickets: { qorbs: [qorb] } }, { enableMyTicketsTab: true });
 */
export const startStore = (state: GivenState = {}, features: Partial<FeatureFlags> = {}) => {
  const initial = rootReducer(undefined, setShow(false));
  const given = Object.entries(state).map(([name, values]) => [
    name,
    { ...initial[name as keyof RootState], ...values },
  ]);
  store = createAppStore({ ...initial, ...Object.fromEntries(given) });
  store.dispatch(setFeatureFlags({ features }));
  return store;
};

// Holds for every test file that imports the kit.
beforeEach(async () => {
  localStorage.clear();
  await clearTokensAndCustomer();
  forgetChanges();
  forgetSentForms();
  startStore();
  connectApp();
  connectPayments();
  // Routes get functions and model objects as parameters; the app never saves its navigation state.
  const { warn } = console;
  jest.spyOn(console, 'warn').mockImplementation((text, ...more) => {
    if (!`${text}`.startsWith('Non-serializable values were found in the navigation state')) {
      warn(text, ...more);
    }
  });
});

afterEach(() => {
  cleanup();
  jest.useRealTimers();
  // System alerts are not part of what React rendered.
  for (const dialog of document.querySelectorAll('dialog')) {
    dialog.remove();
  }
  jest.restoreAllMocks();
});
