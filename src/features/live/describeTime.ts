/*
 * Turns the scheduled, expected and actual time of one stop into what is shown for it.
 * describeTime writes them as clock times and lets the status decide whether a second time appears
 * and whether the first is struck through.
 */
import type { DelaySeverity } from '@/config/journeys';
import { JourneyLiveStatus } from '@/config/liveBoards';
import type { TimeText } from '@/model/live/records';
import { ServiceTime } from '@/model/ServiceTime';

const { CANCELLED, DELAYED, DELAYED_KNOWN_TIME, DEPARTED } = JourneyLiveStatus;

export interface TimeView {
  /** By the timetable. */
  readonly time: string;
  /** Shown below it when the train runs at another time. */
  readonly newTime?: string;
  readonly isStruck: boolean;
  /** The train has gone or does not run. */
  readonly isPast: boolean;
  readonly newTimeSeverity: DelaySeverity;
}

/** "10:15", or nothing without a time. */
export const writeTime = (text: TimeText) => {
  const time = new ServiceTime(text || '');
  return time.isValid ? time.formatTime() : '';
};

interface Times {
  readonly scheduled: TimeText;
  readonly expected: TimeText;
  readonly actual: TimeText;
}

export const describeTime = (
  { scheduled, expected, actual }: Times,
  status: JourneyLiveStatus,
  severity: DelaySeverity,
): TimeView => {
  const time = writeTime(scheduled);
  // Compares the written times, so a difference that the clock text does not show is no new time.
  // With 10:00 scheduled, 10:00 expected and 10:05 actual, the result is 10:05.
  const otherTime = [expected, actual].map(writeTime).find((text) => text && text !== time);
  // A cancelled train expected at 10:04 therefore shows no new time.
  const newTime = status === DELAYED_KNOWN_TIME || status === DEPARTED ? otherTime : undefined;
  return {
    time,
    newTime,
    isStruck: status === DELAYED || status === CANCELLED || newTime !== undefined,
    isPast: status === DEPARTED || status === CANCELLED,
    newTimeSeverity: severity,
  };
};
