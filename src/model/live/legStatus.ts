/*
 * Works out how a service, a journey or a service card should describe its punctuality. Times come
 * from the leg timetables and are turned into minutes or severities by the shared helpers, with
 * the classification of the data as a fallback or an override. The clock is read only to decide
 * whether a train has left, which switches the status text from the departure delay to the arrival
 * delay.
 */
import { Classification, DelaySeverity, RealTimeClassification } from '@/config/journeys';
import { formatDelay, getSeverity } from './delaySeverity';
import { toSpokenList } from './journeyTexts';
import { getArrivalTimetable, getDepartureTimetable } from './legTimes';
import { getDifferenceInMinutes, getTimestamp, getTimestampNow } from './railTime';
import type { LiveLeg, LiveService } from './records';

/** This text is only used when the times show no delay, so even "DELAYED" reads as on time. */
const statusTexts: Readonly<Record<string, string | undefined>> = {
  ...Classification,
  DELAYED: Classification.ONTIME,
};

const getLegs = (subject: LiveService | LiveLeg | readonly LiveLeg[]) => {
  if ('journeySequence' in subject) {
    return subject.journeySequence.legs;
  }
  // Array.isArray does not narrow a readonly array, hence the cast. A single leg ends up as an
  // empty list, so no times are found for it.
  return Array.isArray(subject) ? (subject as readonly LiveLeg[]) : [];
};

/**
 * The status text of a service or of several legs. For a single leg it depends on the leg's
 * classification only, not on its times.
 */
export const getClassification = (subject: LiveService | LiveLeg | readonly LiveLeg[]) => {
  const legs = getLegs(subject);
  const departure = getDepartureTimetable(legs);
  const arrival = getArrivalTimetable(legs);
  // A comparison with NaN or undefined is false, so a train without a usable departure time does
  // not count as departed.
  const isDeparted = getTimestamp(departure.realDepartureTimeRaw) < getTimestampNow();
  const minutesLate = isDeparted
    ? getDifferenceInMinutes(arrival.realArrivalTimeRaw, arrival.scheduledArrivalTimeRaw)
    : getDifferenceInMinutes(departure.realDepartureTimeRaw, departure.scheduledDepartureTimeRaw);
  // An array has no such property, so a list of legs is described by its delay alone.
  const realtimeClassification =
    'realtimeClassification' in subject ? subject.realtimeClassification : undefined;
  return {
    classification:
      minutesLate > 0 ? formatDelay(minutesLate) : statusTexts[realtimeClassification ?? ''],
    realtimeClassification,
    isDeparted,
  };
};

/**
 * The wide element type lets includes accept an undefined classification, which is then simply not
 * found.
 */
const unknownDelays: readonly (string | undefined)[] = [
  RealTimeClassification.DELAYED_INDETERMINATE,
  RealTimeClassification.LEG_DELAYED_INDETERMINATE,
  RealTimeClassification.ON_TIME_INDETERMINATE,
  RealTimeClassification.SERIOUSLY_DISRUPTED_INDETERMINATE,
];

/** Whether the train is late by an unknown amount. */
export const isUnknownDelay = (classification: RealTimeClassification | undefined) =>
  unknownDelays.includes(classification);

/**
 * Without an operator the text starts with the comma, as in ", WALK.".
 */
const describeOperator = ({ operator, mode }: LiveLeg) =>
  `${operator?.name || operator?.code || ''}, ${mode.replaceAll('_', ' ')}.`;

const isCancelled = (leg: LiveLeg | undefined) =>
  leg?.realtimeClassification === RealTimeClassification.CANCELLED;

export const checkLegStatus = (legs: readonly LiveLeg[] = []) => {
  // The departed flag is left at its default, so each leg is graded by its departure even after
  // the train has gone.
  const severities = legs.map((leg) => getSeverity([leg]).severity);
  // One cancelled leg of three sets the flag for any leg, one of one sets the flag for all; the
  // two are never true together.
  const cancelled = legs.filter(isCancelled).length;
  // MAJOR stands first so that find returns the worst grade present. If neither is found, NORMAL
  // and DEFAULT legs alike end as DEFAULT.
  const worst = [DelaySeverity.MAJOR, DelaySeverity.MINOR].find((grade) =>
    severities.includes(grade),
  );
  return {
    legSeverity: worst ?? DelaySeverity.DEFAULT,
    isFirstLegScheduled: legs[0]?.realtimeClassification === RealTimeClassification.NORMAL,
    isAllLegsCancelled: cancelled === legs.length,
    isFirstLegCancelled: isCancelled(legs[0]),
    isAnyLegCancelled: cancelled > 0 && cancelled < legs.length,
    isAnyLegDelayed: worst !== undefined,
    operatorNamesA11y: toSpokenList(legs.map(describeOperator)),
  };
};

/**
 * The two times of a service card. The scheduled times are shown crossed out, and are missing when
 * the train is on time.
 */
export const getTimetableSchedule = (
  hasUnknownDelay: boolean,
  scheduledDeparture: string | undefined,
  realDeparture: string | undefined,
  scheduledArrival: string | undefined,
  realArrival: string | undefined,
  isCancelledService: boolean,
  isDepartureDelayed: boolean,
  isArrivalDelayed: boolean,
  severity: DelaySeverity,
) => {
  // The real time cannot be relied on when the delay is unknown, so the scheduled one is
  // preferred. It is missing for a punctual train, and then the real time is used after all.
  const choose = (scheduled: string | undefined, real: string | undefined) =>
    hasUnknownDelay && scheduled ? scheduled : real;
  const grade = (isDelayed: boolean) => {
    // Cancellation and unknown delay outrank the two delay flags, so both times turn MAJOR even if
    // neither is flagged.
    if (isCancelledService || hasUnknownDelay) {
      return DelaySeverity.MAJOR;
    }
    return isDelayed ? severity : DelaySeverity.DEFAULT;
  };
  return {
    realDepartTime: choose(scheduledDeparture, realDeparture),
    realArriveTime: choose(scheduledArrival, realArrival),
    departureTimeSeverity: grade(isDepartureDelayed),
    arrivalTimeSeverity: grade(isArrivalDelayed),
  };
};
