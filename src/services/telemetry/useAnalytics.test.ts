import { renderHook } from '@testing-library/react';
import { AnalyticsContentTypes } from '@/config/analyticsNames';
import {
  forgetOutsideCalls,
  getOutsideCalls,
  setOutsideFailing,
} from '@/platform/vendors/outsideCalls';
import { useAnalytics } from './useAnalytics';

const analytics = renderHook(useAnalytics).result.current;

const allow = (tracking: boolean, socialNetwork: boolean, firebase: boolean) => {
  analytics.setIsTrackingAllowed(tracking);
  analytics.setIsFacebookTrackingAllowed(socialNetwork);
  analytics.setIsFirebaseTrackingAllowed(firebase);
};

const services = ['analytics', 'attribution', 'appEvents'];
const setFailing = (isFailing: boolean) => {
  for (const service of services) {
    setOutsideFailing(service, isFailing);
  }
};
const sent = () =>
  services.flatMap(getOutsideCalls).map(({ operation, details }) => [operation, ...details]);

beforeEach(() => {
  forgetOutsideCalls();
  allow(true, true, true);
});
afterEach(() => setFailing(false));

const isGated: readonly (readonly [string, () => unknown])[] = [
  ['sendEvent', () => analytics.sendEvent(AnalyticsContentTypes.DRC, 'Buys')],
  ['sendPurchase', () => analytics.sendPurchase({ value: 1 })],
  ['sendBranchCustomEvent', () => analytics.sendBranchCustomEvent('Searches', {})],
  ['setUserId', () => analytics.setUserId(7)],
  [
    'sendScreenChange',
    () => analytics.sendScreenChange({ getCurrentRoute: () => ({ name: 'Home' }) }, {}),
  ],
];

describe.each([
  { tracking: true, firebase: true, isSent: true },
  { tracking: true, firebase: false, isSent: false },
  { tracking: false, firebase: true, isSent: false },
])('with tracking $tracking and analytics $firebase', ({ tracking, firebase, isSent }) => {
  test.each(isGated)('%s', async (_name, send) => {
    allow(tracking, true, firebase);
    await send();
    expect(sent().length > 0).toBe(isSent);
    forgetOutsideCalls();
    allow(true, true, true);
    expect(sent()).toEqual([]);
  });
});

test.each([
  { tracking: true, socialNetwork: false, calls: [] },
  {
    tracking: true,
    socialNetwork: true,
    calls: [
      ['logEvent', 'journey plan search', { origin: 'York' }],
      ['logEvent', 'add ticket to basket', { value: '12.5' }],
      ['logEvent', 'order purchase', { totalOrderAmount: 900 }],
    ],
  },
  {
    tracking: false,
    socialNetwork: true,
    calls: [
      ['logAggregatedEvent', 'journey plan search', 0, 'GBP', { origin: 'York' }],
      ['logAggregatedEvent', 'add ticket to basket', 12.5, 'GBP', { value: '12.5' }],
      ['logAggregatedEvent', 'order purchase', 900, 'GBP', { totalOrderAmount: 900 }],
    ],
  },
])('social network: $socialNetwork, tracking: $tracking', ({ tracking, socialNetwork, calls }) => {
  allow(tracking, socialNetwork, false);
  analytics.logFBEventJourneySearch({ origin: 'York' });
  analytics.logFBEventAddTicketToBasket({ value: '12.5' });
  analytics.logFBEventOrderPurchase({ totalOrderAmount: 900 });
  expect(sent()).toEqual(calls);
});

test('events have the form that the reports expect', async () => {
  await analytics.sendEvent(AnalyticsContentTypes.MENU, 'Taps');
  await analytics.sendRatingAndReviewEvent('R&R-firstscreen-Presented');
  await analytics.sendDrcRemoveFromCart({ currency: 'gbp' });
  await analytics.sendAddToCart(undefined);
  await analytics.sendBranchLoginEvent({
    registration_id: '7',
    customData: { 'User ID': 7, Price: 0, Railcard: null, Paid: false, Name: undefined },
  });

  expect(sent()).toEqual([
    ['logEvent', 'event_log', { contentType: 'menu', event: 'Taps', newValue: null }],
    [
      'logEvent',
      'event_log',
      { contentType: 'rating_and_review', event: 'R&R-firstscreen-Presented', newValue: null },
    ],
    ['logEvent', 'remove_from_cart', { currency: 'gbp' }],
    [
      'logEvent',
      'LOGIN',
      {
        registration_id: '7',
        customData: { 'User ID': '7', Price: '', Railcard: '', Paid: '', Name: '' },
      },
      [],
    ],
  ]);
});

test('a customer signs in and out', async () => {
  await analytics.setUserId(7);
  await analytics.setUserId(null);
  expect(sent()).toEqual([
    ['setUserId', '7'],
    ['setUserId', null],
    ['setRequestMetadata', '$firebase_user_id', '7'],
    ['setIdentity', '7'],
    ['setRequestMetadata', '$firebase_user_id', ''],
    ['logOut'],
  ]);
});

test('a screen is reported once, and not remembered without consent', () => {
  const lastScreen = { current: 'Home' };
  const navigation = { getCurrentRoute: () => ({ name: 'Basket' }) };
  allow(true, true, false);
  analytics.sendScreenChange(navigation, lastScreen);
  expect(lastScreen.current).toBe('Home');

  allow(true, true, true);
  analytics.sendScreenChange(navigation, lastScreen);
  analytics.sendScreenChange(navigation, lastScreen);
  expect(sent()).toEqual([
    ['logEvent', 'screen_view', { screen_name: 'Basket', screen_class: 'Basket' }],
  ]);
});

test('a failure only reaches callers that await the result', async () => {
  setFailing(true);

  analytics.sendEvent(AnalyticsContentTypes.DRC, 'Buys');
  analytics.logFBEventJourneySearch({});
  analytics.sendBranchSearchEvent({});
  await analytics.setUserId(7);
  await analytics.sendPurchase({});
  await expect(analytics.sendEvent(AnalyticsContentTypes.DRC, 'Buys')).rejects.toThrow('analytics');
  await expect(analytics.logFBEventOrderPurchase({})).rejects.toThrow('appEvents');
});
