/*
 * Draws one station field and wraps it in the station search, so that the whole box is the
 * trigger. The parent owns the station and the error state; the box only turns them into text and
 * colours.
 */
import {
  SelectStationModal,
  type SelectStationModalProps,
} from '@/components/stations/SelectStationModal';
import { BaseText } from '@/components/text/BaseText';
import type { StationRecord } from '@/model/Station';
import { Cross } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';

/**
 * The box supplies the children itself. The other props of the search pass through unchanged,
 * among them the ref with which a parent opens it.
 */
type PlanAndBuyStationBoxProps = Omit<SelectStationModalProps, 'children'> & {
  station?: StationRecord;
  placeholder: string;
  hasError: boolean;
  /** Whether a banner is attached below the box. */
  hasBanner?: boolean;
};

/** The origin or the destination; a press opens the station search. */
export const PlanAndBuyStationBox = ({
  station,
  placeholder,
  hasError,
  hasBanner = false,
  ...picker
}: PlanAndBuyStationBoxProps) => (
  <SelectStationModal {...picker}>
    <Box $hasError={hasError} $hasBanner={hasBanner}>
      <Name $isChosen={Boolean(station?.name)}>{station?.name || placeholder}</Name>
      {station?.name && <Cross width={16} height={16} />}
    </Box>
  </SelectStationModal>
);

/**
 * The border keeps its width of 2 without an error and just takes the colour of the box, so
 * nothing moves when an error appears.
 */
const Box = styled.View<{ $hasError: boolean; $hasBanner: boolean }>(
  ({ theme: { semantic, paddings, margins }, $hasError, $hasBanner }) => ({
    flexDirection: 'row',
    alignItems: 'center',
    gap: margins.xs,
    minHeight: 52,
    paddingVertical: paddings.xs,
    paddingLeft: paddings.sm2,
    // Leaves room for the swap button, which covers the end of the box.
    paddingRight: 62,
    borderWidth: 2,
    borderColor: $hasError
      ? semantic.background.banner.negative
      : semantic.background.textField.primary,
    borderRadius: 6,
    ...($hasBanner && { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 }),
    backgroundColor: semantic.background.textField.primary,
  }),
);

/**
 * Shrinks so that a long name leaves room for the cross.
 */
const Name = styled(BaseText)<{ $isChosen: boolean }>(({ theme, $isChosen }) => ({
  flexShrink: 1,
  color: $isChosen ? theme.semantic.text.primary : theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md1,
}));
