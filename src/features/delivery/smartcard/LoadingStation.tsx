import { StationPicker } from '@/components/stations/StationPicker';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { StationRecord } from '@/model/Station';
import { styled } from '@/theme/styled';
import { CardText, ExpandableSection } from '../deliveryCard';

interface LoadingStationProps {
  /** The only stations to choose from, if there are any. */
  stations?: readonly StationRecord[] | null;
  /** Where the journey begins. */
  suggested?: StationRecord;
  station: StationRecord | null;
  onChange: (station: StationRecord) => void;
}

/** Lets customers whose phone cannot load a smartcard choose a station that does. */
export const LoadingStation = ({ stations, suggested, station, onChange }: LoadingStationProps) => {
  const formatMessage = useFormatMessage();
  const name = station?.name ?? '';
  return (
    <ExpandableSection title={formatMessage('plan.delivery.smart.alternativeOptions')}>
      <Text>{formatMessage('plan.delivery.smart.station.title')}</Text>
      <StationPicker
        label={formatMessage('plan.delivery.smart.station.picker.label')}
        searchButtonSRLabel={formatMessage('plan.delivery.smart.station.picker.srLabel', {
          isStationSelected: name !== '',
          station: name,
        })}
        noStationFoundLabelKey="plan.delivery.smart.station.picker.noResults"
        value={name}
        hardcodedStations={stations?.length ? stations : undefined}
        excludeOtherTOCs
        onSelectStation={onChange}
      />
      {station?.crs !== suggested?.crs && (
        <CardText>{formatMessage('plan.delivery.smart.prefferedLoadingStation')}</CardText>
      )}
    </ExpandableSection>
  );
};

const Text = styled(CardText)(({ theme }) => ({ marginBottom: theme.margins.sm }));
