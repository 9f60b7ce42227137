/*
 * Pins down how `ServiceTime` reads, writes and calculates in London time, above all around the
 * two days in 2024 on which the clocks change. Texts go in through the constructor and come back
 * either through `getISOString`, which shows the moment in UTC, or through `formatISOForAPI`,
 * which shows London's wall clock. Comparing against both forms exposes a wrong offset as well as
 * a wrong field. The tests for the current time run on a fake clock, which is released after each
 * test.
 */
import { startOfDay } from 'date-fns';
import type { LondonClockDate } from './londonTime';
import { ServiceTime } from './ServiceTime';

const at = (text: string) => new ServiceTime(text);

afterEach(() => jest.useRealTimers());

describe('reads texts as London time', () => {
  // London is level with UTC in winter and one hour ahead in summer, so 09:30 in July is 08:30Z.
  // 01:30 on 31 March does not exist; it is read with the winter offset and gives 01:30Z, which
  // London shows as 02:30. 01:30 on 27 October comes twice, and the first, still in summer time,
  // is taken: 00:30Z.
  it.each([
    ['in winter', '2024-01-15T09:30:00', '2024-01-15T09:30:00.000Z'],
    ['in summer', '2024-07-15T09:30:00', '2024-07-15T08:30:00.000Z'],
    ['with a blank and without seconds', '2024-07-15 09:30', '2024-07-15T08:30:00.000Z'],
    ['of a day', '2024-07-15', '2024-07-14T23:00:00.000Z'],
    ['with an offset', '2024-07-15T09:30:00.250+02:00', '2024-07-15T07:30:00.250Z'],
    ['before the clocks go forward', '2024-03-31T00:59:59', '2024-03-31T00:59:59.000Z'],
    ['in the hour left out', '2024-03-31T01:30:00', '2024-03-31T01:30:00.000Z'],
    ['after the clocks went forward', '2024-03-31T02:00:00', '2024-03-31T01:00:00.000Z'],
    ['before the clocks go back', '2024-10-27T00:59:59', '2024-10-26T23:59:59.000Z'],
    ['in the hour that comes twice', '2024-10-27T01:30:00', '2024-10-27T00:30:00.000Z'],
    ['after the clocks went back', '2024-10-27T02:00:00', '2024-10-27T02:00:00.000Z'],
  ])('%s', (_, text, moment) => {
    expect(at(text).getISOString()).toBe(moment);
  });

  // Reading by a pattern must follow London's rules too, not those of the device's zone. 02:30 on
  // 10 March 2024 is an ordinary time in London, but it is skipped where the clocks go forward
  // that day, as in New York.
  it.each([
    ['15/07/2024', 'dd/MM/yyyy', '2024-07-14T23:00:00.000Z'],
    ['2024-07-15', 'y-LL-dd', '2024-07-14T23:00:00.000Z'],
    ['2024-10-27 01:30:00', 'yyyy-MM-dd HH:mm:ss', '2024-10-27T00:30:00.000Z'],
    ['2024-03-10 02:30:00', 'yyyy-MM-dd HH:mm:ss', '2024-03-10T02:30:00.000Z'],
  ])('%s by the pattern %s', (text, pattern, moment) => {
    expect(new ServiceTime(text, pattern).getISOString()).toBe(moment);
  });

  // Dates that do not exist, such as 30 February, must not roll over into the next month, even
  // when the text has an offset.
  it.each([
    '',
    'soon',
    '2024-02-30',
    '2024-13-01',
    '2024-00-10',
    '2024-07-15T10:75:00',
    '2024-02-30T10:00:00Z',
  ])('gives an invalid time for "%s"', (text) => {
    const time = at(text);
    expect([time.isValid, time.isToday(), time.toJSON()]).toEqual([false, false, null]);
    // An invalid time can be built and asked about, but formatting it throws: `formatTime` fails
    // in `toISOString`, `formatLongDate` in the `format` of date-fns.
    expect(() => time.formatTime()).toThrow(RangeError);
    expect(() => time.formatLongDate()).toThrow(RangeError);
  });
});

// A text from the hour left out in March could not pass here, as 01:30 would come back as 02:30.
// 01:59:59 in October does, because both of its moments read the same on the clock.
it.each([
  '2024-01-15T00:00:00',
  '2024-03-31T00:59:59',
  '2024-03-31T02:00:00',
  '2024-10-27T01:59:59',
  '2024-10-27T02:00:00',
])('writes %s for the back end as it read it', (text) => {
  expect(at(text).formatISOForAPI()).toBe(text);
});

it('writes London dates and times', () => {
  const time = at('2024-07-01T00:05:09');
  expect([time.formatDate(), time.formatTime(), time.formatLongDate()]).toEqual([
    '2024-07-01',
    '00:05',
    '1 July 2024',
  ]);
  expect(time.customFormatLongDate('cccc, d LLL y')).toBe('Monday, 1 Jul 2024');
  // Five past midnight in summer is still the previous day in UTC, so the date changes along with
  // the hour.
  expect(time.toUTC("y-LL-dd'T'HH:mm:ss")).toBe('2024-06-30T23:05:09');
  // `datetime` carries its time zone, so `startOfDay` finds London's midnight rather than the
  // device's.
  expect(new ServiceTime(startOfDay(time.datetime)).formatISOForAPI()).toBe('2024-07-01T00:00:00');
});

describe('now', () => {
  // 23:30Z on 30 June is 00:30 on 1 July in London, so code that took the UTC date for today would
  // fail these tests.
  beforeEach(() => jest.useFakeTimers({ now: new Date('2024-06-30T23:30:00Z') }));

  it('is what nothing gives', () => {
    const times = [new ServiceTime(), new ServiceTime(null), ServiceTime.fromDate()];
    expect(times.map((time) => time.formatISOForAPI())).toEqual(
      Array(3).fill('2024-07-01T00:30:00'),
    );
  });

  it('has the London date', () => {
    expect(ServiceTime.fromFormat('09:05').formatISOForAPI()).toBe('2024-07-01T09:05:00');
    expect(at('2024-07-01T23:59:59').isToday()).toBe(true);
    expect(at('2024-06-30T23:59:59').isToday()).toBe(false);
  });
});

// Months count from 0 in a `Date`, so 6 is July. With the flag, the picked fields are read as
// London time whatever zone the device is in; without it, the date keeps its moment.
it.each([
  [2024, 6, 1, 9, 30, '2024-07-01T09:30:00'],
  [2024, 11, 1, 9, 30, '2024-12-01T09:30:00'],
])(
  'takes the fields of a picked date for London time: %#',
  (year, month, day, hours, minutes, text) => {
    const picked = new Date(year, month, day, hours, minutes);
    expect(ServiceTime.fromDate(picked as LondonClockDate, true).formatISOForAPI()).toBe(text);
    expect(ServiceTime.fromDate(picked).getTimestamp()).toBe(picked.getTime());
  },
);

// Days and months move the calendar and keep the clock time, while hours and minutes are elapsed
// time. Across the change in March one day leads from 10:00 to 10:00, but 24 hours lead to 11:00.
// A month after 31 January stops at 29 February, the last day there is.
it.each([
  ['2024-03-30T10:00:00', { days: 1 }, '2024-03-31T10:00:00'],
  ['2024-03-30T10:00:00', { hours: 24 }, '2024-03-31T11:00:00'],
  ['2024-03-31T00:50:00', { minutes: 15 }, '2024-03-31T02:05:00'],
  ['2024-10-27T10:00:00', { days: -1 }, '2024-10-26T10:00:00'],
  ['2024-10-27T00:30:00', { hours: 3 }, '2024-10-27T02:30:00'],
  ['2024-01-31T10:00:00', { months: 1 }, '2024-02-29T10:00:00'],
])('adds to %s %j', (text, duration, later) => {
  const time = at(text);
  expect(time.plus(duration).formatISOForAPI()).toBe(later);
  expect(time.formatISOForAPI()).toBe(text);
});

// The order in which the units are given does not matter: `diff` takes out the whole month first,
// up to 1 August, and leaves 1.5 days. 11.5 days are one week and 4.5 of the next 7 days, hence
// 11.5 / 7.
it.each([
  ['2024-03-31T10:00:00', '2024-03-30T10:00:00', 'day', { days: 1 }],
  ['2024-10-27T22:00:00', '2024-10-26T10:00:00', 'days', { days: 1.5 }],
  ['2024-10-26T10:00:00', '2024-10-27T22:00:00', 'days', { days: -1.5 }],
  ['2024-07-12T12:00:00', '2024-07-01T00:00:00', 'weeks', { weeks: 11.5 / 7 }],
  ['2024-07-01T10:00:30', '2024-07-01T10:10:00', 'minutes', { minutes: -9.5 }],
  ['2024-03-31T03:00:00', '2024-03-31T00:30:00', ['hours', 'minutes'], { hours: 1, minutes: 30 }],
  ['2024-08-02T12:00:00', '2024-07-01T00:00:00', ['days', 'months'], { months: 1, days: 1.5 }],
] as const)('%s less %s in %j', (later, earlier, units, difference) => {
  expect(at(later).diff(at(earlier), units)).toEqual(difference);
});

// Below 23 hours only elapsed time counts: 23:30 to 08:00 in the spring night is 7.5 hours. From
// exactly 23 hours on the calendar decides, so the shortest day is one day. Seconds are dropped.
it.each([
  ['a short journey', '2024-07-01T12:05:59', '2024-07-01T10:00:00', { hours: 2, minutes: 5 }],
  ['a night in spring', '2024-03-31T08:00:00', '2024-03-30T23:30:00', { hours: 7, minutes: 30 }],
  ['the shortest day', '2024-03-31T10:00:00', '2024-03-30T10:00:00', { days: 1 }],
  [
    'a season',
    '2025-08-03T10:05:00',
    '2024-07-01T09:00:00',
    { years: 1, months: 1, days: 2, hours: 1, minutes: 5 },
  ],
])('measures %s in whole units', (_, later, earlier, duration) => {
  const none = { years: 0, months: 0, days: 0, hours: 0, minutes: 0 };
  expect(ServiceTime.getDuration(at(later), at(earlier))).toEqual({ ...none, ...duration });
});

it('compares moments, and clock times whatever their days', () => {
  // The first is the earlier moment but has the later clock time, so the two kinds of comparison
  // must disagree.
  const [first, second] = [at('2024-07-01T23:00:00'), at('2024-07-02T06:00:00')];
  expect(first < second).toBe(true);
  expect(ServiceTime.min([second, first]).getTimestamp()).toBe(first.getTimestamp());
  expect(ServiceTime.isEarlierTime(first, second)).toBe(false);
  expect(ServiceTime.isEarlierTime('09:05', '10:00')).toBe(true);
  expect(ServiceTime.isEarlierTime('10:00', '10:00')).toBe(false);
});
