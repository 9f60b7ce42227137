import {
  addDays,
  differenceInCalendarDays,
  differenceInHours,
  differenceInMinutes,
  format,
  parseISO,
} from 'date-fns';
import { getNowDate } from '../londonTime';
import { ServiceTime } from '../ServiceTime';
import type { TimeText } from './records';

/** Passengers can claim for a delay within this many days after the journey. */
const CLAIM_DAYS = 28;

/**
 * Time texts are read as if the phone's clock were London's, and so is "now" (`getLondonDateTimeNow`):
 * comparisons between them hold wherever the phone is.
 */
const readTime = (time: TimeText | Date) => (time instanceof Date ? time : parseISO(time ?? ''));

const toUnixSeconds = (date: Date) => Math.floor(date.getTime() / 1000);

/** Whole minutes of a less b, not a number when either cannot be read. */
export const getDifferenceInMinutes = (a: TimeText | Date, b: TimeText | Date) =>
  differenceInMinutes(readTime(a), readTime(b));

export const getDifferenceInHours = (a: TimeText | Date, b: TimeText | Date) =>
  differenceInHours(readTime(a), readTime(b));

export const getLondonDateTimeNow = getNowDate;

export const getTimestamp = (time: TimeText) => toUnixSeconds(readTime(time));

/** To be compared with `getTimestamp`: away from London it is not the true moment. */
export const getTimestampNow = () => toUnixSeconds(getLondonDateTimeNow());

/** A plain date whose local fields are the text's. */
export const getLondonDateTime = (time: string) => {
  const [year = NaN, month = NaN, day = NaN, hours = NaN, minutes = NaN, seconds = NaN] = time
    .split(/\D/)
    .map(Number);
  return new Date(year, month - 1, day, hours, minutes, seconds);
};

export const formatDateTime = (date: Date) => format(date, "yyyy-MM-dd'T'HH:mm:ss");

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
