import environment from 'build-environment';
import { Config, createConfig, useConfig } from './Config';
import type { Environment } from './environment';
import { AppTenants } from './tenants';

const configOf = (settings: Partial<Environment>) => createConfig({ ...environment, ...settings });

test('all components get the same configuration', () => {
  expect(useConfig()).toBe(Config);
  expect(Config.appTenant).toBe(environment.APP_TENANT);
});

test.each([
  [AppTenants.KELVORA, { isKelvora: true, isHVL: false, isQuindle: false }],
  [AppTenants.FENNAVAR, { isKelvora: false, isHVL: true, isQuindle: false }],
  [AppTenants.QUINDLE, { isKelvora: false, isHVL: false, isQuindle: true }],
  [AppTenants.ORVANE, { isKelvora: false, isHVL: true, isQuindle: false }],
  [AppTenants.VELMOOR, { isKelvora: false, isHVL: true, isQuindle: false }],
  [AppTenants.PEMBERLO, { isKelvora: false, isHVL: true, isQuindle: false }],
  ['' as AppTenants, { isKelvora: false, isHVL: false, isQuindle: false }],
])('"%s" is recognised', (APP_TENANT, expected) => {
  expect(configOf({ APP_TENANT })).toMatchObject(expected);
});

test('only pemberlo starts with stations of its own', () => {
  const pemberlo = configOf({ APP_TENANT: AppTenants.PEMBERLO });
  const [a, b, c, d] = pemberlo.journeyPlannerStations ?? [];

  expect(pemberlo.commonJourneysWidgetDefaultPinnedJourneys).toEqual([
    [b, a],
    [d, a],
    [c, a],
    [c, b],
    [d, b],
    [d, c],
  ]);
  expect(configOf({ APP_TENANT: AppTenants.KELVORA })).not.toHaveProperty('journeyPlannerStations');
});

test.each<[Partial<Environment>, Partial<Config>]>([
  [{ MIXPANEL_TOKEN: undefined }, { mixpanelToken: '' }],
  [{ POLICE_PHONE_NUMBER: '0101' }, { policePhoneNumber: 101 }],
  [{ DR_LEGS_LIMIT: 'five' }, { drLegsLimit: Number.NaN }],
  [{ MAX_WIDGET_STATIONS: undefined }, { maxWidgetStations: 10 }],
  [{ MAX_WIDGET_STATIONS: '' }, { maxWidgetStations: 10 }],
  [{ MAX_WIDGET_STATIONS: '0' }, { maxWidgetStations: 0 }],
  [{ NATIVE_DR_ENABLED: 'true' }, { enableNativeDR: true }],
  [{ NATIVE_DR_ENABLED: '' }, { enableNativeDR: false }],
  [{ ENABLE_SMARTCARD_ENFORCEMENT: 'TRUE' }, { enableSmartcardEnforcement: false }],
  [
    { AMEND_FULFILMENT_METHODS_AVAILABLE: 'a, b' },
    { amendFulfilmentMethodsAvailable: ['a', ' b'] },
  ],
  [{ AMEND_FULFILMENT_METHODS_AVAILABLE: undefined }, { amendFulfilmentMethodsAvailable: [''] }],
  [
    { TWITTER_URL: 'https://social.example', TWITTER_HANDLE: 'trains' },
    { twitterHandle: '@trains', twitterUrl: 'https://social.example/trains' },
  ],
])('%o gives %o', (settings, expected) => {
  expect(configOf(settings)).toMatchObject(expected);
});
