import type { ReactNode } from 'react';
import { BaseText } from '@/components/text/BaseText';
import { useIsCramped } from '@/components/text/useIsCramped';
import { styled } from '@/theme/styled';

interface LabeledValueProps {
  label: string;
  /** A text gets the row's style; an element is shown as it is. */
  value: ReactNode;
}

/** Room for card, label and the value's longest word, as an e-mail address is one. */
const getNeededWidth = (value: ReactNode) => {
  const words = typeof value === 'string' ? value.split(' ') : [];
  return Math.max(340, ...words.map((word) => 210 + 9.5 * word.length));
};

/** One row of a card, read as a whole by screen readers. */
export const LabeledValue = ({ label, value }: LabeledValueProps) => {
  const isCramped = useIsCramped(getNeededWidth(value));
  return (
    <Row accessible $isStacked={isCramped}>
      <Label $isStacked={isCramped}>{label}</Label>
      {typeof value === 'string' ? <Value $isStacked={isCramped}>{value}</Value> : value}
    </Row>
  );
};

const Row = styled.View<{ $isStacked: boolean }>(({ $isStacked }) =>
  $isStacked ? {} : { flexDirection: 'row', alignItems: 'center' },
);

const Label = styled(BaseText)<{ $isStacked: boolean }>(({ theme, $isStacked }) => ({
  width: $isStacked ? undefined : 140,
  flexShrink: 0,
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
}));

const Value = styled(BaseText)<{ $isStacked: boolean }>(({ theme, $isStacked }) => ({
  flex: $isStacked ? undefined : 1,
  minWidth: 0,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
}));
