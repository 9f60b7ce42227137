import { CardText } from '@/components/tickets/cardElements';
import { ORDER_PAYMENT_KEY } from '@/config/payments';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { PaymentEntry } from '@/model/order/Payments';
import { getFormattedPrice } from '@/model/price';
import { styled } from '@/theme/styled';
import { isCardPayment, PaymentIcon } from './PaymentIcon';

const names: Readonly<Record<string, MessageId | undefined>> = {
  [ORDER_PAYMENT_KEY.PAY_PAL]: 'menuScreen.orderDetails.payPal',
  [ORDER_PAYMENT_KEY.APPLE_PAY]: 'menuScreen.orderDetails.applePay',
  [ORDER_PAYMENT_KEY.GOOGLE_PAY]: 'menuScreen.orderDetails.googlePay',
  [ORDER_PAYMENT_KEY.WARRANTS]: 'menuScreen.orderDetails.eVouchers',
};

interface PaymentItemProps {
  paymentMethod: PaymentEntry;
  paymentMethodName: ORDER_PAYMENT_KEY;
  /** Shows what was given back in place of what was paid. */
  isRefunded: boolean;
}

export const PaymentItem = ({ paymentMethod, paymentMethodName, isRefunded }: PaymentItemProps) => {
  const formatMessage = useFormatMessage();
  const { pan, cardPan, amount, amountRefunded } = paymentMethod;
  const name = names[paymentMethodName];
  const cardNumber = isCardPayment(paymentMethodName) && (pan || `**** **** **** ${cardPan ?? ''}`);
  return (
    <PaymentRow>
      <PaymentIcon paymentMethod={paymentMethod} paymentMethodName={paymentMethodName} />
      <CardText>{name ? formatMessage(name) : cardNumber}</CardText>
      <Amount>{getFormattedPrice(isRefunded ? amountRefunded : amount)}</Amount>
    </PaymentRow>
  );
};

export const PaymentRow = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

export const Amount = styled(CardText)({ marginLeft: 'auto' });
