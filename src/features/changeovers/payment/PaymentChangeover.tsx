import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { BaseText } from '@/components/text/BaseText';
import type { Routes } from '@/config/routes';
import { getQorbType } from '@/features/tickets/getQorbType';
import { useForceAppUpdate } from '@/features/versioning/useForceAppUpdate';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getFormattedPrice } from '@/model/price';
import { store } from '@/store/handle';
import { useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
import type { ChangeoversParameters } from '../changeoverParameters';
import { settle } from '../money/settlingRule';
import { Section, Subheading } from '../Section';
import {
  getChangeoversAdminFee,
  getChangeoversTicket,
  getChangeoversTicketClassOption,
} from '../selectors';
import { TicketBriefCard } from '../ticketBrief/TicketBriefCard';
import { ChangeoverPaymentModal } from './ChangeoverPaymentModal';
import { NewTicketCard } from './NewTicketCard';
import { PayForTicket } from './PayForTicket';
import { TakeRefund } from './TakeRefund';
import { useOwnDraft } from './useOwnDraft';
import { usePaymentOutcome } from './usePaymentOutcome';

type PaymentChangeoverProps = NativeStackScreenProps<
  ChangeoversParameters,
  typeof Routes.CHANGEOVERS_PAYMENT
>;

/** Pays for the new ticket, or takes back what it costs less. */
export const PaymentChangeover = ({ route }: PaymentChangeoverProps) => {
  const formatMessage = useFormatMessage();
  const { currentTicket, changeoverId, ...choice } = route.params;
  const draft = useOwnDraft(changeoverId);
  const adminFee = useSelector(getChangeoversAdminFee);
  // The other tab may search for something else while this ticket is being paid.
  const [{ option, classOption }] = useState(() => ({
    option: getChangeoversTicket(store.getState(), choice),
    classOption: getChangeoversTicketClassOption(store.getState(), choice),
  }));
  const { isRefund, amount } = settle({ difference: draft?.difference, adminFee });
  useForceAppUpdate();
  usePaymentOutcome({ isRefund, isOwn: draft !== undefined });

  if (!currentTicket || !option || !classOption || !draft) {
    return null;
  }
  return (
    <Screen
      title={formatMessage('changeover.options.header.title')}
      titleSRLabel={formatMessage('changeover.options.header.title.sr.paymentDetails')}
    >
      <ChangeoverPaymentModal />
      <Section title={formatMessage('changeover.options.title.currentSeasonTicket')}>
        <TicketBriefCard qorb={currentTicket} />
      </Section>
      <Section
        title={formatMessage('changeover.options.title.changeoverGenericTicket', {
          ticketType: getQorbType(currentTicket),
        })}
      >
        <NewTicketCard
          currentTicket={currentTicket}
          option={option}
          classType={choice.classType}
          draft={draft}
          adminFee={adminFee}
        />
      </Section>
      <Column>
        {!isRefund && (
          <Row>
            <Subheading role="heading">{formatMessage('planScreen.payment.section')}</Subheading>
            <Free>{formatMessage('planScreen.payment.bookingFree')}</Free>
          </Row>
        )}
        <Card>
          <Row>
            <Subheading>
              {formatMessage(
                isRefund
                  ? 'changeover.options.payment.totalRefundAmount'
                  : 'changeover.options.payment.total',
              )}
            </Subheading>
            <Total>{getFormattedPrice(amount)}</Total>
          </Row>
          {isRefund ? (
            <TakeRefund changeoverId={draft.id} />
          ) : (
            <PayForTicket key={draft.id} changeoverId={draft.id} amount={amount} />
          )}
        </Card>
      </Column>
    </Screen>
  );
};

const Column = styled.View(({ theme }) => ({ gap: theme.margins.md }));

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
}));

const Free = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
  fontStyle: 'italic',
}));

const Total = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.lg5,
  fontWeight: 700,
}));
