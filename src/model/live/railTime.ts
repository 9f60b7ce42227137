/*
 * For the time texts of live trains, any of which may be missing: compares and subtracts them.
 * Use `ServiceTime` for all other times.
 */
import {
  addDays,
  differenceInCalendarDays,
  differenceInHours,
  differenceInMinutes,
  format,
} from 'date-fns';
import { getNowDate, type LondonClockDate, type MomentDate } from '../londonTime';
import { ServiceTime } from '../ServiceTime';
import type { TimeText } from './records';

/** Passengers can claim for a delay within this many days after the journey. */
const CLAIM_DAYS = 28;

const readTime = (time: TimeText | MomentDate) => new ServiceTime(time ?? '').toDate();

/** Whole minutes of a less b, not a number when either cannot be read. */
export const getDifferenceInMinutes = (a: TimeText | MomentDate, b: TimeText | MomentDate) =>
  differenceInMinutes(readTime(a), readTime(b));

export const getDifferenceInHours = (a: TimeText | MomentDate, b: TimeText | MomentDate) =>
  differenceInHours(readTime(a), readTime(b));

export const getLondonDateTimeNow = getNowDate;

/** Unix seconds. */
export const getTimestamp = (time: TimeText) => Math.floor(readTime(time).getTime() / 1000);

export const getTimestampNow = () => Math.floor(Date.now() / 1000);

/** For `format` and `formatDateTime`. */
export const getLondonDateTime = (time: string) => {
  const [year = NaN, month = NaN, day = NaN, hours = NaN, minutes = NaN, seconds = NaN] = time
    .split(/\D/)
    .map(Number);
  return new Date(year, month - 1, day, hours, minutes, seconds) as LondonClockDate;
};

export const formatDateTime = (date: LondonClockDate) => format(date, "yyyy-MM-dd'T'HH:mm:ss");

/** London's clock time, "HH:mm"; a text that is no date-time is an error. */
export const formatTime = <Text extends TimeText>(time: Text) =>
  time ? new ServiceTime(time).formatTime() : time;

/** The later one. */
export const getServiceTime = (a: string, b: string) => (getTimestamp(b) > getTimestamp(a) ? b : a);

export const getRealTime = (a: string, b: string) =>
  formatTime(getTimestamp(a) > getTimestamp(b) ? a : b);

export const geScheduledTime = (a: string, b: string) =>
  formatTime(getTimestamp(a) < getTimestamp(b) ? a : b);

export const showTrainDelay = (a: TimeText, b: TimeText) => readTime(a) > readTime(b);

/** Whole days left to claim for a journey made at the given time. */
export const getClaimExpiryTime = (time: ServiceTime) =>
  Math.max(0, differenceInCalendarDays(addDays(time.toDate(), CLAIM_DAYS), new Date()));
