import { SelectStationModal } from '@/components/stations/SelectStationModal';
import type { ChosenStation } from '@/components/stations/StationSelector';
import { BaseText } from '@/components/text/BaseText';
import { BodyText } from '@/components/text/presets';
import { StationTypes } from '@/config/stations';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { StationRecord } from '@/model/Station';
import { styled } from '@/theme/styled';

interface StationFieldProps {
  name: 'origin' | 'destination';
  station?: StationRecord;
  isInvalid: boolean;
  onSelect: (station: ChosenStation) => void;
}

/** Shows one end of the new journey, and lets the customer look for another. */
export const StationField = ({ name, station, isInvalid, onSelect }: StationFieldProps) => {
  const formatMessage = useFormatMessage();
  const isSelected = station !== undefined;
  return (
    <SelectStationModal
      type={name === 'origin' ? StationTypes.SEASON_ORIGIN : StationTypes.SEASON_DESTINATION}
      titleKey={`changeover.options.search.${name}`}
      searchButtonSRLabel={formatMessage(`changeover.options.search.${name}.sr`, {
        isSelected,
        station: station?.name,
      })}
      onSelectStation={onSelect}
    >
      <Column aria-hidden>
        <BodyText>{formatMessage(`changeover.options.search.${name}`)}</BodyText>
        <Box $isInvalid={isInvalid}>
          <Value $isSelected={isSelected}>
            {station?.name ?? formatMessage('changeover.options.search.placeholder.selectStation')}
          </Value>
        </Box>
      </Column>
    </SelectStationModal>
  );
};

const Column = styled.View(({ theme }) => ({ gap: theme.margins.xs }));

const Box = styled.View<{ $isInvalid: boolean }>(
  ({ theme: { paddings, semantic }, $isInvalid }) => ({
    padding: paddings.sm,
    borderWidth: 1,
    borderColor: $isInvalid ? semantic.icon.negative : semantic.border.secondary,
    borderRadius: semantic.radius.s,
    backgroundColor: semantic.background.textField.primary,
  }),
);

const Value = styled(BaseText)<{ $isSelected: boolean }>(({ theme, $isSelected }) => ({
  color: theme.semantic.text[$isSelected ? 'primary' : 'secondary'],
  fontSize: theme.fontSizes.md,
  fontWeight: 500,
}));
