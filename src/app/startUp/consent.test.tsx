import { act, renderHook, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { Config } from '@/config/Config';
import { HVL_USER_CENTRICS_VALUES, USER_CENTRICS_TEMPLATES } from '@/config/consent';
import * as system from '@/platform/system';
import * as tracking from '@/platform/tracking';
import { type Consents, consentManagement } from '@/platform/vendors/consent';
import { getConsentQuestion, subscribeToConsentQuestion } from '@/platform/vendors/local/consent';
import {
  forgetOutsideCalls,
  getOutsideCalls,
  setOutsideFailing,
} from '@/platform/vendors/outsideCalls';
import { getSettingsIsConcentReady } from '@/services/settings/settingsSlice';
import {
  isAnalyticsAllowed,
  isFacebookTrackingAllowed,
  isTrackingAllowed,
  setIsFacebookTrackingAllowed,
  setIsFirebaseTrackingAllowed,
  setIsTrackingAllowed,
} from '@/services/telemetry/trackingSwitches';
import type { AppStore } from '@/store/state';
import { createAppStore } from '../store';
import { ConsentLayer } from './ConsentLayer';
import { enableSDKs } from './enableSDKs';
import { useConsentStep } from './useConsentStep';

const { FACEBOOK, FIREBASE_ANALYTICS, FIREBASE_GOOGLE_ANALYTICS, BRANCH, SENTRY, MIXPANEL } =
  USER_CENTRICS_TEMPLATES;
const { FIREBASE_GOOGLE_ANALYTICS_ADVERTISING: ADVERTISING } = USER_CENTRICS_TEMPLATES;

let store: AppStore;

const grant = (...granted: string[]): Consents =>
  Object.values(USER_CENTRICS_TEMPLATES).map((templateId) => ({
    templateId,
    status: granted.includes(templateId),
  }));
const calls = (service: string) =>
  getOutsideCalls(service).map(({ operation, details }) => [operation, ...details]);
const operations = (service: string) => getOutsideCalls(service).map(({ operation }) => operation);
/** The steps that nobody waits for end, too, however busy the machine is. */
const letStepsEnd = () => act(() => jest.advanceTimersByTimeAsync(1000));

beforeEach(() => {
  localStorage.clear();
  store = createAppStore();
  setIsTrackingAllowed(false);
  setIsFacebookTrackingAllowed(false);
  setIsFirebaseTrackingAllowed(false);
  forgetOutsideCalls();
});
afterEach(() => {
  setOutsideFailing('consent', false);
  setOutsideFailing('analytics', false);
  jest.restoreAllMocks();
});

describe('what the customer allows', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const nothing = { tracking: false, analytics: false, social: false, attribution: false };

  test.each([
    ['nothing', grant(), nothing],
    ['attribution', grant(BRANCH), { ...nothing, attribution: true }],
    ['the social network', grant(FACEBOOK), { ...nothing, tracking: true, social: true }],
    ['analytics', grant(FIREBASE_ANALYTICS), { ...nothing, tracking: true, analytics: true }],
    ['storage alone', grant(FIREBASE_GOOGLE_ANALYTICS, ADVERTISING), nothing],
  ])('%s', async (_case, consents, expected) => {
    await enableSDKs(consents, 'session');
    await letStepsEnd();
    expect({
      tracking: isTrackingAllowed(),
      analytics: isAnalyticsAllowed(),
      social: isFacebookTrackingAllowed(),
      attribution: calls('attribution').some(
        ([name, isEnabled]) => name === 'setTrackingEnabled' && isEnabled,
      ),
    }).toEqual(expected);
    expect(operations('appEvents').includes('start')).toBe(expected.social);
    // The services remember what was allowed at an earlier start.
    expect(calls('analytics')).toContainEqual(['setCollectionEnabled', expected.analytics]);
    expect(calls('appEvents')).toContainEqual(['setAutomaticEventsEnabled', expected.social]);
  });

  test.each([
    [{ environmentType: 'PROD', isQuindle: false }, [SENTRY], true],
    [{ environmentType: 'PROD', isQuindle: false }, [], false],
    [{ environmentType: 'PROD', isQuindle: true }, [SENTRY], false],
    [{ environmentType: 'DEV', isQuindle: false }, [SENTRY], false],
  ])('crash reports of %j with %j: %s', async (settings, granted, isStarted) => {
    jest.replaceProperty(Config, 'environmentType', settings.environmentType);
    jest.replaceProperty(Config, 'isQuindle', settings.isQuindle);
    await enableSDKs(grant(...granted), 'session');
    expect(operations('crashReporting').includes('start')).toBe(isStarted);
  });

  test('each use of analytics data is a decision of its own', async () => {
    await enableSDKs(grant(FIREBASE_ANALYTICS, FIREBASE_GOOGLE_ANALYTICS, MIXPANEL), 'session');
    await letStepsEnd();
    expect(calls('analytics')).toContainEqual([
      'setConsent',
      {
        analytics_storage: true,
        ad_storage: false,
        ad_user_data: false,
        ad_personalization: false,
      },
    ]);
    expect(calls('productAnalytics')[0]).toEqual([
      'start',
      expect.objectContaining({ session_id: 'session' }),
    ]);
  });

  test('the phone itself may forbid tracking', async () => {
    jest.spyOn(system, 'isIOS').mockReturnValue(true);
    jest.spyOn(tracking, 'requestTrackingPermission').mockResolvedValue(false);
    await enableSDKs(grant(FACEBOOK, FIREBASE_ANALYTICS), 'session');
    await letStepsEnd();
    expect(isTrackingAllowed()).toBe(false);
    expect(calls('appEvents')).toContainEqual(['setAdvertiserTrackingEnabled', false]);
    expect(calls('analytics')).toContainEqual(['setCollectionEnabled', false]);
  });
});

describe('once the app is ready', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const isSettled = () => getSettingsIsConcentReady(store.getState());
  const start = (settingsId: string | undefined) => {
    jest.replaceProperty(Config, 'userCentricsSettingsId', settingsId);
    const wrapper = ({ children }: PropsWithChildren) => (
      <Provider store={store}>{children}</Provider>
    );
    return renderHook(() => useConsentStep(true, 'session'), { wrapper });
  };
  const isAttributionOn = () =>
    calls('attribution')
      .filter(([name]) => name === 'setTrackingEnabled')
      .at(-1)?.[1];

  test('the customer is asked the first time only', async () => {
    start('settings');
    await waitFor(() => expect(getConsentQuestion()).toBeDefined());
    expect(isSettled()).toBe(false);
    getConsentQuestion()?.answer(grant(BRANCH));
    await waitFor(() => expect(isSettled()).toBe(true));
    expect(isAttributionOn()).toBe(true);

    store = createAppStore();
    const ask = jest.fn();
    const stop = subscribeToConsentQuestion(ask);
    start('settings');
    await waitFor(() => expect(isSettled()).toBe(true));
    stop();
    expect(ask).not.toHaveBeenCalled();
    expect(isAttributionOn()).toBe(true);
  });

  test('a question that cannot be shown holds nobody up, and is asked at the next start', async () => {
    jest.spyOn(consentManagement, 'showFirstLayer').mockRejectedValue(new Error('No window'));
    start('settings');
    await waitFor(() => expect(isSettled()).toBe(true));
    expect(isAttributionOn()).toBe(false);
    expect((await consentManagement.getStatus()).shouldCollectConsent).toBe(true);
  });

  test('a build without consent management follows its fixed list', async () => {
    start('');
    await waitFor(() => expect(isSettled()).toBe(true));
    expect(isAttributionOn()).toBe(HVL_USER_CENTRICS_VALUES[0].status);
  });

  test.each([
    ['without a network', () => jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)],
    ['when consent management fails', () => setOutsideFailing('consent', true)],
    ['when analytics fails', () => setOutsideFailing('analytics', true)],
    ['in a release', () => jest.replaceProperty(Config, 'environmentType', 'PROD')],
    [
      'when consent management does not answer',
      () => {
        jest.replaceProperty(Config, 'appInitialLoadTimeout', 20 as never);
        jest.spyOn(consentManagement, 'getStatus').mockReturnValue(new Promise(() => {}));
      },
    ],
  ])('%s everything stays off and the app opens', async (_case, prepare) => {
    localStorage.setItem('plain\\local_consent_decisions', JSON.stringify(grant(BRANCH, FACEBOOK)));
    prepare();
    start('settings');
    await waitFor(() => expect(isSettled()).toBe(true));
    await letStepsEnd();
    expect(isAttributionOn()).toBe(false);
    expect(isTrackingAllowed()).toBe(false);
  });
});

test.each([
  ['Accept all', grant(...Object.values(USER_CENTRICS_TEMPLATES))],
  ['Refuse all', grant()],
])('the answer "%s"', async (label, consents) => {
  const answer = jest.fn();
  renderHook(() => null, {
    wrapper: () => <ConsentLayer isFirst consents={grant()} answer={answer} />,
  });
  await userEvent.click(screen.getByRole('button', { name: label }));
  expect(answer).toHaveBeenCalledWith(expect.arrayContaining([...consents]));
});

test('each purpose can be chosen', async () => {
  const answer = jest.fn();
  renderHook(() => null, {
    wrapper: () => <ConsentLayer isFirst={false} consents={grant(BRANCH)} answer={answer} />,
  });
  await userEvent.click(screen.getByRole('checkbox', { name: 'Report crashes and errors' }));
  await userEvent.click(screen.getByRole('button', { name: 'Save my choices' }));
  expect(answer).toHaveBeenCalledWith(expect.arrayContaining([...grant(BRANCH, SENTRY)]));
});
