import { ServiceTime } from '../ServiceTime';
import { formatDuration, formatMinutes } from './durations';
import { formatTime, getDifferenceInMinutes, showTrainDelay } from './railTime';
import type { JourneyEnd, LiveService, TimePair, TimeText } from './records';

const isLate = ({ realTime, scheduledTime }: TimePair, end: JourneyEnd) =>
  showTrainDelay(realTime?.[end], scheduledTime?.[end]);

/** Unlike `formatTime`, it returns undefined for a text that is no date-time. */
const toClock = (time: TimeText) =>
  time && new ServiceTime(time).isValid ? formatTime(time) : undefined;

/** The expected time; a train that is early or on time is expected at its scheduled time. */
export const realTimeRaw = (times: TimePair, end: JourneyEnd) =>
  (isLate(times, end) ? times.realTime : times.scheduledTime)?.[end] ?? undefined;

/** The scheduled time to show crossed out; undefined unless the train is late. */
export const scheduledTimeRaw = (times: TimePair, end: JourneyEnd) =>
  isLate(times, end) ? (times.scheduledTime?.[end] ?? undefined) : undefined;

export const getLegRealTime = (times: TimePair, end: JourneyEnd) =>
  toClock(realTimeRaw(times, end));

export const getLegScheduledTime = (times: TimePair, end: JourneyEnd) =>
  toClock(scheduledTimeRaw(times, end));

export const getDepartureTimetable = (legs: readonly TimePair[] | undefined) => {
  const first = legs?.[0] ?? {};
  return {
    realDepartureTime: getLegRealTime(first, 'departure'),
    scheduledDepartureTime: getLegScheduledTime(first, 'departure'),
    realDepartureTimeRaw: realTimeRaw(first, 'departure'),
    scheduledDepartureTimeRaw: scheduledTimeRaw(first, 'departure'),
  };
};

export const getArrivalTimetable = (legs: readonly TimePair[] | undefined) => {
  const last = legs?.at(-1) ?? {};
  return {
    realArrivalTime: getLegRealTime(last, 'arrival'),
    scheduledArrivalTime: getLegScheduledTime(last, 'arrival'),
    realArrivalTimeRaw: realTimeRaw(last, 'arrival'),
    scheduledArrivalTimeRaw: scheduledTimeRaw(last, 'arrival'),
  };
};

export const getJourneyDuration = (times: TimePair) => ({
  duration: formatDuration(
    getDifferenceInMinutes(realTimeRaw(times, 'arrival'), realTimeRaw(times, 'departure')),
  ),
});

/**
 * `reference` is the time at which the live data was made; the result is empty when a time is
 * missing.
 */
export const getEstimatedTimeToDepart = (service: LiveService, reference: TimeText) => {
  const [first = {}] = service.journeySequence.legs;
  const minutes = getDifferenceInMinutes(realTimeRaw(first, 'departure'), reference) + 1;
  if (Number.isNaN(minutes)) {
    return { estimatedTimeToDepart: '' };
  }
  if (minutes > 60) {
    return { estimatedTimeToDepart: '1 hr +' };
  }
  return { estimatedTimeToDepart: minutes < 1 ? '< 1 min' : formatMinutes(minutes) };
};
