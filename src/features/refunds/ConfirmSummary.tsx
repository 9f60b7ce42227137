import { BannerPanel } from '@/components/status/BannerPanel';
import { VariantText } from '@/components/text/VariantText';
import { BannerState } from '@/config/home';
import { ORDER_PAYMENT_KEY } from '@/config/payments';
import { PaymentIcon } from '@/features/orderHistory/payments/PaymentIcon';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Order } from '@/model/order/Order';
import type { PaymentEntry } from '@/model/order/Payments';
import { styled } from '@/theme/styled';
import { useFormatAmount } from './refundElements';
import { shareRefund } from './refundFigures';

const testIds: Readonly<Partial<Record<ORDER_PAYMENT_KEY, string>>> = {
  [ORDER_PAYMENT_KEY.APPLE_PAY]: 'APPLE_PAY',
  [ORDER_PAYMENT_KEY.GOOGLE_PAY]: 'GOOGLE_PAY',
  [ORDER_PAYMENT_KEY.PAY_PAL]: 'PAYPAL',
};

const findMethod = ({ payments }: Order, payment: PaymentEntry) =>
  Object.values(ORDER_PAYMENT_KEY).find((method) => payments?.[method]?.includes(payment)) ??
  ORDER_PAYMENT_KEY.CARDS;

interface ConfirmSummaryProps {
  order: Order;
  /** In pence, as is `voucherAmount`. */
  amount: number;
  voucherAmount: number;
}

/** What comes back to which payment. */
export const ConfirmSummary = ({ order, amount, voucherAmount }: ConfirmSummaryProps) => {
  const formatMessage = useFormatMessage();
  return (
    <Rows>
      <BannerPanel
        bannerState={BannerState.INFO_TRANSPARENT}
        centerIcon={false}
        title={formatMessage('menuScreen.refunds.warning.refundToOriginal')}
        testId="REFUNDS_CONFIRMATION_SUMMARY"
      />
      {(order.hasVoucherPayment() || voucherAmount > 0) && (
        <Row>
          <Name>{formatMessage('menuScreen.refund.voucher')}</Name>
          <Amount pence={voucherAmount} testId="VOUCHERS" />
        </Row>
      )}
      {shareRefund(order, amount).map(({ payment, amount: share }, index) => (
        <PaymentDetails
          key={payment.id ?? index}
          details={payment}
          method={findMethod(order, payment)}
          amount={share}
        />
      ))}
    </Rows>
  );
};

interface PaymentDetailsProps {
  details: PaymentEntry;
  method: ORDER_PAYMENT_KEY;
  amount: number;
}

const PaymentDetails = ({ details, method, amount }: PaymentDetailsProps) => {
  const { pan, cardPan, paypalAccount } = details;
  const mask = useFormatMessage()('menuScreen.refund.cardMask', { pan: pan || cardPan });
  return (
    <Row>
      <PaymentIcon paymentMethod={details} paymentMethodName={method} />
      <Name>{method === ORDER_PAYMENT_KEY.PAY_PAL ? paypalAccount : mask}</Name>
      <Amount pence={amount} testId={testIds[method] ?? 'CARD'} />
    </Row>
  );
};

const Amount = ({ pence, testId }: { pence: number; testId: string }) => (
  <VariantText variant="titleMedium" testID={`REFUNDS_DAY_SUMMARY_${testId}_AMOUNT`}>
    {useFormatAmount()(pence)}
  </VariantText>
);

const Rows = styled.View(({ theme }) => ({ gap: theme.margins.sm2 }));

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Name = styled(VariantText).attrs(() => ({ variant: 'bodyMedium' as const }))({ flex: 1 });
