import { startOfDay } from 'date-fns';
import { getNowDate } from '@/model/londonTime';
import { ServiceTime } from '@/model/ServiceTime';

/*
 * The planner's dates read London's clocks in their local fields, so they are compared with
 * `getNowDate` and never with the phone's own time.
 */

/** A date that cannot be read counts, too: the search is then for now. */
export const isNowOrInThePast = (date?: Date) => date !== undefined && !(date > getNowDate());

/** Today counts. */
export const isTodayOrInThePast = (date?: Date) =>
  date !== undefined && !(startOfDay(date) > startOfDay(getNowDate()));

/** For records of what was searched. */
export const toServiceTime = (date: Date) => {
  const time = ServiceTime.fromDate(date, true);
  return time.isValid ? time : new ServiceTime();
};
