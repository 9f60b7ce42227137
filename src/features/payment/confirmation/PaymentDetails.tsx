import { Collapsible } from '@/components/tabs/Collapsible';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { PaymentEntry, Payments } from '@/model/order/Payments';
import { getFormattedPrice } from '@/model/price';
import { styled } from '@/theme/styled';
import { SummaryText } from '../summary/summaryElements';
import { Column, Row, Section } from './confirmationElements';

const texts = 'planScreen.paymentConfirmation.paymentDetails';

const hideCardNumber = (pan = '') => `**** **** **** ${pan.slice(-4)}`;

const sumOf = (payments: readonly PaymentEntry[] = []) =>
  payments.reduce((sum, { amount }) => sum + amount, 0);

/** What was paid by which means. */
export const PaymentDetails = ({ payments }: { payments?: Payments }) => {
  const formatMessage = useFormatMessage();
  const card = payments?.hostedCards?.[0];
  const payPal = payments?.paypal?.[0];
  const applePay = payments?.applePay?.[0];
  const googlePay = payments?.googlePay?.[0];
  const email = payPal?.paypalAccount;
  const rows = [
    {
      amount: card?.amount,
      title: formatMessage(`${texts}.card`),
      details: hideCardNumber(card?.cardPan),
    },
    { amount: payPal?.amount, title: formatMessage(`${texts}.paypal`, { email }), details: email },
    {
      amount: applePay?.amount,
      title: `${formatMessage(`${texts}.applepay`)} ${hideCardNumber(applePay?.pan)}`,
    },
    {
      amount: googlePay?.amount,
      title: `${formatMessage(`${texts}.googlepay`)} ${hideCardNumber(googlePay?.pan)}`,
    },
    { amount: sumOf(payments?.warrants), title: formatMessage(`${texts}.vouchers`) },
  ].filter(({ amount = 0 }) => amount > 0);

  return (
    <Section>
      <Collapsible heading={formatMessage(texts)} centerHeading={false} hasBorders={false}>
        <Rows>
          {rows.map(({ amount, title, details }) => (
            <Row key={title}>
              <Column>
                <SummaryText>{title}</SummaryText>
                {details && <SummaryText>{details}</SummaryText>}
              </Column>
              <SummaryText $isStrong>{getFormattedPrice(amount)}</SummaryText>
            </Row>
          ))}
        </Rows>
      </Collapsible>
    </Section>
  );
};

const Rows = styled.View(({ theme }) => ({ gap: theme.margins.sm, paddingTop: theme.paddings.xs }));
