/*
 * Hands messages to the notification handler and checks where each one leads. `write` builds the
 * action text, `deliver` sends it through a newly made handler, and the mocked `openUrl` and
 * `openFromOutside` record the result. Updates of the wallet are checked through functions given
 * to `connectPush` instead.
 */
import { NotificationActionType } from '@/config/pushMessages';
import { Routes } from '@/config/routes';
import { openUrl } from '@/services/links';
import { openFromOutside } from '@/services/openForms';
import { connectPush } from './connections';
import { generatePushNotificationsConfig } from './notificationHandler';

jest.mock('@/services/links', () => ({ openUrl: jest.fn() }));
jest.mock('@/services/openForms', () => ({ openFromOutside: jest.fn() }));

const type = NotificationActionType;
const url = 'https://kelvora.example/news';
const native = { enableNativeDR: true, enableNativeOCDRFeature: true };
const web = { enableNativeDR: false, enableNativeOCDRFeature: false };
const finish = jest.fn();

/**
 * The defaults stand for a message that the customer has opened; without an action, the data has
 * no `action` key at all.
 */
const deliver = (
  action: string | undefined,
  { switches = native, userInteraction = true, targetScreen = 'notificationScreen' } = {},
) =>
  generatePushNotificationsConfig(switches).onNotification({
    data: { ...(action && { action }), targetScreen },
    userInteraction,
    finish,
  });
/**
 * The payload is JSON inside JSON, since the handler parses the action first and its payload
 * separately.
 */
const write = (name: string, payload: unknown) =>
  JSON.stringify({ type: name, payload: JSON.stringify(payload) });

// `finish` and the two mocks are shared, so calls from one test would count in the next.
beforeEach(() => jest.clearAllMocks());

const inMenu = (screen: string, params: object) => [Routes.MENU, { screen, params }];
/**
 * The alert's id arrives as the text '42' and reaches the screen as a number.
 */
const alert = [Routes.HOME, { screen: Routes.JOURNEY_ALERT, params: { disruptionAlertId: 42 } }];

test.each([
  [
    type.OCDR,
    { url },
    [Routes.DELAY_REPAY_CLAIM_NAVIGATION, { screen: 'delay-repay-claims', initial: true }],
  ],
  [
    type.JOURNEY_REMOVE,
    { url },
    inMenu(Routes.OCDR_NAVIGATION, { screen: Routes.OCDR_REGULAR_JOURNEYS, initial: true }),
  ],
  [type.DISRUPTION_ALERT, { alertID: '42' }, alert],
  [type.TIMETABLE_ALERT, { alertID: '42' }, alert],
  [
    type.PASSENGER_ASSIST,
    { sysId: 'a1' },
    inMenu(Routes.ASSISTED_TRAVEL, {
      screen: Routes.ASSIST_BOOKING_REQUEST,
      params: { sysId: 'a1' },
    }),
  ],
])('an opened %s leads to its screen', (name, payload, target) => {
  deliver(write(name, payload));
  expect(openFromOutside).toHaveBeenCalledWith(...target);
  expect(openUrl).not.toHaveBeenCalled();
  expect(finish).toHaveBeenCalledTimes(1);
});

test.each([type.OPEN_LINK, type.OCDR, type.JOURNEY_REMOVE])(
  'an opened %s leads to its web page where the app has no screens for it',
  (name) => {
    deliver(write(name, { url }), { switches: web });
    expect(openUrl).toHaveBeenCalledWith(url);
    expect(openFromOutside).not.toHaveBeenCalled();
  },
);

// 'toString' is a name that plain objects inherit, so it would find a reaction if the lookup went
// beyond own keys.
test.each([
  ['no action', undefined, {}],
  ['an unreadable action', 'news', {}],
  ['an unknown type', write('toString', { url }), {}],
  [
    'an alert for another screen',
    write(type.DISRUPTION_ALERT, { alertID: '42' }),
    { targetScreen: '' },
  ],
  ['an alert without its id', write(type.TIMETABLE_ALERT, {}), {}],
  ['a message that nobody opened', write(type.PASSENGER_ASSIST, {}), { userInteraction: false }],
])('%s leads nowhere, and is still finished', (_case, action, options) => {
  deliver(action, options);
  expect(openFromOutside).not.toHaveBeenCalled();
  expect(openUrl).not.toHaveBeenCalled();
  expect(finish).toHaveBeenCalledTimes(1);
});

test('a payload that is not a text counts as empty', () => {
  // Here the payload is an object in place of JSON text, so its url is dropped and `openUrl` gets
  // undefined.
  deliver(JSON.stringify({ type: type.OPEN_LINK, payload: { url } }));
  expect(openUrl).toHaveBeenCalledWith(undefined);
});

test('updates of the wallet need no tap', () => {
  const storeQorbBackupCoupons = jest.fn();
  const setQorbs = jest.fn();
  connectPush({ storeQorbBackupCoupons, setQorbs, getQorbs: () => [{ id: 1 }, { id: 2 }] });
  const update = (name: string, payload: object) =>
    deliver(write(name, payload), { userInteraction: false });

  // Without `coupons` or `ticket` in the payload, the wallet is left as it is.
  update(type.BACK_UP_REFRESH, {});
  update(type.TICKET_REPLACEMENT, {});
  expect(storeQorbBackupCoupons).not.toHaveBeenCalled();
  expect(setQorbs).not.toHaveBeenCalled();

  update(type.BACK_UP_REFRESH, { coupons: [{ id: 7 }] });
  expect(storeQorbBackupCoupons).toHaveBeenCalledWith([{ id: 7 }]);
  update(type.TICKET_REPLACEMENT, { ticket: { id: 3, replaceId: 1 } });
  // The new ticket takes the place of the held one whose id equals its `replaceId`, 1, and the
  // ticket with id 2 stays.
  expect(setQorbs).toHaveBeenCalledWith([{ id: 3, replaceId: 1 }, { id: 2 }]);
  expect(finish).not.toHaveBeenCalled();
});
