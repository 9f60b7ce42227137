import { TZDate } from '@date-fns/tz';
import {
  add,
  type Duration,
  differenceInDays,
  differenceInMonths,
  differenceInWeeks,
  differenceInYears,
  format,
  intervalToDuration,
  sub,
} from 'date-fns';
import { TIMEZONE } from '@/config/dates';
import { fromLocalFields, readByPattern, readText, toLondonFields } from './londonClock';
import type { LondonClockDate, MomentDate } from './londonTime';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
/** Hours of the day on which the clocks go forward. */
const SHORTEST_DAY = 23 * HOUR;

const clockUnits = { hours: HOUR, minutes: MINUTE, seconds: SECOND };
const calendarUnits = {
  years: differenceInYears,
  months: differenceInMonths,
  weeks: differenceInWeeks,
  days: differenceInDays,
};
type ClockUnit = keyof typeof clockUnits;
type CalendarUnit = keyof typeof calendarUnits;
export type TimeUnit = CalendarUnit | ClockUnit;
type SingularUnit = 'year' | 'month' | 'week' | 'day' | 'hour' | 'minute' | 'second';

const largestFirst = [...Object.keys(calendarUnits), ...Object.keys(clockUnits)] as TimeUnit[];
const isClockUnit = (unit: TimeUnit): unit is ClockUnit => unit in clockUnits;

/**
 * A moment, shown in London time wherever the phone is. Use it for every time that is compared,
 * stored, sent or shown; only date pickers need `londonTime`.
 */
export class ServiceTime {
  private readonly timestamp: number;

  /** A text without an offset is London time; one that cannot be read gives an invalid time. */
  constructor(value?: MomentDate | ServiceTime | string | null, pattern?: string) {
    if (value === undefined || value === null) {
      this.timestamp = Date.now();
    } else if (typeof value !== 'string') {
      this.timestamp = value.valueOf();
    } else {
      this.timestamp = pattern ? readByPattern(value, pattern) : readText(value);
    }
  }

  static now() {
    return new ServiceTime();
  }

  static fromDate(date?: MomentDate | null, isLondonClock?: false): ServiceTime;
  /** For a date from `getNowDate` or a date picker. */
  static fromDate(date: LondonClockDate | null | undefined, isLondonClock: true): ServiceTime;
  static fromDate(date?: Date | null, isLondonClock = false) {
    return date && isLondonClock
      ? ServiceTime.fromTimestamp(fromLocalFields(date))
      : new ServiceTime(date);
  }

  static fromTimestamp(timestamp: number) {
    return new ServiceTime(new Date(timestamp));
  }

  /** Today at the given clock time, "HH:mm". */
  static fromFormat(clock: string) {
    return new ServiceTime(clock, 'HH:mm');
  }

  static min(times: readonly ServiceTime[]) {
    return ServiceTime.fromTimestamp(Math.min(...times.map((time) => time.timestamp)));
  }

  /** Compares clock times, "HH:mm", whatever their days. */
  static isEarlierTime(a: ServiceTime | string, b: ServiceTime | string) {
    const clock = (time: ServiceTime | string) =>
      typeof time === 'string' ? time : time.formatTime();
    return clock(a) < clock(b);
  }

  static getDuration(later: ServiceTime, earlier: ServiceTime) {
    const none = { years: 0, months: 0, days: 0, hours: 0, minutes: 0 };
    const elapsed = later.timestamp - earlier.timestamp;
    if (Math.abs(elapsed) < SHORTEST_DAY) {
      const hours = Math.trunc(elapsed / HOUR);
      return { ...none, hours, minutes: Math.trunc((elapsed % HOUR) / MINUTE) };
    }
    const { seconds, ...duration } = intervalToDuration({
      start: earlier.datetime,
      end: later.datetime,
    });
    return { ...none, ...duration };
  }

  /** The moment as a date whose fields read London time; date-fns works on it directly. */
  get datetime(): TZDate {
    return new TZDate(this.timestamp, TIMEZONE);
  }

  get isValid() {
    return !Number.isNaN(this.timestamp);
  }

  toDate() {
    return new Date(this.timestamp);
  }

  getTimestamp() {
    return this.timestamp;
  }

  getISOString() {
    return this.toDate().toISOString();
  }

  toUTC(pattern: string) {
    return format(new TZDate(this.timestamp, 'UTC'), pattern);
  }

  plus(duration: Duration) {
    return new ServiceTime(add(this.datetime, duration));
  }

  minus(duration: Duration) {
    return new ServiceTime(sub(this.datetime, duration));
  }

  setDate(date: MomentDate) {
    return new ServiceTime(date);
  }

  /** This less the other, split over the units from the largest to the smallest; the last one keeps its fraction. */
  diff(other: ServiceTime, units: TimeUnit | SingularUnit | readonly (TimeUnit | SingularUnit)[]) {
    const wanted = [units].flat().map((unit) => (unit.endsWith('s') ? unit : `${unit}s`));
    const ordered = largestFirst.filter((unit) => wanted.includes(unit));
    const result: Partial<Record<TimeUnit, number>> = {};
    let start = other;
    for (const unit of ordered) {
      const count = this.countSince(start, unit);
      const isLast = unit === ordered.at(-1);
      result[unit] = isLast ? count : Math.trunc(count);
      start = isLast ? start : start.plus({ [unit]: result[unit] });
    }
    return result as Record<TimeUnit, number>;
  }

  private countSince(start: ServiceTime, unit: TimeUnit) {
    if (isClockUnit(unit)) {
      return (this.timestamp - start.timestamp) / clockUnits[unit];
    }
    const whole = calendarUnits[unit](this.datetime, start.datetime);
    const reached = start.plus({ [unit]: whole }).timestamp;
    const rest = this.timestamp - reached;
    const next = start.plus({ [unit]: whole + (rest < 0 ? -1 : 1) }).timestamp;
    return whole + rest / Math.abs(next - reached);
  }

  isToday() {
    return this.isValid && this.formatDate() === ServiceTime.now().formatDate();
  }

  /** The back end's date-time: London's wall clock without an offset. Like every format it throws when the time is invalid. */
  formatISOForAPI() {
    return new Date(toLondonFields(this.timestamp)).toISOString().slice(0, 19);
  }

  format(pattern: string) {
    return format(this.datetime, pattern);
  }

  customFormatLongDate(pattern: string) {
    return this.format(pattern);
  }

  /** "2024-05-01" */
  formatDate() {
    return this.formatISOForAPI().slice(0, 10);
  }

  /** "09:30" */
  formatTime() {
    return this.formatISOForAPI().slice(11, 16);
  }

  /** "1 May 2024" */
  formatLongDate() {
    return this.format('d MMMM yyyy');
  }

  /** Comparisons with `<` and `>` compare moments. */
  valueOf() {
    return this.timestamp;
  }

  toJSON() {
    return this.isValid ? this.getISOString() : null;
  }
}
