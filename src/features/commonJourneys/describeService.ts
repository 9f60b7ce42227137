import { Classification, DelaySeverity } from '@/config/journeys';
import { getSeverity } from '@/model/live/delaySeverity';
import { getNumberOfChanges, getStartingPlatform } from '@/model/live/journeyTexts';
import {
  checkLegStatus,
  getClassification,
  getTimetableSchedule,
  isUnknownDelay,
} from '@/model/live/legStatus';
import {
  getArrivalTimetable,
  getDepartureTimetable,
  getEstimatedTimeToDepart,
} from '@/model/live/legTimes';
import type { LiveService, TimeText } from '@/model/live/records';
import { ServiceTime } from '@/model/ServiceTime';

const MINUTE = 60_000;

/** An older answer must not promise minutes that have already passed. */
const getCountdownStart = (generatedTime: TimeText) => {
  const now = ServiceTime.now();
  const age = now.getTimestamp() - new ServiceTime(generatedTime || '').getTimestamp();
  return age < MINUTE ? generatedTime : now.formatISOForAPI();
};

const isTomorrow = (time: TimeText) => {
  const moment = new ServiceTime(time || '');
  const tomorrow = ServiceTime.now().plus({ days: 1 });
  return moment.isValid && moment.formatDate() === tomorrow.formatDate();
};

/** States that the first train's delay does not tell of. */
const warnings: readonly string[] = [Classification.MORE_INFO, Classification.PART_CANCELLED];

const swap = (severity: DelaySeverity, from: DelaySeverity, to: DelaySeverity) =>
  severity === from ? to : severity;

/** All that the row of a live service shows, as it stands at this moment. */
export const describeService = (service: LiveService, generatedTime: TimeText) => {
  const { legs } = service.journeySequence;
  const departure = getDepartureTimetable(legs);
  const arrival = getArrivalTimetable(legs);
  const { classification, isDeparted } = getClassification(service);
  const { severity } = getSeverity(legs, isDeparted);
  const hasUnknownDelay = isUnknownDelay(service.realtimeClassification);
  const {
    isAllLegsCancelled,
    isAnyLegCancelled,
    isAnyLegDelayed,
    isFirstLegCancelled,
    isFirstLegScheduled,
    operatorNamesA11y,
  } = checkLegStatus(legs);
  const shownSeverity = swap(severity, DelaySeverity.DEFAULT, DelaySeverity.NORMAL);

  const getStatus = () => {
    if (hasUnknownDelay) return Classification.DELAYED;
    if (isFirstLegCancelled) return Classification.CANCELLED;
    if (isAnyLegCancelled) return Classification.PART_CANCELLED;
    if (shownSeverity === DelaySeverity.NORMAL && isAnyLegDelayed) return Classification.MORE_INFO;
    return isFirstLegScheduled ? Classification.NORMAL : (classification ?? '');
  };
  const status = getStatus();
  const isCancelled = isAllLegsCancelled || status === Classification.CANCELLED;
  const isDepartureDelayed = Boolean(departure.scheduledDepartureTime) && !isAllLegsCancelled;
  const isArrivalDelayed = Boolean(arrival.scheduledArrivalTime) && !isAllLegsCancelled;

  return {
    ...getTimetableSchedule(
      hasUnknownDelay,
      departure.scheduledDepartureTime,
      departure.realDepartureTime,
      arrival.scheduledArrivalTime,
      arrival.realArrivalTime,
      isCancelled,
      isDepartureDelayed,
      isArrivalDelayed,
      swap(severity, DelaySeverity.NORMAL, DelaySeverity.DEFAULT),
    ),
    ...getStartingPlatform(legs),
    ...getNumberOfChanges(legs),
    ...getEstimatedTimeToDepart(service, getCountdownStart(generatedTime)),
    scheduledDepartureTime: departure.scheduledDepartureTime,
    scheduledArrivalTime: arrival.scheduledArrivalTime,
    isDepartureDelayed,
    isArrivalDelayed,
    status,
    statusSeverity:
      hasUnknownDelay || warnings.includes(status) ? DelaySeverity.MAJOR : shownSeverity,
    countdownSeverity: isAnyLegCancelled ? DelaySeverity.MAJOR : shownSeverity,
    hasUnknownDelay,
    isCancelled,
    isAllLegsCancelled,
    /** A cancelled train, or one held for an unknown time, has not left, whatever the time. */
    isDeparted: isDeparted && !isCancelled && !hasUnknownDelay,
    isNextDay: isTomorrow(departure.realDepartureTimeRaw),
    operators: operatorNamesA11y,
  };
};
