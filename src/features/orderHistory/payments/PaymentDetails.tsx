import { CardText } from '@/components/tickets/cardElements';
import { ORDER_PAYMENT_KEY } from '@/config/payments';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Order } from '@/model/order/Order';
import { getFormattedPrice } from '@/model/price';
import { styled } from '@/theme/styled';
import { Amount, PaymentItem, PaymentRow } from './PaymentItem';
import { usePaymentFigures } from './usePaymentFigures';

/** How an order was paid or, once all of it is refunded, what came back to which payment. */
export const PaymentDetails = ({ order }: { order: Order }) => {
  const formatMessage = useFormatMessage();
  const figures = usePaymentFigures(order);
  if (figures.isLoading) {
    return null;
  }
  const { isRefunded, payments, total, adminFee, amountRefunded } = figures;
  const free = formatMessage('menuScreen.orderDetails.delivetyPrice.free');
  const { displayName, price: deliveryPrice } = order.delivery ?? {};
  return (
    <Section>
      <Title role="heading">
        {formatMessage(
          isRefunded
            ? 'menuScreen.orderDetails.refundDetails.title'
            : 'menuScreen.orderDetails.paymentDetails.title',
        )}
      </Title>
      <Box>
        {Object.values(ORDER_PAYMENT_KEY).flatMap((method) =>
          (payments?.[method] ?? []).map((payment, index) => (
            <PaymentItem
              key={`${method}${payment.id ?? index}`}
              paymentMethod={payment}
              paymentMethodName={method}
              isRefunded={isRefunded}
            />
          )),
        )}
        <Figure
          name={displayName}
          amount={deliveryPrice ? getFormattedPrice(deliveryPrice) : free}
        />
        <Divider />
        <PaymentRow>
          <Total>{formatMessage('menuScreen.orderDetails.orderTotal.title')}</Total>
          <TotalAmount>{getFormattedPrice(total)}</TotalAmount>
        </PaymentRow>
        {adminFee !== undefined && (
          <Figure
            name={formatMessage('menuScreen.orderDetails.adminFee')}
            amount={adminFee ? getFormattedPrice(adminFee) : free}
          />
        )}
        {amountRefunded !== undefined && (
          <Figure
            name={formatMessage('menuScreen.orderDetails.amountRefunded')}
            amount={amountRefunded ? getFormattedPrice(amountRefunded) : '£0'}
          />
        )}
      </Box>
    </Section>
  );
};

const Figure = ({ name, amount }: { name?: string; amount: string }) => (
  <PaymentRow>
    <CardText>{name}</CardText>
    <Amount>{amount}</Amount>
  </PaymentRow>
);

const Section = styled.View(({ theme }) => ({ gap: theme.margins.sm }));

const Title = styled(CardText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
}));

const Box = styled.View(({ theme }) => ({
  gap: theme.margins.sm2,
  padding: theme.paddings.sm2,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
}));

const Divider = styled.View(({ theme }) => ({
  height: 1,
  backgroundColor: theme.semantic.line.primary,
}));

const Total = styled(CardText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontWeight: 700,
}));

const TotalAmount = styled(Total)({ marginLeft: 'auto' });
