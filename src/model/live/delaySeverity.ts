/*
 * Turns the gap between a scheduled and a real time into a severity grade, and where needed into a
 * "late" text. The graders that take legs read both times from the leg timetables, let
 * getDifferenceInMinutes subtract them and pass the result to one shared scale. Calling points are
 * graded from minutes that the caller has already counted, with a lower limit for a severe delay.
 */
import { Classification, DelaySeverity, SEVERE_DELAY_IN_MINS_THRESHOLD } from '@/config/journeys';
import type { Journey } from '../journeyPlan/Journey';
import { formatMinutes } from './durations';
import { getArrivalTimetable, getDepartureTimetable } from './legTimes';
import { getDifferenceInMinutes } from './railTime';
import type { TimePair, TimeText } from './records';

/** In minutes; lower than the limit for a whole service. */
const SEVERE_CALLING_POINT_DELAY = 5;

/**
 * NaN has to be caught first: it fails both comparisons further down, so an unknown delay would
 * otherwise be graded MAJOR.
 */
const gradeDelay = (minutes: number) => {
  if (Number.isNaN(minutes)) {
    return DelaySeverity.DEFAULT;
  }
  if (minutes < 1) {
    return DelaySeverity.NORMAL;
  }
  return minutes < SEVERE_DELAY_IN_MINS_THRESHOLD ? DelaySeverity.MINOR : DelaySeverity.MAJOR;
};

/** Such as "1 min late" or "5 mins late". */
export const formatDelay = (minutes: number) => `${formatMinutes(minutes)} late`;

const getDepartureSeverity = (legs: readonly TimePair[]) => {
  const { realDepartureTimeRaw, scheduledDepartureTimeRaw } = getDepartureTimetable(legs);
  return {
    severity: gradeDelay(getDifferenceInMinutes(realDepartureTimeRaw, scheduledDepartureTimeRaw)),
  };
};

export const getArrivalSeverity = (legs: readonly TimePair[]) => {
  const { realArrivalTimeRaw, scheduledArrivalTimeRaw } = getArrivalTimetable(legs);
  return {
    severity: gradeDelay(getDifferenceInMinutes(realArrivalTimeRaw, scheduledArrivalTimeRaw)),
  };
};

/** Grades the delay of the departure or, once the train has left, of the arrival. */
export const getSeverity = (legs: readonly TimePair[], isDeparted = false) =>
  isDeparted ? getArrivalSeverity(legs) : getDepartureSeverity(legs);

/** Unlike the other functions, it grades an early departure like a late one. */
export const getJPSeverity = (journey: Journey) => ({
  severity: gradeDelay(
    Math.abs(
      getDifferenceInMinutes(
        journey.getDepartureDateTime(true)?.toDate(),
        journey.getDepartureDateTime(false)?.toDate(),
      ),
    ),
  ),
});

/**
 * Math.max raises an early train's negative minutes to 0, which gives no text and NORMAL, but it
 * passes NaN on, which gives no text and DEFAULT.
 */
export const getLegStationDelay = (real: TimeText, scheduled: TimeText) => {
  const minutes = Math.max(0, getDifferenceInMinutes(real, scheduled));
  return {
    delay: minutes > 0 ? formatDelay(minutes) : '',
    stationDelaySeverity: gradeDelay(minutes),
  };
};

/**
 * The seconds tell apart trains within the same minute: 0 minutes and -20 seconds is early and
 * NORMAL, 0 minutes and 20 seconds is DEFAULT. Both count as on time. From there on 4 minutes are
 * MINOR and 5 are MAJOR.
 */
export const getCallingPointSeverity = (minutes: number, seconds = 0) => {
  if (minutes < 0 || seconds < 0) {
    return { severity: DelaySeverity.NORMAL, classification: Classification.ONTIME };
  }
  if (minutes === 0) {
    return { severity: DelaySeverity.DEFAULT, classification: Classification.ONTIME };
  }
  if (Number.isNaN(minutes)) {
    return { severity: DelaySeverity.DEFAULT, classification: Classification.DELAYED };
  }
  return {
    severity: minutes < SEVERE_CALLING_POINT_DELAY ? DelaySeverity.MINOR : DelaySeverity.MAJOR,
    classification: Classification.DELAYED,
  };
};
