import { TZDate, tz, tzOffset } from '@date-fns/tz';
import {
  add,
  type Duration,
  differenceInDays,
  differenceInHours,
  differenceInMinutes,
  differenceInMonths,
  differenceInSeconds,
  differenceInWeeks,
  differenceInYears,
  format,
  intervalToDuration,
  isSameDay,
  parse,
  parseISO,
  sub,
} from 'date-fns';

const LONDON = 'Europe/London';
const HOUR = 3_600_000;
const BACK_END_FORMAT = "yyyy-MM-dd'T'HH:mm:ss";

export type TimeUnit = 'years' | 'months' | 'weeks' | 'days' | 'hours' | 'minutes' | 'seconds';
type SingularUnit = 'year' | 'month' | 'week' | 'day' | 'hour' | 'minute' | 'second';

const wholeDifference: Record<TimeUnit, (later: Date, earlier: Date) => number> = {
  years: differenceInYears,
  months: differenceInMonths,
  weeks: differenceInWeeks,
  days: differenceInDays,
  hours: differenceInHours,
  minutes: differenceInMinutes,
  seconds: differenceInSeconds,
};

/** London's clock changes on the hour, so one answer serves a whole hour. */
const offsets = new Map<number, number>();

const londonOffset = (timestamp: number) => {
  const hour = Math.floor(timestamp / HOUR);
  let offset = offsets.get(hour);
  if (offset === undefined) {
    offset = tzOffset(LONDON, new Date(timestamp)) * 60_000;
    offsets.set(hour, offset);
  }
  return offset;
};

/** The moment at which London's clocks show the given fields, written as if they were UTC. */
const fromLondonFields = (fields: number) => {
  const guess = fields - londonOffset(fields);
  return fields - londonOffset(guess);
};

const plainDateTime =
  /^(\d{4})-(\d\d)-(\d\d)(?:[T ](\d\d):(\d\d)(?::(\d\d)(?:\.(\d{1,3})\d*)?)?)?$/;

const readText = (text: string) => {
  const match = plainDateTime.exec(text);
  if (!match) {
    return parseISO(text, { in: tz(LONDON) }).getTime();
  }
  const [year, month, day, hours, minutes, seconds] = match
    .slice(1, 7)
    .map((part) => Number(part ?? 0));
  const fields = Date.UTC(
    year as number,
    (month as number) - 1,
    day,
    hours,
    minutes,
    seconds,
    Number((match[7] ?? '0').padEnd(3, '0')),
  );
  const read = new Date(fields);
  const isReal = read.getUTCMonth() === (month as number) - 1 && read.getUTCDate() === day;
  return isReal ? fromLondonFields(fields) : Number.NaN;
};

/** A moment, held and shown in London's time zone wherever the phone is. */
export class ServiceTime {
  private readonly timestamp: number;

  constructor(value?: Date | ServiceTime | string | null, pattern?: string) {
    if (value === undefined || value === null) {
      this.timestamp = Date.now();
    } else if (value instanceof ServiceTime) {
      this.timestamp = value.timestamp;
    } else if (typeof value !== 'string') {
      this.timestamp = value.getTime();
    } else {
      this.timestamp = pattern
        ? parse(value, pattern, new TZDate(Date.now(), LONDON)).getTime()
        : readText(value);
    }
  }

  static now() {
    return new ServiceTime();
  }

  /** With `isLondonWallClock`, the date's local fields are what London's clocks show, as in the planner's pickers. */
  static fromDate(date?: Date | null, isLondonWallClock = false) {
    if (!date || !isLondonWallClock) {
      return new ServiceTime(date);
    }
    const fields = Date.UTC(
      date.getFullYear(),
      date.getMonth(),
      date.getDate(),
      date.getHours(),
      date.getMinutes(),
      date.getSeconds(),
      date.getMilliseconds(),
    );
    return ServiceTime.fromTimestamp(fromLondonFields(fields));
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

  static isEarlierTime(a: ServiceTime | string, b: ServiceTime | string) {
    const clock = (time: ServiceTime | string) =>
      (typeof time === 'string' ? ServiceTime.fromFormat(time) : time).format('HH:mm');
    return clock(a) < clock(b);
  }

  static getDuration(later: ServiceTime, earlier: ServiceTime) {
    const {
      years = 0,
      months = 0,
      days = 0,
      hours = 0,
      minutes = 0,
    } = intervalToDuration({
      start: earlier.datetime,
      end: later.datetime,
    });
    return { years, months, days, hours, minutes };
  }

  /** The moment as a date whose fields read London time; date-fns works on it directly. */
  get datetime(): TZDate {
    return new TZDate(this.timestamp, LONDON);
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

  setDate(date: Date) {
    return new ServiceTime(date);
  }

  /** This less the other, split over the units from the largest to the smallest; the last one keeps its fraction. */
  diff(other: ServiceTime, units: TimeUnit | SingularUnit | readonly (TimeUnit | SingularUnit)[]) {
    const wanted = (typeof units === 'string' ? [units] : units).map(
      (unit) => (unit.endsWith('s') ? unit : `${unit}s`) as TimeUnit,
    );
    const ordered = (Object.keys(wholeDifference) as TimeUnit[]).filter((unit) =>
      wanted.includes(unit),
    );
    const result: Partial<Record<TimeUnit, number>> = {};
    const end = this.datetime;
    let reached = other.datetime;
    ordered.forEach((unit, index) => {
      const whole = wholeDifference[unit](end, reached);
      const next = add(reached, { [unit]: whole });
      const rest = end.getTime() - next.getTime();
      result[unit] = whole;
      if (index === ordered.length - 1 && rest !== 0) {
        const unitLength = add(next, { [unit]: Math.sign(rest) }).getTime() - next.getTime();
        result[unit] = whole + (rest / unitLength) * Math.sign(rest);
      }
      reached = next;
    });
    return result as Record<TimeUnit, number>;
  }

  isToday() {
    return isSameDay(this.datetime, new TZDate(Date.now(), LONDON));
  }

  /** The back end's date-time: London's wall clock without an offset. */
  formatISOForAPI() {
    return this.format(BACK_END_FORMAT);
  }

  format(pattern: string) {
    return format(this.datetime, pattern);
  }

  customFormatLongDate(pattern: string) {
    return this.format(pattern);
  }

  formatDate() {
    return this.format('yyyy-MM-dd');
  }

  formatTime() {
    return this.format('HH:mm');
  }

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
