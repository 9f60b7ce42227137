import { View } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { Price, SummaryText } from './summaryElements';

interface TotalLinesProps {
  /** Its name. */
  delivery: string;
  /** In pence. */
  deliveryPrice?: number;
  /** With its currency; empty while it is not known. */
  total: string;
}

/** How a purchase is delivered, and what it costs. */
export const TotalLines = ({ delivery, deliveryPrice, total }: TotalLinesProps) => {
  const formatMessage = useFormatMessage();
  return (
    <View>
      <Row>
        <SummaryText>{delivery}</SummaryText>
        {deliveryPrice ? (
          <Price pence={deliveryPrice} />
        ) : (
          <SummaryText>{formatMessage('planScreen.fulfilment.price.free')}</SummaryText>
        )}
      </Row>
      <Row>
        <SummaryText $isStrong>{formatMessage('planScreen.orderTotal')}</SummaryText>
        <Total>{total}</Total>
      </Row>
    </View>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
  minHeight: 32,
}));

const Total = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.lg5,
  fontWeight: 700,
}));
