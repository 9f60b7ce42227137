/*
 * Shows a chosen station, or a placeholder, in a box that opens the station picker, with a button
 * to clear it and an error below. It holds no state: choosing and clearing both go through
 * `onChange`, and the new station comes back as a prop.
 */
import { SelectStationModal } from '@/components/stations/SelectStationModal';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { StationRecord } from '@/model/Station';
import { Cross } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';

interface LiveStationBoxProps {
  station?: StationRecord;
  placeholder: string;
  searchButtonSRLabel: string;
  /**
   * Colours the border and squares the lower corners, while `error` supplies the text. Set both
   * together, or the squared corners have no error box to meet.
   */
  hasError: boolean;
  /** Shown below the box. */
  error?: string;
  /** Undefined when the station is cleared. */
  onChange: (station?: StationRecord) => void;
}

/** One of the two stations of a board. */
export const LiveStationBox = ({
  station,
  placeholder,
  searchButtonSRLabel,
  hasError,
  error,
  onChange,
}: LiveStationBoxProps) => {
  const formatMessage = useFormatMessage();
  // A station with an empty name is treated as not chosen: the placeholder is shown and there is
  // no clear button. That button stands outside the picker, so pressing it clears the station
  // without opening the list.
  return (
    <>
      <Box $hasError={hasError}>
        <Picker>
          <SelectStationModal
            excludeGroupStations
            searchButtonSRLabel={searchButtonSRLabel}
            onSelectStation={onChange}
          >
            <Trigger>
              <Name $isChosen={Boolean(station?.name)}>{station?.name || placeholder}</Name>
            </Trigger>
          </SelectStationModal>
        </Picker>
        {station && Boolean(station.name) && (
          <Clear
            role="button"
            aria-label={formatMessage('liveTab.clearStation.sr', { station: station.name })}
            hitSlop={15}
            onPress={() => onChange(undefined)}
          >
            <Cross width={16} height={16} />
          </Clear>
        )}
      </Box>
      {error && (
        <ErrorBox role="alert">
          <ErrorText>{error}</ErrorText>
        </ErrorBox>
      )}
    </>
  );
};

/** For the swap button, which covers the end of both boxes. */
const SWAP_BUTTON_SPACE = 62;

/**
 * The right padding keeps the name and the clear button out from under the swap button. Without an
 * error the spread adds nothing, and all four corners stay round.
 */
const Box = styled.View<{ $hasError: boolean }>(({ theme: { semantic }, $hasError }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 52,
  paddingRight: SWAP_BUTTON_SPACE,
  borderWidth: 2,
  borderColor: $hasError
    ? semantic.background.banner.negative
    : semantic.background.textField.primary,
  borderRadius: semantic.radius.s,
  ...($hasError && { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 }),
  backgroundColor: semantic.background.textField.primary,
}));

const Picker = styled.View({ flex: 1 });

/**
 * With the border of 2 above and below, a height of 48 fills the 52 of `Box`, so the whole height
 * of the box opens the picker.
 */
const Trigger = styled.View(({ theme }) => ({
  justifyContent: 'center',
  minHeight: 48,
  paddingVertical: theme.paddings.xs,
  paddingHorizontal: theme.paddings.sm2,
}));

/**
 * The placeholder gets the weaker colour, so that it does not look like a chosen station.
 */
const Name = styled(BaseText)<{ $isChosen: boolean }>(({ theme, $isChosen }) => ({
  color: $isChosen ? theme.semantic.text.primary : theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md1,
}));

/**
 * The drawn size is 30 by 30, and the `hitSlop` of 15 on each side lets the touch area grow up to
 * 60 by 60.
 */
const Clear = styled.Pressable({
  alignItems: 'center',
  justifyContent: 'center',
  width: 30,
  height: 30,
});

/**
 * Continues `Box` downwards: it rounds the lower corners that the box gives up and keeps the same
 * space free on the right.
 */
const ErrorBox = styled.View(({ theme }) => ({
  paddingVertical: theme.paddings.xs3,
  paddingLeft: theme.paddings.sm2,
  paddingRight: SWAP_BUTTON_SPACE,
  borderBottomLeftRadius: theme.semantic.radius.s,
  borderBottomRightRadius: theme.semantic.radius.s,
  backgroundColor: theme.semantic.background.banner.negative,
}));

const ErrorText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.negativeBold,
  fontSize: theme.fontSizes.sm5,
}));
