import { addMonths as addCalendarMonths, format, parseISO } from 'date-fns';

/**
 * The timetable counts in minutes from midnight of the day of service. Trains that run past the
 * next midnight still belong to that day. Texts are in London time.
 */
const MINUTE = 60_000;

const asUtc = (text: string) => Date.parse(`${text.length === 10 ? `${text}T00:00:00` : text}Z`);

/** For example, "2026-07-01" and 605 become "2026-07-01T10:05:00". */
export const timeAt = (date: string, minutes: number) =>
  new Date(asUtc(date) + Math.round(minutes) * MINUTE).toISOString().slice(0, 19);

export const minutesAt = (date: string, time: string) => (asUtc(time) - asUtc(date)) / MINUTE;

export const addDays = (date: string, days: number) => timeAt(date, days * 24 * 60).slice(0, 10);

/**
 * The end of a ticket's validity, whose day is shown to passengers. On the last train after midnight the
 * ticket is still accepted.
 */
export const endOfDay = (date: string) => `${date}T23:59:59`;

/** A month after 31 January is the last day of February. */
export const addMonths = (date: string, months: number) =>
  format(addCalendarMonths(parseISO(date), months), 'yyyy-MM-dd');

/** No trains run between the end of one day of service and the start of the next. */
const startOfService = 4 * 60;

/** The days of service whose trains run between two times. */
export const serviceDays = (start: string, end: string) => {
  const days: string[] = [];
  const last = timeAt(end, -startOfService).slice(0, 10);
  for (let day = timeAt(start, -startOfService).slice(0, 10); day <= last; day = addDays(day, 1)) {
    days.push(day);
  }
  return days;
};

export type DayKind = 'weekday' | 'saturday' | 'sunday';

export const dayKindOf = (date: string): DayKind => {
  const day = new Date(asUtc(date)).getUTCDay();
  return day === 0 ? 'sunday' : day === 6 ? 'saturday' : 'weekday';
};

/** A hash: the same text always gives the same number, so made-up facts never change. */
export const numberFrom = (text: string) => {
  let hash = 2166136261;
  for (let index = 0; index < text.length; index += 1) {
    hash = Math.imul(hash ^ text.charCodeAt(index), 16777619);
  }
  // Without these steps, texts that differ only at the end would get similar numbers.
  hash = Math.imul(hash ^ (hash >>> 15), 2246822519);
  return (hash ^ (hash >>> 13)) >>> 0;
};
