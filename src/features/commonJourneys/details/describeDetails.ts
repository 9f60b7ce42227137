/*
 * Boils a live service down to the times, severities and texts of its summary. Times come from the
 * legs, then getTimetableSchedule decides which are shown and how severe they look, given the
 * cancellation and delay flags worked out here.
 */
import { DelaySeverity } from '@/config/journeys';
import { getSeverity } from '@/model/live/delaySeverity';
import { getNumberOfChanges } from '@/model/live/journeyTexts';
import { checkLegStatus, getTimetableSchedule, isUnknownDelay } from '@/model/live/legStatus';
import {
  getArrivalTimetable,
  getDepartureTimetable,
  getJourneyDuration,
} from '@/model/live/legTimes';
import type { LiveService } from '@/model/live/records';

/** What the summary of a live service shows. */
export const describeDetails = (service: LiveService) => {
  const { legs } = service.journeySequence;
  const { realDepartureTime, scheduledDepartureTime } = getDepartureTimetable(legs);
  const { realArrivalTime, scheduledArrivalTime } = getArrivalTimetable(legs);
  const { isAllLegsCancelled, operatorNamesA11y } = checkLegStatus(legs);
  const hasUnknownDelay = isUnknownDelay(service.realtimeClassification);
  const { severity } = getSeverity(legs);
  // With every leg cancelled or the delay unknown, both flags below are false and no scheduled
  // time is returned beside the shown one.
  const isDelayKnown = !isAllLegsCancelled && !hasUnknownDelay;
  // Depends on a scheduled time being there, not on comparing it with the real one, so a punctual
  // service sets it too.
  const isDepartureDelayed = isDelayKnown && scheduledDepartureTime !== undefined;
  const isArrivalDelayed = isDelayKnown && scheduledArrivalTime !== undefined;
  // NORMAL is passed on as DEFAULT; other severities go through as they are.
  const shown = getTimetableSchedule(
    hasUnknownDelay,
    scheduledDepartureTime,
    realDepartureTime,
    scheduledArrivalTime,
    realArrivalTime,
    isAllLegsCancelled,
    isDepartureDelayed,
    isArrivalDelayed,
    severity === DelaySeverity.NORMAL ? DelaySeverity.DEFAULT : severity,
  );
  return {
    departure: {
      time: shown.realDepartTime,
      scheduledTime: isDepartureDelayed ? scheduledDepartureTime : undefined,
      severity: shown.departureTimeSeverity,
    },
    arrival: {
      time: shown.realArriveTime,
      scheduledTime: isArrivalDelayed ? scheduledArrivalTime : undefined,
      severity: shown.arrivalTimeSeverity,
    },
    hasUnknownDelay,
    isCancelled: isAllLegsCancelled,
    ...getJourneyDuration(service),
    ...getNumberOfChanges(legs),
    operators: operatorNamesA11y,
  };
};
