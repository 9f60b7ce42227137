import type { AppStore } from '@/store/state';

jest.mock('@/platform/installation', () => ({
  applicationVersion: '3.0.17',
  getDeviceUniqueId: async () => 'phone',
  getFirstInstallTime: async () => new Date('2026-07-01T09:30:00+01:00'),
}));

/** Loads the module anew, as at the start of the app, with this customer signed in. */
const load = (customerId: number | null = null) => {
  jest.resetModules();
  const { connectStore } = jest.requireActual<typeof import('@/store/handle')>('@/store/handle');
  const { Config } = jest.requireActual<typeof import('@/config/Config')>('@/config/Config');
  const outside = jest.requireActual<typeof import('@/platform/vendors/outsideCalls')>(
    '@/platform/vendors/outsideCalls',
  );
  const { useMixpanel, resetMixpanel } =
    jest.requireActual<typeof import('./useMixpanel')>('./useMixpanel');
  const authenticationState = customerId ? 'authenticated' : 'unauthenticated';
  const state = { session: { authenticationState, customerId } };
  connectStore({ getState: () => state } as unknown as AppStore);
  return {
    ...useMixpanel(),
    resetMixpanel,
    Config,
    setFailing: outside.setOutsideFailing,
    getSent: (service = 'productAnalytics') =>
      outside.getOutsideCalls(service).map(({ operation, details }) => [operation, ...details]),
  };
};

test.each([
  ['another tenant', { isKelvora: false }],
  ['a build without a token', { mixpanelToken: '' }],
])('%s has no product analytics', async (_case, settings) => {
  const { Config, mixpanelInit, mixpanelTrackEvent, getSent } = load();
  Object.assign(Config, settings);
  await mixpanelInit('session');
  mixpanelTrackEvent('Purchase');
  expect(getSent()).toEqual([]);
});

test('a guest is known by the phone', async () => {
  const { mixpanelInit, mixpanelTrackEvent, getSent } = load();
  mixpanelTrackEvent('too early');
  await Promise.all([mixpanelInit('session'), mixpanelInit('second')]);
  await mixpanelInit('third');

  expect(getSent()).toEqual([
    ['start', { distinct_id: 'phone', session_id: 'session' }],
    [
      'registerSuperPropertiesOnce',
      {
        'First Install Date': '2026-07-01T08:30:00.000Z',
        'Initial Version': '3.0.17',
      },
    ],
  ]);
});

test('a customer is known by the id until the sign-out', async () => {
  const { mixpanelInit, mixpanelTrackEvent, resetMixpanel, getSent } = load(7);
  await mixpanelInit('session');
  mixpanelTrackEvent('Basket Viewed', { count: 2 });
  resetMixpanel();
  mixpanelTrackEvent('Basket Cleared');

  expect(getSent()).toEqual([
    ['start', { user_id: '7', session_id: 'session' }],
    ['identify', '7'],
    ['registerSuperPropertiesOnce', expect.anything()],
    ['track', 'Basket Viewed', expect.objectContaining({ user_id: '7', count: 2 })],
    ['reset'],
    ['track', 'Basket Cleared', {}],
  ]);
  expect(getSent('attribution')).toEqual([['setRequestMetadata', '$mixpanel_distinct_id', '7']]);
});

test('a failure of the service has no effect, and a later start succeeds', async () => {
  const { setFailing, getSent, ...mixpanel } = load();
  setFailing('productAnalytics', true);
  await mixpanel.mixpanelInit('session');
  mixpanel.mixpanelTrackEvent('lost');
  setFailing('productAnalytics', false);
  await mixpanel.mixpanelInit('session');

  setFailing('productAnalytics', true);
  mixpanel.mixpanelTrackEvent('Purchase');
  mixpanel.mixpanelSendIncrementProperty('Reorders', 2);
  await mixpanel.mixpanelIdentifyUser(7);
  mixpanel.resetMixpanel();
  expect(getSent().map(([operation]) => operation)).toEqual([
    ...['start', 'start', 'registerSuperPropertiesOnce'],
    ...['track', 'incrementProfileProperties', 'registerSuperProperties', 'identify', 'reset'],
  ]);
});
