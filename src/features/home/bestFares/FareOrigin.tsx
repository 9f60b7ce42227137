import { SelectStationModal } from '@/components/stations/SelectStationModal';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { StationRecord } from '@/model/Station';
import { Edit } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';

interface FareOriginProps {
  /** Unknown for a station that is not in the brand's list. */
  readonly name?: string;
  readonly isLoading: boolean;
  readonly onSelectStation: (station: StationRecord) => void;
}

/** Where the fares start; a press opens the search for another station. */
export const FareOrigin = ({ name, isLoading, onSelectStation }: FareOriginProps) => {
  const formatMessage = useFormatMessage();
  if (isLoading) {
    return <LoadingIndicator showMargin={false} />;
  }
  return (
    <SelectStationModal excludeGroupStations onSelectStation={onSelectStation}>
      {name !== undefined && (
        <Row>
          <Text>
            {formatMessage('bestFareFinderWidget.from')} <Name>{name}</Name>
          </Text>
          <Edit width={20} height={20} />
        </Row>
      )}
    </SelectStationModal>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.sm,
}));

const Text = styled(BaseText)(({ theme }) => ({
  flexShrink: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
}));

const Name = styled(BaseText)({ fontWeight: 700, textDecorationLine: 'underline' });
