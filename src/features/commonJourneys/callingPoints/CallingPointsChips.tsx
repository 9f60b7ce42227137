/*
 * Draws two chips, one with the duration and one with the operator's icon and name. They are
 * hidden from screen readers, so whatever screen uses them has to speak the same facts elsewhere.
 */
import { ServiceType } from '@/components/journeys/ServiceType';
import { BoldText } from '@/components/text/presets';
import { styled } from '@/theme/styled';

interface CallingPointsChipsProps {
  duration: string;
  /**
   * If missing or empty, the second chip holds the icon alone.
   */
  operatorName?: string;
  operatorCode?: string;
  legMode?: string;
}

/** How long the ride takes, and with whom. The screen's title speaks it. */
export const CallingPointsChips = ({
  duration,
  operatorName,
  operatorCode,
  legMode,
}: CallingPointsChipsProps) => (
  <Chips aria-hidden>
    <Chip>
      <BoldText>{duration}</BoldText>
    </Chip>
    <Chip>
      <ServiceType legMode={legMode} operatorCode={operatorCode} />
      {Boolean(operatorName) && <Operator>{operatorName}</Operator>}
    </Chip>
  </Chips>
);

const Chips = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'flex-end',
  gap: theme.margins.xs1,
}));

/**
 * May shrink, so that a long name stays within the row instead of pushing the chip past its edge.
 */
const Chip = styled.View(({ theme }) => ({
  flexShrink: 1,
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
  paddingVertical: theme.paddings.xs,
  paddingHorizontal: theme.paddings.sm,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.badge.info,
}));

/**
 * Has to shrink along with its chip, or the text would keep its full width and overflow.
 */
const Operator = styled(BoldText)({ flexShrink: 1 });
