/*
 * Checks the date helpers that work on London's clock. The faked moment is 23:30 UTC on 1 July,
 * which is already 00:30 on 2 July in London, so a mix-up of the two would change the day as well
 * as the hour.
 */
import {
  addDaysToDate,
  addMinutesToDateTime,
  addMonthsToDate,
  getNow,
  getNowDate,
  isDateInThePast,
  setHrsMinsSecsMills,
} from './londonTime';
import { ServiceTime } from './ServiceTime';

beforeEach(() => jest.useFakeTimers({ now: new Date('2024-07-01T23:30:15.250Z') }));
afterEach(() => jest.useRealTimers());

it("gives London's clock as a local date, and takes it back", () => {
  const now = getNowDate();
  expect(now).toEqual(new Date(2024, 6, 2, 0, 30, 15, 250));
  expect(getNow()).toEqual(now);
  // The flag makes `fromDate` read the local fields as London time, which leads back to the
  // original moment, milliseconds included.
  expect(ServiceTime.fromDate(now, true).getTimestamp()).toBe(Date.now());
});

it('does not compile if a London date and a moment are mixed up', () => {
  // Each directive fails the type check if the line below it compiles. The last one shows that
  // adding days keeps the London type.
  const now = new Date();
  // @ts-expect-error
  expect(ServiceTime.fromDate(getNowDate())).toBeTruthy();
  // @ts-expect-error
  expect(ServiceTime.fromDate(now, true)).toBeTruthy();
  // @ts-expect-error
  expect(isDateInThePast(addDaysToDate(getNowDate(), 1))).toBe(false);
});

it('tells the past by the moment', () => {
  const now = new Date();
  expect(isDateInThePast(addMinutesToDateTime(now, -1))).toBe(true);
  // The comparison is strict, so the present moment is not yet past.
  expect(isDateInThePast(now)).toBe(false);
  expect(isDateInThePast(addMinutesToDateTime(now, 1))).toBe(false);
  expect(isDateInThePast()).toBeNull();
});

it('moves dates by the calendar', () => {
  const date = new Date(2024, 0, 31, 10);
  expect(addDaysToDate(date, -31)).toEqual(new Date(2023, 11, 31, 10));
  // February 2024 has no 31st, so the date stops at the 29th.
  expect(addMonthsToDate(date, 1)).toEqual(new Date(2024, 1, 29, 10));
});

it('sets the time of day on a copy', () => {
  const [morning, evening] = [new Date(2024, 0, 31, 8, 5), new Date(2024, 0, 31, 20)];
  expect(setHrsMinsSecsMills(morning, 0, 0, 0, 0)).toEqual(
    setHrsMinsSecsMills(evening, 0, 0, 0, 0),
  );
  expect(setHrsMinsSecsMills(morning, 1, 2, 3, 4)).toEqual(new Date(2024, 0, 31, 1, 2, 3, 4));
  expect(morning).toEqual(new Date(2024, 0, 31, 8, 5));
});
