import { View } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { FulfilmentType } from '@/config/orders';
import { useOrder } from '@/features/order/useOrder';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getPriceUtil } from '@/model/price';
import { styled } from '@/theme/styled';
import { Price, SummaryText } from './summaryElements';

const deliveryNames: Readonly<Record<string, MessageId | undefined>> = {
  [FulfilmentType.E_TICKET]: 'planScreen.fulfilment.eticket',
  [FulfilmentType.SMARTCARD]: 'planScreen.fulfilment.smartcard',
  [FulfilmentType.QORB]: 'planScreen.fulfilment.qorb',
  [FulfilmentType.COLLECTION]: 'planScreen.fulfilment.collection',
};

interface OrderTotalProps {
  /** A code of `FulfilmentType`. */
  fulfilmentMethod?: string;
  /** Of the delivery, in pence. */
  price?: number;
}

/** How the open order is delivered, and what it costs. */
export const OrderTotal = ({ fulfilmentMethod = '', price }: OrderTotalProps) => {
  const formatMessage = useFormatMessage();
  const { totalPrice } = useOrder();
  const total = `£${getPriceUtil(totalPrice)}`;
  return (
    <View>
      <Row>
        <SummaryText>
          {formatMessage(deliveryNames[fulfilmentMethod] ?? 'planScreen.fulfilment.other')}
        </SummaryText>
        {price ? (
          <Price pence={price} />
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
