import { BaseText } from '@/components/text/BaseText';
import { getPriceUtil } from '@/model/price';
import { Cart } from '@/theme/icons/payment';
import { Return } from '@/theme/icons/tickets';
import { styled } from '@/theme/styled';

interface OverallPriceProps {
  label: string;
  /** The price of both journeys in pence. */
  price: number;
  /** True if both fares have been chosen, not only the outward one. */
  isTotal: boolean;
}

export const OverallPrice = ({ label, price, isTotal }: OverallPriceProps) => (
  <Row>
    {isTotal ? <Cart width={14} height={14} /> : <QuarterTurned width={16} height={16} />}
    <Text>{`${label.trimEnd()} £${getPriceUtil(price)}`}</Text>
  </Row>
);

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  alignSelf: 'flex-end',
  justifyContent: 'flex-end',
  gap: theme.margins.xxs2,
  marginTop: theme.margins.xs,
}));

const QuarterTurned = styled(Return)({ transform: [{ rotate: '90deg' }] });

const Text = styled(BaseText)(({ theme }) => ({
  flexShrink: 1,
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm3,
  textAlign: 'right',
}));
