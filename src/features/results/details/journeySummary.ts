/*
 * Reduces a journey to the values a summary shows: both ends with their times and severity,
 * duration, changes, operators and a cancellation message. Each end compares its expected time
 * with the timetable's, while the severity of a delay is worked out once for the whole journey. A
 * cancellation overrides the delay at both ends.
 */
import { DelaySeverity } from '@/config/journeys';
import type { MessageId } from '@/i18n/dictionary';
import type { Journey } from '@/model/journeyPlan/Journey';
import { getJPSeverity } from '@/model/live/delaySeverity';
import { getDuration } from '@/model/live/durations';
import { getJPOperatorNames, getNumberOfChangesJPJourney } from '@/model/live/journeyTexts';
import type { ServiceTime } from '@/model/ServiceTime';

/**
 * A missing time and an invalid one both become undefined, so later checks have one case to
 * handle.
 */
const toClock = (time?: ServiceTime) => (time?.isValid ? time.formatTime() : undefined);

const getCancellation = (journey: Journey): MessageId => {
  // The first match wins, so a full cancellation hides the narrower ones. If none of the four
  // checks holds, the general message is used.
  if (journey.isFullyCancelled()) return 'planScreen.results.service.cancelled';
  if (journey.isPartiallyCancelled()) return 'planScreen.results.service.cancelled.partially';
  if (journey.isCancelledAtDestination()) {
    return 'planScreen.results.service.cancelled.destination';
  }
  return journey.isCancelledAtOrigin()
    ? 'planScreen.results.service.cancelled.origin'
    : 'planScreen.results.service.cancelled';
};

/** The expected times, the timetable's times where they differ, the duration and the changes. */
export const getJourneySummary = (journey: Journey) => {
  const isCancelled = journey.isCancelled === true;
  const { severity } = getJPSeverity(journey);
  // A normal severity is shown in the default style.
  const delaySeverity = severity === DelaySeverity.NORMAL ? DelaySeverity.DEFAULT : severity;

  // With 10:05 expected and 10:00 timetabled, `time` is 10:05, `scheduledTime` is 10:00 and the
  // journey's delay severity applies. With 10:00 for both, `scheduledTime` is undefined and the
  // severity is the default.
  const readEnd = (expected?: ServiceTime, timetabled?: ServiceTime) => {
    const time = toClock(expected);
    const scheduledTime = toClock(timetabled);
    // The formatted texts are compared, so a difference that the format does not show is no delay.
    const isDelayed = !isCancelled && scheduledTime !== undefined && scheduledTime !== time;
    const lateSeverity = isDelayed ? delaySeverity : DelaySeverity.DEFAULT;
    return {
      time,
      /** Shown struck through. */
      scheduledTime: isDelayed ? scheduledTime : undefined,
      severity: isCancelled ? DelaySeverity.MAJOR : lateSeverity,
    };
  };

  // Without an argument these give the expected times; `false` asks for the timetable's.
  const departure = journey.getDepartureDateTime();
  const arrival = journey.getArrivalDateTime();
  return {
    departure: readEnd(departure, journey.getDepartureDateTime(false)),
    arrival: readEnd(arrival, journey.getArrivalDateTime(false)),
    duration: getDuration(departure?.toDate(), arrival?.toDate()),
    ...getNumberOfChangesJPJourney(journey.legs),
    operators: getJPOperatorNames(journey.legs),
    cancellation: isCancelled ? getCancellation(journey) : undefined,
  };
};
