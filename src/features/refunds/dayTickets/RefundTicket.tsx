import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { Badge } from '@/components/layout/Badge';
import { VariantText } from '@/components/text/VariantText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { TicketOrder } from '@/model/order/TicketOrder';
import { styled } from '@/theme/styled';
import { useFormatAmount } from '../refundElements';
import { TicketAmountPriceDetails } from '../TicketAmountPriceDetails';

export type SelectTicket = (ticket: TicketOrder, isSelected: boolean) => void;

interface RefundTicketProps {
  ticket: TicketOrder;
  isSelected: boolean;
  isUsed: boolean;
  disabled: boolean;
  /** Whether it is of an advance fare, which is never refunded. */
  isAdvanced: boolean;
  selectTicket: SelectTicket;
}

/** One ticket with a checkbox, or with the reason why it cannot be chosen. */
export const RefundTicket = (props: RefundTicketProps) => {
  const { adults, children, passenger, railcard } = props.ticket;
  return (
    <Row>
      <Passengers>
        <TicketAmountPriceDetails
          adults={adults}
          passenger={passenger}
          railCard={railcard?.code ? railcard : undefined}
        >
          {children}
        </TicketAmountPriceDetails>
      </Passengers>
      <TicketState {...props} />
    </Row>
  );
};

const TicketState = ({
  ticket,
  isSelected,
  isUsed,
  disabled,
  isAdvanced,
  selectTicket,
}: RefundTicketProps) => {
  const formatMessage = useFormatMessage();
  const formatAmount = useFormatAmount();
  const badges = 'menuScreen.refunds.summary.badge';
  if (isUsed || ticket.isRefunded) {
    return (
      <State testID="DAY_TICKET_IS_USED_OR_REFUNDED_BLOCK">
        <Badge
          variant={isUsed ? 'info' : 'positive'}
          fontSize={14}
          label={formatMessage(`${badges}.${isUsed ? 'used' : 'refunded'}`)}
        />
      </State>
    );
  }
  if (!ticket.isRefundable) {
    return (
      <State testID="DAY_TICKET_IS_NOT_REFUNDABLE_BLOCK">
        <Badge
          variant={isAdvanced ? 'negative' : 'notice'}
          fontSize={14}
          label={formatMessage(`${badges}.${isAdvanced ? 'notRefundable' : 'nonRefundable'}`)}
        />
      </State>
    );
  }
  const price = formatAmount(ticket.price);
  const owner = ticket.adults > 0 ? 'adult' : 'children';
  const passengers = formatMessage(`menuScreen.refunds.ticket.${owner}`, {
    count: ticket.adults || ticket.children,
  });
  return (
    <State testID="DAY_TICKET_IS_REFUNDABLE_BLOCK">
      <VariantText variant="titleMedium">{price}</VariantText>
      <FormCheckboxInput
        value={isSelected}
        onValueChange={(value) => selectTicket(ticket, value)}
        disabled={disabled}
        accessibilityLabel={[ticket.passenger?.name ?? passengers, price].join(', ')}
        testId="DAY_TICKET_CHECKBOX"
      />
    </State>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
  minHeight: 32,
}));

const Passengers = styled.View({ flexShrink: 1 });

const State = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));
