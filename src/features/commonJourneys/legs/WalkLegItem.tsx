import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getDuration } from '@/model/live/durations';
import type { TimeText } from '@/model/live/records';
import { Walk } from '@/theme/icons/travel';
import { DirectionsCard, Plain, Strong } from './DirectionsCard';

interface WalkLegItemProps {
  legId?: string;
  stationNameFrom?: string;
  stationNameFromCrs?: string;
  stationNameTo?: string;
  stationNameToCrs?: string;
  startTime?: TimeText;
  endTime?: TimeText;
  /** Shown when the walk has no times of its own. */
  minutes?: number;
}

export const WalkLegItem = ({
  legId,
  stationNameFrom = '',
  stationNameFromCrs,
  stationNameTo = '',
  stationNameToCrs,
  startTime,
  endTime,
  minutes,
}: WalkLegItemProps) => {
  const formatMessage = useFormatMessage();
  const duration = getDuration(startTime, endTime, minutes);
  const nameStation = (name: string, crs?: string) =>
    formatMessage('commonJourneyDetails.walkingLeg.stationName', { name, crs });
  return (
    <DirectionsCard
      icon={<Walk width={25} height={25} />}
      path={`${encodeURIComponent(stationNameFrom)}-station/${encodeURIComponent(stationNameTo)}-station`}
      label={formatMessage('commonJourneyDetails.walkingLeg.sr.info', {
        legId,
        stationNameFrom,
        stationNameTo,
        legDuration: duration,
      })}
      destination={formatMessage('commonJourneyDetails.walkingLeg.sr.info.hintDestination')}
    >
      <Plain>
        {formatMessage('commonJourneyDetails.walkingLeg.fromLabel')}
        <Strong>{nameStation(stationNameFrom, stationNameFromCrs)}</Strong>
      </Plain>
      <Plain>
        {formatMessage('commonJourneyDetails.walkingLeg.toLabel')}
        <Strong>{nameStation(stationNameTo, stationNameToCrs)}</Strong>
      </Plain>
      {duration !== '' && <Plain>{duration}</Plain>}
    </DirectionsCard>
  );
};
