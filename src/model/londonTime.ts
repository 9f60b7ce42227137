/*
 * For the dates in date pickers: use these functions until a date has been chosen, then
 * `ServiceTime.fromDate(date, true)`.
 */
import { addDays, addMinutes, addMonths, set } from 'date-fns';
import { toLondonFields } from './londonClock';

declare const londonClock: unique symbol;

/**
 * A date whose local fields, such as `getHours()`, show London time even if the phone is in another
 * time zone. `format` works on it, but `getTime()` and `toISOString()` are wrong outside London.
 */
export type LondonClockDate = Date & { readonly [londonClock]: true };

/** A date with a correct `getTime()`: any date that is not a `LondonClockDate`. */
export type MomentDate = Date & { readonly [londonClock]?: never };

export const toLondonClockDate = (timestamp: number) => {
  const fields = new Date(toLondonFields(timestamp));
  return new Date(
    fields.getUTCFullYear(),
    fields.getUTCMonth(),
    fields.getUTCDate(),
    fields.getUTCHours(),
    fields.getUTCMinutes(),
    fields.getUTCSeconds(),
    fields.getUTCMilliseconds(),
  ) as LondonClockDate;
};

export const getNowDate = () => toLondonClockDate(Date.now());

export const getNow = getNowDate;

export const isDateInThePast = (date?: MomentDate | null) =>
  date ? date.getTime() < Date.now() : null;

// date-fns alone would accept a moment where a `LondonClockDate` is expected; these do not.

export const addDaysToDate = <Value extends Date>(date: Value, days: number): Value =>
  addDays(date, days);

export const addMonthsToDate = <Value extends Date>(date: Value, months: number): Value =>
  addMonths(date, months);

export const addMinutesToDateTime = <Value extends Date>(date: Value, minutes: number): Value =>
  addMinutes(date, minutes);

export const setHrsMinsSecsMills = <Value extends Date>(
  date: Value,
  hours: number,
  minutes: number,
  seconds: number,
  milliseconds: number,
): Value => set(date, { hours, minutes, seconds, milliseconds });
