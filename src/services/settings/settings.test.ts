/*
 * Checks how the defaults of the tenants are built and how the back end's answers are laid over
 * them. The first tests call the merge and read the tables directly, while the last ones dispatch
 * actions to a real store and read the result through the selectors. One test also compares a flag
 * with the build environment of each tenant, which is set up separately.
 */
import { createAppStore } from '@/app/store';
import { readEnvironment } from '../../../configs/environment';
import { defaultConfigState } from './appConfiguration';
import { defaultFeatureFlagsState, type FeatureFlag } from './featureFlags';
import { mapDefaultValuesIfOptionalNotExist } from './mapDefaultValues';
import { addDevMessage, getConfig, getFeatureFlags, setFeatureFlags } from './settingsSlice';

/**
 * Has one value for each path of the merge: a plain one, an object merged field by field, and an
 * array, which is replaced as a whole.
 */
const defaultValues = { a: 1, b: { c: true, d: 2 }, e: [] };

// Null replaces the plain `a` but leaves the object `b` at its defaults, undefined counts as not
// given, and the unknown `f` is dropped.
test.each([
  [
    { a: null, b: { c: false }, e: [3], f: 9 },
    { a: null, b: { c: false, d: 2 }, e: [3] },
  ],
  [{ a: undefined, b: null }, defaultValues],
  [undefined, defaultValues],
])('%j laid over the defaults', (newValues, merged) => {
  expect(mapDefaultValuesIfOptionalNotExist({ defaultValues, newValues })).toEqual(merged);
});

// The tenants must be named in the order of `AppTenants`, since they are compared as one string.
test.each<[FeatureFlag, string]>([
  ['enableCardPayments', 'kelvora fennavar quindle orvane velmoor pemberlo'],
  ['enableWebchat', ''],
  ['enableJourneyPlannerWidget', 'fennavar quindle orvane velmoor pemberlo'],
  ['enableCarbonCalculator', 'kelvora orvane'],
  ['enableDelayRepayInfo', 'quindle'],
  ['enableSeasonTickets', 'kelvora fennavar orvane velmoor'],
])('%s is on for "%s"', (flag, tenants) => {
  const on = Object.entries(defaultFeatureFlagsState).filter(([, flags]) => flags[flag]);
  expect(on.map(([tenant]) => tenant).join(' ')).toBe(tenants);
});

test('every tenant has the same 68 flags; Pemberlo has neither web chat nor best fares', () => {
  // Joins the names in their order, so the set shrinks to one entry only if the tenants agree in
  // both names and order.
  const names = Object.values(defaultFeatureFlagsState).map((flags) => Object.keys(flags).join());
  expect(new Set(names).size).toBe(1);
  // Has to be changed whenever a row is added to or removed from the table of flags.
  expect(names[0]?.split(',')).toHaveLength(68);
  expect(defaultConfigState.pemberlo).not.toHaveProperty('webchat');
  expect(defaultConfigState.pemberlo).not.toHaveProperty('bestFareFinder');
});

test.each(Object.entries(defaultFeatureFlagsState))(
  '%s lets customers save favourite tickets only if it lists them',
  (tenant, { enableFavourites }) => {
    const settings = readEnvironment({ APP_TENANT: tenant, APP_ENV: 'dev' });
    // The environment holds text, hence the comparison with 'true' or 'false'.
    expect(settings.FAVOURITE_TICKETS_FEATURE_ENABLED).toBe(`${enableFavourites}`);
  },
);

test('each answer of the back end starts again from the defaults', () => {
  const { dispatch, getState } = createAppStore();
  const before = getConfig(getState());

  dispatch(
    setFeatureFlags({
      features: { enableCardPayments: false, unheardOf: true },
      config: { documents: { accessibleDocumentRollingStockUrl: 'x' }, webchat: null },
    }),
  );
  expect(getFeatureFlags(getState())).toMatchObject({ enableCardPayments: false });
  expect(getFeatureFlags(getState())).not.toHaveProperty('unheardOf');
  // Only the one link differs: its neighbours in `documents` are kept, and the null for `webchat`
  // counts as nothing given.
  expect(getConfig(getState())).toEqual({
    ...before,
    documents: { ...before.documents, accessibleDocumentRollingStockUrl: 'x' },
  });

  // The earlier false is not repeated here, so the flag has to return to its default.
  dispatch(setFeatureFlags({}));
  expect(getFeatureFlags(getState()).enableCardPayments).toBe(true);
  expect(getConfig(getState())).toEqual(before);
});

test('the log keeps the 50 newest messages', () => {
  const { dispatch, getState } = createAppStore();
  // One message more than the log holds, so '1' drops out at the end while '51' stands first.
  for (let count = 1; count <= 51; count += 1) {
    dispatch(addDevMessage(`${count}`));
  }
  const { devMessages } = getState().settings;
  expect(devMessages).toHaveLength(50);
  expect(devMessages?.[0]?.message).toBe('51');
});
