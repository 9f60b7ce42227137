/*
 * Checks the reading, comparing and formatting of time texts, together with the duration texts
 * built on them. `at` gives a London time without an offset and `momentAt` the same instant as a
 * `Date`, so using both shows that the two forms are read alike. Tests that depend on the current
 * time fake the clock, which is restored after each test.
 */
import { ServiceTime } from '../ServiceTime';
import { formatDuration, getDuration } from './durations';
import { at, momentAt } from './liveFixtures';
import {
  formatDateTime,
  formatTime,
  geScheduledTime,
  getClaimExpiryTime,
  getDifferenceInHours,
  getDifferenceInMinutes,
  getLondonDateTime,
  getLondonDateTimeNow,
  getRealTime,
  getServiceTime,
  getTimestamp,
  getTimestampNow,
  showTrainDelay,
} from './railTime';

afterEach(() => jest.useRealTimers());

test('now, as times of the back end are compared with it, is what London’s clocks show', () => {
  jest.useFakeTimers({ now: momentAt('10:05:30') });
  expect(getTimestampNow()).toBe(getTimestamp(at('10:05:30')));
  expect(getTimestampNow()).toBe(getTimestamp(momentAt('10:05:30').toISOString()));
  expect(formatDateTime(getLondonDateTimeNow())).toBe(at('10:05:30'));
  expect(formatDateTime(getLondonDateTime(at('10:05:30')))).toBe(at('10:05:30'));
  // The text splits into 10 and 5, taken as year and month; the absent parts are NaN, which makes
  // the date invalid.
  expect(getLondonDateTime('10:05').getTime()).toBeNaN();
});

// Parts of a unit are cut off towards zero: 59 seconds give 0, and minus 61 seconds give -1, not
// -2.
test.each([
  ['10:00:59', '10:00', 0, 0],
  ['09:58:59', '10:00', -1, 0],
  ['12:59:59', '10:00', 179, 2],
])('%s less %s in whole minutes and hours', (a, b, minutes, hours) => {
  expect(getDifferenceInMinutes(at(a), at(b))).toBe(minutes);
  expect(getDifferenceInMinutes(momentAt(a), at(b))).toBe(minutes);
  expect(getDifferenceInHours(at(a), at(b))).toBe(hours);
});

test('clock times are London’s, whatever the text’s offset', () => {
  expect(formatTime(at('09:05'))).toBe('09:05');
  // In June London is an hour ahead of UTC, so 08:05 UTC reads 09:05.
  expect(formatTime('2026-06-01T08:05:00.000Z')).toBe('09:05');
  expect(formatTime('')).toBe('');
  expect(formatTime(undefined)).toBeUndefined();
  expect(() => formatTime('soon')).toThrow();
});

test('the later and the earlier of two times', () => {
  const [early, late] = [at('10:00'), at('10:01')];
  expect([getServiceTime(early, late), getServiceTime(late, early)]).toEqual([late, late]);
  expect([getRealTime(early, late), geScheduledTime(early, late)]).toEqual(['10:01', '10:00']);
  expect([showTrainDelay(late, early), showTrainDelay(early, early)]).toEqual([true, false]);
  // A time that cannot be read compares as NaN, which is never greater, so no delay is shown.
  expect([showTrainDelay('soon', early), showTrainDelay(late, undefined)]).toEqual([false, false]);
});

// `toBe` compares exactly, so the space after whole hours is part of the result.
test.each([
  [0, ''],
  [1, '1 min'],
  [59, '59 mins'],
  [60, '1 hr '],
  [61, '1 hr 1 min'],
  [90, '1 hr 30 mins'],
  [120, '2 hrs '],
  [125, '2 hrs 5 mins'],
  [Number.NaN, ''],
])('a duration of %s minutes', (minutes, text) => {
  expect(formatDuration(minutes)).toBe(text);
});

test('the duration between two times, unless it is given', () => {
  expect(getDuration(at('10:00'), at('11:05'))).toBe('1 hr 5 mins');
  expect(getDuration(at('10:00'), at('11:05'), 7)).toBe('7 mins');
  expect(getDuration(at('10:00'), undefined)).toBe('');
});

// Day 28 is the last day of the claim and already leaves 0; after 40 days the sum is -12, which is
// raised to 0.
test.each([
  [0, 28],
  [27, 1],
  [28, 0],
  [40, 0],
])('a journey %s days ago leaves %s days to claim', (daysAgo, daysLeft) => {
  jest.useFakeTimers({ now: momentAt('12:00') });
  expect(getClaimExpiryTime(new ServiceTime().minus({ days: daysAgo }))).toBe(daysLeft);
});
