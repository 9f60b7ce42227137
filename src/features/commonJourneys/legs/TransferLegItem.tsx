import { useFormatMessage } from '@/i18n/useFormatMessage';
import { DirectionsCard, Plain, Strong } from './DirectionsCard';

interface TransferLegItemProps {
  legId?: string;
  stationNameFrom?: string;
  stationNameFromCrs?: string;
  stationNameTo?: string;
  stationNameToCrs?: string;
}

export const TransferLegItem = ({
  legId,
  stationNameFrom = '',
  stationNameFromCrs,
  stationNameTo = '',
  stationNameToCrs,
}: TransferLegItemProps) => {
  const formatMessage = useFormatMessage();
  const nameStation = (name: string, crs = '') => `${name} (${crs})`;
  return (
    <DirectionsCard
      path={`${encodeURIComponent(stationNameFrom)}+station/${encodeURIComponent(stationNameTo)}+station`}
      label={formatMessage('commonJourneyDetails.transferLeg.sr.info', {
        legId,
        stationNameFrom,
        stationNameTo,
      })}
      destination={formatMessage('commonJourneyDetails.transferLeg.sr.info.hintDestination')}
    >
      <Plain>
        {formatMessage('commonJourneyDetails.transferLeg.fromLabel')}
        <Strong>{nameStation(stationNameFrom, stationNameFromCrs)}</Strong>
      </Plain>
      <Plain>
        {formatMessage('commonJourneyDetails.transferLeg.toLabel')}
        <Strong>{nameStation(stationNameTo, stationNameToCrs)}</Strong>
      </Plain>
    </DirectionsCard>
  );
};
