/*
 * Works out what to show for one stop of a live service: its expected and scheduled time, how late
 * it is, and whether the train has arrived or left. Two small readers pick the raw times, and
 * `readCallingPoint` combines them with the severity and the status text. Two exported functions
 * serve different screens: one formats times for a row, the other returns ISO texts, and both
 * catch the exception that an unreadable time causes.
 */
import { Classification, ServiceMode } from '@/config/journeys';
import { ServiceTime } from '../ServiceTime';
import { getCallingPointSeverity, getLegStationDelay } from './delaySeverity';
import { formatTime, getDifferenceInMinutes, getTimestamp, getTimestampNow } from './railTime';
import type { LiveCallingPoint, TimeText } from './records';

/** The expected time: of the departure or arrival, or of the other one if that is missing. */
export const getRtRaw = (point: LiveCallingPoint, isDeparture: boolean) => {
  // `||` also skips empty texts, not just null. Here the estimate comes before the actual time,
  // the reverse of `hasArrivedAtStation`.
  const arrival = point.eta || point.ata || point.sta;
  const departure = point.etd || point.atd || point.std;
  return (isDeparture ? departure || arrival : arrival || departure) || '';
};

export const getStRaw = ({ sta, std }: LiveCallingPoint, isDeparture: boolean) =>
  (isDeparture ? std || sta : sta || std) || undefined;

/**
 * Strictly before now, so a time equal to the current moment is not past yet.
 */
const isPast = (time: TimeText) => getTimestamp(time) < getTimestampNow();

export const hasDepartedStation = (point?: LiveCallingPoint) => ({
  departed: isPast(point?.atd || point?.etd),
});

/** A train that is early counts as arrived only from its scheduled time on. */
export const hasArrivedAtStation = (point?: LiveCallingPoint) => {
  const real = point?.ata || point?.eta;
  const isEarly = getTimestamp(real) < getTimestamp(point?.sta);
  return { arrived: isPast(isEarly ? point?.sta : real) };
};

/** Late by an unknown amount, and still there or expected. */
export const isInUnknownDelay = ({ isDelayed, isCancelled, std, atd, ata }: LiveCallingPoint) =>
  Boolean(isDelayed && !isCancelled && !(std ? atd : ata));

/**
 * If the difference is NaN, `|| 0` makes it no delay.
 */
const getSecondsLate = (real: TimeText, scheduled: TimeText) =>
  getTimestamp(real) - getTimestamp(scheduled) || 0;

const readCallingPoint = (point: LiveCallingPoint, isDeparture: boolean) => {
  const rtRaw = getRtRaw(point, isDeparture);
  const stRaw = getStRaw(point, isDeparture);
  const minutesLate = getDifferenceInMinutes(rtRaw, stRaw);
  const realTime = formatTime(rtRaw);
  const timetableTime = formatTime(stRaw);
  // Empty unless the stop is at least one whole minute late, so `getStatus` also uses it as a sign
  // of lateness: 10:00:30 instead of 10:00 gives an empty text.
  const scheduledTime = (minutesLate >= 1 && timetableTime) || '';
  const { severity, classification } = getCallingPointSeverity(
    minutesLate,
    getSecondsLate(rtRaw, stRaw),
  );

  // The order matters: cancellation comes before a delay, and a delay that can be measured is
  // given in minutes before the general status is used.
  const getStatus = () => {
    if (point.isCancelled) {
      return Classification.CANCELLED;
    }
    if (isInUnknownDelay(point) && !scheduledTime && rtRaw) {
      return Classification.DELAYED;
    }
    if (scheduledTime) {
      return getLegStationDelay(rtRaw, stRaw).delay;
    }
    return point.platform === ServiceMode.BUS ? Classification.NORMAL : classification;
  };

  return {
    stRaw,
    rtRaw,
    realTimestamp: getTimestamp(rtRaw),
    scheduledTimestamp: getTimestamp(stRaw),
    severity,
    realTime,
    scheduledTime,
    realTimeClassification: getStatus(),
    isCancelled: Boolean(point.isCancelled),
    isDelayed: Boolean(point.isDelayed),
    ...hasDepartedStation(point),
    ...hasArrivedAtStation(point),
  };
};

export type CallingPointInformation = ReturnType<typeof readCallingPoint>;

/** What the row of a stop shows; without times and status if a time cannot be read. */
export const getCallingPointInformation = (
  point: LiveCallingPoint,
  isDeparture: boolean,
): Partial<CallingPointInformation> => {
  try {
    return readCallingPoint(point, isDeparture);
  } catch {
    return {};
  }
};

/** For the "track my journey" screens; times are ISO texts in UTC. */
export const getCallingPointInformationForTMJ = (point: LiveCallingPoint, isDeparture: boolean) => {
  try {
    const scheduled = getStRaw(point, isDeparture);
    const rtRaw = new ServiceTime(getRtRaw(point, isDeparture)).getISOString();
    // A stop without a timetable keeps `undefined` here, whereas a missing expected time is an
    // empty text that throws and ends in the error result.
    const stRaw = scheduled && new ServiceTime(scheduled).getISOString();
    const { severity } = getCallingPointSeverity(
      getDifferenceInMinutes(rtRaw, stRaw),
      getSecondsLate(rtRaw, stRaw),
    );
    const { isCancelled, isDelayed } = point;
    return { severity, rtRaw, stRaw, isCancelled, isDelayed };
  } catch (error) {
    return { isError: true, error };
  }
};
