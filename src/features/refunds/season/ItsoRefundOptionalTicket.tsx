import { useState } from 'react';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { Badge } from '@/components/layout/Badge';
import { VariantText } from '@/components/text/VariantText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { FareOrder } from '@/model/order/FareOrder';
import type { TicketOrder } from '@/model/order/TicketOrder';
import type { Calculation } from '@/model/refunds/Calculation';
import { useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { FareInfo } from '../FareInfo';
import { LinkText } from '../LinkText';
import { AmountRow, RefundCard, useFormatAmount } from '../refundElements';
import { createGetRefundDetailsCalculationByTicketIdSelector } from '../refundSelectors';
import { TicketAmountPriceDetails } from '../TicketAmountPriceDetails';
import type { OnTicketChange } from '../useTicketChange';
import { ItsoRefundSummary } from './ItsoRefundSummary';

interface ItsoRefundOptionalTicketProps {
  ticket: TicketOrder;
  fare: FareOrder;
  isSelected: boolean;
  /** Without it, the ticket cannot be chosen. */
  onChange?: OnTicketChange;
}

const describeUse = (ticket: TicketOrder, calculation?: Calculation) => {
  if (ticket.isRefunded) {
    return 'refunded';
  }
  if (calculation?.totalUsed === 0) {
    return 'unused';
  }
  return calculation?.totalUsed === calculation?.originalAmount ? 'used' : 'partlyUsed';
};

/** One of several tickets on a smartcard, with what is left of its value. */
export const ItsoRefundOptionalTicket = ({
  ticket,
  fare,
  isSelected,
  onChange,
}: ItsoRefundOptionalTicketProps) => {
  const formatMessage = useFormatMessage();
  const formatAmount = useFormatAmount();
  const calculation = useSelector(createGetRefundDetailsCalculationByTicketIdSelector(ticket.id));
  const isFlexi = fare.isFlexi();
  const labels = 'menuScreen.refunds.ticket.label';
  const amount = formatAmount(calculation?.refundAmount ?? 0);
  const { adults, passenger, railcard } = ticket;
  return (
    <RefundCard>
      <Row>
        <Name variant="titleMedium">{fare.ticketTypeCode?.name}</Name>
        <Badge
          variant={ticket.isRefunded ? 'positive' : 'info'}
          fontSize={14}
          label={formatMessage(
            `menuScreen.refunds.summary.badge.${describeUse(ticket, calculation)}`,
          ).toUpperCase()}
        />
      </Row>
      {isFlexi && (
        <>
          <AmountRow
            label={formatMessage(`${labels}.validFrom`, { isFlexi })}
            amount={fare.getValidFrom()?.formatLongDate() ?? ''}
          />
          <AmountRow
            label={formatMessage(`${labels}.validUntil`, { isFlexi })}
            amount={fare.getValidTo()?.formatLongDate() ?? ''}
          />
        </>
      )}
      <FareInfo fare={fare} hideTime />
      <Row>
        <Name>
          <TicketAmountPriceDetails adults={adults} passenger={passenger} railCard={railcard}>
            {ticket.children}
          </TicketAmountPriceDetails>
        </Name>
        <VariantText variant="titleMedium">{amount}</VariantText>
        {!ticket.isRefunded && onChange && (
          <FormCheckboxInput
            value={isSelected}
            onValueChange={(value) => onChange(fare, ticket, value)}
            accessibilityLabel={[fare.ticketTypeCode?.name, passenger?.name, amount]
              .filter(Boolean)
              .join(', ')}
          />
        )}
      </Row>
      {calculation && <Breakdown calculation={calculation} isFlexi={isFlexi} />}
    </RefundCard>
  );
};

const Breakdown = ({ calculation, isFlexi }: { calculation: Calculation; isFlexi: boolean }) => {
  const formatMessage = useFormatMessage();
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <Toggle
        role="button"
        aria-expanded={isVisible}
        hitSlop={10}
        onPress={() => setIsVisible(!isVisible)}
      >
        <LinkText variant="linkMedium">
          {formatMessage('menuScreen.refunds.ticket.button.refundBreakdown', { isVisible })}
        </LinkText>
      </Toggle>
      {isVisible && (
        <ItsoRefundSummary
          subTotal={calculation.originalAmount}
          valueUsed={calculation.totalUsed}
          durationUsed={calculation.durationUsed?.days}
          total={calculation.refundAmount}
          useAvailableForRefund
          isMultiSmartcardOrder
          hasFlexiFare={isFlexi}
        />
      )}
    </>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Name = styled(VariantText)({ flex: 1 });

const Toggle = styled.Pressable({ alignSelf: 'flex-start' });
