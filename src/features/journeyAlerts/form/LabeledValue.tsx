import type { ReactNode } from 'react';
import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';

interface LabeledValueProps {
  label: string;
  /** A text gets the row's style; an element is shown as it is. */
  value: ReactNode;
}

/** One row of a card, read as a whole by screen readers. */
export const LabeledValue = ({ label, value }: LabeledValueProps) => (
  <Row accessible>
    <Label>{label}</Label>
    {typeof value === 'string' ? <Value>{value}</Value> : value}
  </Row>
);

const Row = styled.View({ flexDirection: 'row', alignItems: 'center' });

const Label = styled(BaseText)(({ theme }) => ({
  width: 140,
  color: theme.faultReporting.lightTextColor,
  fontSize: theme.fontSizes.md,
}));

const Value = styled(BaseText)(({ theme }) => ({
  flex: 1,
  color: theme.faultReporting.mainTextColor,
  fontSize: theme.fontSizes.md2,
}));
