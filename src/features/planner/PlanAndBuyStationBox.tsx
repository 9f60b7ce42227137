import {
  SelectStationModal,
  type SelectStationModalProps,
} from '@/components/stations/SelectStationModal';
import { BaseText } from '@/components/text/BaseText';
import type { StationRecord } from '@/model/Station';
import { Cross } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';

type PlanAndBuyStationBoxProps = Omit<SelectStationModalProps, 'children'> & {
  station?: StationRecord;
  placeholder: string;
  hasError: boolean;
  /** A banner hangs under the box. */
  hasBanner?: boolean;
};

/** One end of the journey, pressed to search for another station. */
export const PlanAndBuyStationBox = ({
  station,
  placeholder,
  hasError,
  hasBanner = false,
  ...picker
}: PlanAndBuyStationBoxProps) => (
  <SelectStationModal {...picker}>
    <Box $hasError={hasError} $hasBanner={hasBanner}>
      <Name $isChosen={Boolean(station?.name)} numberOfLines={2}>
        {station?.name || placeholder}
      </Name>
      {station?.name && <Cross width={16} height={16} />}
    </Box>
  </SelectStationModal>
);

const Box = styled.View<{ $hasError: boolean; $hasBanner: boolean }>(
  ({ theme: { semantic, paddings, margins }, $hasError, $hasBanner }) => ({
    flexDirection: 'row',
    alignItems: 'center',
    gap: margins.xs,
    minHeight: 52,
    paddingVertical: paddings.xs,
    paddingLeft: paddings.sm2,
    // The swap button lies over the end of the box.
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

const Name = styled(BaseText)<{ $isChosen: boolean }>(({ theme, $isChosen }) => ({
  flexShrink: 1,
  color: $isChosen ? theme.semantic.text.primary : theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md1,
}));
