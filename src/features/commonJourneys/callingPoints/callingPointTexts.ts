import { Classification, DelaySeverity, ServiceMode } from '@/config/journeys';
import type { useFormatMessage } from '@/i18n/useFormatMessage';
import { getCallingPointInformation } from '@/model/live/callingPoints';
import { getStepFree, getTsa } from '@/model/live/facilities';
import type { LiveCallingPoint } from '@/model/live/records';

interface RowState {
  /** Whether the row shows when the train leaves, not when it arrives. */
  isDeparture: boolean;
  isUnknownDelay: boolean;
  trainLocation?: string;
  isTrainAtStation?: boolean;
}

const capitalise = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** All that the row of a stop shows and says. */
export const describeCallingPoint = (
  point: LiveCallingPoint,
  { isDeparture, isUnknownDelay, trainLocation, isTrainAtStation = false }: RowState,
  formatMessage: ReturnType<typeof useFormatMessage>,
) => {
  const information = getCallingPointInformation(point, isDeparture);
  const { isCancelled = false, realTime = '', scheduledTime = '' } = information;
  const isPassed = Boolean(isDeparture ? information.departed : information.arrived);
  const status = isUnknownDelay
    ? Classification.DELAYED
    : capitalise(information.realTimeClassification ?? '');
  const platform = point.platform === ServiceMode.BUS ? '' : (point.platform ?? '');

  const describePassed = () =>
    formatMessage(
      isDeparture
        ? 'commonJourneysCallingPoints.screen.callingPointDeparted'
        : 'commonJourneysCallingPoints.screen.callingPointArrived',
      { realTimeClassification: status.toLowerCase() },
    );

  const { tsaInfoKey } = getTsa(point.avgLoading);
  const label = formatMessage(
    isDeparture
      ? 'commonJourneysCallingPoints.item.sr.info.departed'
      : 'commonJourneysCallingPoints.item.sr.info.arrived',
    {
      departed: isPassed,
      arrived: isPassed,
      isCancelled,
      location: point.locationName,
      classification: isPassed ? status.toLowerCase() : status,
      delayed: scheduledTime !== '',
      scheduledTime,
      realTime,
      isPlatform: platform !== '',
      platform,
      tsa: tsaInfoKey && formatMessage(`zareDeveze.${tsaInfoKey}.label`),
      stepFree: formatMessage(
        point.stepFreeAccessCoverage
          ? `stepFree.${getStepFree(point.stepFreeAccessCoverage).stepFreeKey}.label`
          : 'stepFree.unknown.label',
      ),
      isAtStation: isTrainAtStation,
      isTrainLocationA11y: Boolean(trainLocation) && trainLocation === point.locationName,
      trainLocation,
    },
  );

  return {
    label,
    status: isPassed && !isCancelled && !isUnknownDelay ? describePassed() : status,
    realTime,
    /** Undefined unless the train is late by a known amount. */
    missedTime: isCancelled || isUnknownDelay ? undefined : scheduledTime || undefined,
    platform,
    isCancelled,
    severity: isUnknownDelay ? DelaySeverity.MAJOR : information.severity,
  };
};
