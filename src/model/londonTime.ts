import { addDays, addMinutes, addMonths } from 'date-fns';
import { toLondonFields } from './londonClock';

/**
 * Now, as the date pickers take it: a plain date whose local fields read London's clocks. Away from
 * London it is not the true moment; `ServiceTime.fromDate(date, true)` turns it back into one.
 */
export const getNowDate = () => {
  const now = new Date(toLondonFields(Date.now()));
  return new Date(
    now.getUTCFullYear(),
    now.getUTCMonth(),
    now.getUTCDate(),
    now.getUTCHours(),
    now.getUTCMinutes(),
    now.getUTCSeconds(),
    now.getUTCMilliseconds(),
  );
};

export const getNow = getNowDate;

/** Compares true moments: a date of `getNow` or of a picker is first to be turned into one. */
export const isDateInThePast = (date?: Date | null) => (date ? date.getTime() < Date.now() : null);

export const addDaysToDate = (date: Date, days: number) => addDays(date, days);

export const addMonthsToDate = (date: Date, months: number) => addMonths(date, months);

export const addMinutesToDateTime = (date: Date, minutes: number) => addMinutes(date, minutes);

export const setHrsMinsSecsMills = (
  date: Date,
  hours: number,
  minutes: number,
  seconds: number,
  milliseconds: number,
) => {
  const changed = new Date(date);
  changed.setHours(hours, minutes, seconds, milliseconds);
  return changed;
};
