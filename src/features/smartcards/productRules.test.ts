import {
  getExpiryTime,
  getFlexiPassExpiry,
  getTimezoneDateTime,
  getTimezoneDateTimeFromDate,
} from './productDates';
import * as rules from './productRules';

afterEach(() => jest.useRealTimers());

/** What the phone's clock shows. */
const setClock = (day: number, hour: number) =>
  jest.useFakeTimers({ now: new Date(2021, 4, day, hour) });

test.each([
  { day: 20, hour: 3, expires: '20/05/2021 00:00', isActivated: true },
  { day: 20, hour: 10, expires: '20/05/2021 00:00', isActivated: false },
  { day: 19, hour: 22, expires: '20/05/2021 00:00', isActivated: true },
  { day: 20, hour: 10, expires: '22/05/2021 00:00', isActivated: false },
  { day: 20, hour: 3, expires: '20/05/2021', isActivated: false },
  { day: 20, hour: 3, expires: undefined, isActivated: false },
])('on day $day at $hour:00, is the pass until $expires activated: $isActivated', (given) => {
  setClock(given.day, given.hour);
  const product = { isFlexi: true, flexiPassExpiry: given.expires, expiryTime: '269' };
  expect(rules.getIsFlexiActivated(product)).toBe(given.isActivated);
  // The last pass counts until it has run out.
  const last = { ...product, remainingPasses: 0 };
  expect(rules.isProductActive(last)).toBe(given.isActivated);
  expect(rules.isProductExpired(last)).toBe(!given.isActivated);
});

test.each([
  { product: {}, active: true, expired: false },
  { product: { isExpired: true }, active: false, expired: true },
  {
    product: { isCancelled: true, isFlexi: true, remainingPasses: 3 },
    active: false,
    expired: true,
  },
  { product: { isFlexi: true, remainingPasses: '8' }, active: true, expired: false },
  { product: { isFlexi: true }, active: false, expired: false },
])('is $product active: $active, expired: $expired', ({ product, active, expired }) => {
  expect(rules.isProductActive(product)).toBe(active);
  expect(rules.isProductExpired(product)).toBe(expired);
});

test.each([
  { start: '22/05/2021', passes: 3, can: false, days: 2, early: true },
  { start: '20/05/2021', passes: 3, can: true, days: 0, early: false },
  { start: '20/05/2021', passes: '0', can: false, days: 0, early: false },
  { start: '18/05/2021', passes: '1', can: true, days: -2, early: false },
  { start: undefined, passes: 3, can: false, days: -1, early: false },
  { start: 'soon', passes: 3, can: false, days: -1, early: false },
])('valid from $start with $passes passes, on 20 May', ({ start, passes, can, days, early }) => {
  setClock(20, 10);
  const product = { validityStartDTS: start, remainingPasses: passes };
  expect(rules.getCanActivateFlexi(product)).toBe(can);
  expect(rules.getDaysUntilActivateFlexi(product)).toBe(days);
  expect(rules.isProductNotValidYet(product)).toBe(early);
  expect(rules.isProductNotValidYet({ validityStartDTS: '', issueDate: start })).toBe(early);
});

test('counts and names', () => {
  expect(rules.hasFlexiAllPassesRemaining({ remainingPasses: '8' })).toBe(true);
  expect(rules.hasFlexiAllPassesRemaining({ remainingPasses: 7 })).toBe(false);
  expect(rules.getProductIdentifier({ isamId: '07B0F353', isamSeqNum: '041423' })).toBe(
    '07B0F353-041423',
  );
});

test.each([
  [getExpiryTime(0), '00:00'],
  [getExpiryTime('269'), '04:29'],
  [getExpiryTime(1440), '00:00'],
  [getExpiryTime(undefined), ''],
  [getExpiryTime(null), ''],
  [getExpiryTime('late'), ''],
  [getFlexiPassExpiry('20/05/2021 00:00', 269), '20/05/2021 04:29'],
  [getFlexiPassExpiry('20/05/2021', 269), undefined],
  [getFlexiPassExpiry('20/05/2021 00:00', undefined), undefined],
  [getTimezoneDateTime('20/05/2021 07:15', 'do MMMM yyyy'), '20th May 2021'],
  // On this night clocks skip the hour.
  [getTimezoneDateTime('28/03/2021 01:30'), '28/03/2021 01:30'],
  [getTimezoneDateTime('no date'), 'no date'],
  [getTimezoneDateTime(undefined), undefined],
  [getTimezoneDateTimeFromDate(new Date('2021-05-20T07:15:00Z')), '20/05/2021 07:15'],
  [rules.getFlexiActivationDate({ flexiActivation: '20/05/2021 07:15' }), '20th May 2021'],
  [rules.getFlexiActivationTime({ flexiActivation: '20/05/2021 07:15' }), '07:15'],
  [rules.getFlexiActivationTime(undefined), false],
])('writes %s', (written, expected) => {
  expect(written).toBe(expected);
});
