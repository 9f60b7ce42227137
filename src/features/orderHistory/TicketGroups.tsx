import type { ReactNode } from 'react';
import { Badge } from '@/components/layout/Badge';
import { CardRailcard, CardText } from '@/components/tickets/cardElements';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { FareOrder } from '@/model/order/FareOrder';
import type { TicketOrder } from '@/model/order/TicketOrder';
import type { TicketGroup } from '@/model/order/ticketGroups';
import { getPriceParts } from '@/model/price';
import { styled } from '@/theme/styled';
import { StrongText } from './journey/journeyElements';

interface TicketGroupsProps {
  fare: FareOrder;
  /** What follows the price of a group, given its first ticket. */
  renderEnd?: (ticket: TicketOrder) => ReactNode;
}

/** Who travelled and what it cost; tickets that are alike share a line. */
export const TicketGroups = ({ fare, renderEnd }: TicketGroupsProps) =>
  fare.groupedTickets().map((group) => {
    const [ticket] = group.tickets;
    return (
      ticket && (
        <Line key={ticket.id}>
          <Passengers group={group} isFlexi={fare.isFlexi()} />
          {ticket.railcard && <CardRailcard name={ticket.railcard.name} />}
          <End>
            {ticket.isRefunded ? <Refunded /> : <Price pence={group.groupedPrice} />}
            {renderEnd?.(ticket)}
          </End>
        </Line>
      )
    );
  });

const Passengers = ({ group, isFlexi }: { group: TicketGroup; isFlexi: boolean }) => {
  const { passengerAdultsNum, passengerChildrenNum } = group;
  const kind = passengerAdultsNum ? 'adult' : 'child';
  return (
    <CardText>
      {useFormatMessage()(`menuScreen.orderHistory.passenger.${kind}`, {
        passengerNum: isFlexi ? 1 : passengerAdultsNum || passengerChildrenNum,
      })}
    </CardText>
  );
};

const Refunded = () => (
  <Badge
    variant="info"
    fontSize={13}
    label={useFormatMessage()('menuScreen.orderDetails.refunded')}
  />
);

const Price = ({ pence }: { pence: number }) => {
  const { whole, decimal } = getPriceParts(pence);
  return (
    <StrongText>
      {useFormatMessage()('menuScreen.orderHistory.price', {
        whole,
        decimal: String(decimal).padStart(2, '0'),
      })}
    </StrongText>
  );
};

const Line = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const End = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  marginLeft: 'auto',
}));
