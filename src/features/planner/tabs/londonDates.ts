import { startOfDay } from 'date-fns';
import { getNowDate, type LondonClockDate } from '@/model/londonTime';
import { ServiceTime } from '@/model/ServiceTime';

/** A date that cannot be read counts, too: the search is then for now. */
export const isNowOrInThePast = (date?: LondonClockDate) =>
  date !== undefined && !(date > getNowDate());

/** Today counts. */
export const isTodayOrInThePast = (date?: LondonClockDate) =>
  date !== undefined && !(startOfDay(date) > startOfDay(getNowDate()));

/** Of a text that begins with "yyyy-MM-dd", the only one that tells: the day itself still counts. */
export const isDayOver = (day?: string | null) => {
  const [date] = /^\d{4}-\d\d-\d\d/.exec(day ?? '') ?? [];
  return date !== undefined && date < ServiceTime.now().formatDate();
};

/** For records of what was searched. */
export const toServiceTime = (date: LondonClockDate) => {
  const time = ServiceTime.fromDate(date, true);
  return time.isValid ? time : new ServiceTime();
};
