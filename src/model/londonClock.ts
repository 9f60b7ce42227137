/* Converts between moments and London time for `ServiceTime` and `londonTime`: use those instead. */
import { TZDate, tz, tzOffset } from '@date-fns/tz';
import { parse, parseISO } from 'date-fns';
import { TIMEZONE } from '@/config/dates';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** A browser's first date formatter takes 30 ms to make, a good part of the time to the first screen. */
const readOffset = (timestamp: number) =>
  typeof Temporal === 'undefined' || Number.isNaN(timestamp)
    ? tzOffset(TIMEZONE, new Date(timestamp)) * MINUTE
    : Temporal.Instant.fromEpochMilliseconds(timestamp).toZonedDateTimeISO(TIMEZONE)
        .offsetNanoseconds / 1_000_000;

/** London's clock changes on the hour, so one answer serves a whole hour. */
const offsets = new Map<number, number>();

const londonOffset = (timestamp: number) => {
  const hour = Math.floor(timestamp / HOUR);
  let offset = offsets.get(hour);
  if (offset === undefined) {
    offset = readOffset(timestamp);
    offsets.set(hour, offset);
  }
  return offset;
};

/** What London's clocks show at a moment, written as if it were UTC: independent of the phone's zone. */
export const toLondonFields = (timestamp: number) => timestamp + londonOffset(timestamp);

/**
 * The moment at which London's clocks show the given fields. Of the hour that comes twice in autumn it
 * is the first; a time in the hour left out in spring moves on by an hour.
 */
const fromLondonFields = (fields: number) => fields - londonOffset(fields - HOUR);

/** The moment at which London's clocks show what the date's own fields read. */
export const fromLocalFields = (date: Date) =>
  fromLondonFields(date.getTime() - date.getTimezoneOffset() * MINUTE);

const plainDateTime =
  /^(\d{4}-\d\d-\d\d)(?:[T ](\d\d:\d\d(?::\d\d(?:\.\d{3})?)?)(Z|[+-]\d\d:\d\d)?)?$/;

/** Nearly all times come in the plain form. A journey plan holds thousands, so the engine's own parser reads it. */
export const readText = (text: string) => {
  const plain = plainDateTime.exec(text);
  if (!plain) {
    return parseISO(text, { in: tz(TIMEZONE) }).getTime();
  }
  const [, day = '', clock = '00:00', zone] = plain;
  const isInCalendar = new Date(day).getUTCDate() === Number(day.slice(8));
  const time = Date.parse(`${day}T${clock}${zone ?? 'Z'}`);
  return isInCalendar ? (zone ? time : fromLondonFields(time)) : Number.NaN;
};

export const readByPattern = (text: string, pattern: string) => {
  const now = new TZDate(toLondonFields(Date.now()), 'UTC');
  return fromLondonFields(parse(text, pattern, now).getTime());
};
