import { CardPart, CardText } from '@/components/tickets/cardElements';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { FareOrder } from '@/model/order/FareOrder';
import type { Order } from '@/model/order/Order';
import { JourneyCard, type JourneyCardProps } from './JourneyCard';
import { OrderHeading } from './OrderHeading';
import { TicketGroups } from './TicketGroups';

interface TripItemProps extends JourneyCardProps {
  order: Order;
  /** The trip's place in the order, from 0. */
  itemNumber: number;
}

/** A trip in the list of past orders. */
export const TripItem = ({ order, trip, itemNumber, onJourneyPress }: TripItemProps) => {
  const fare = trip.getOutwardFare();
  return (
    <CardPart>
      {itemNumber === 0 && <OrderHeading order={order} />}
      {fare?.outwardJourney && <ValidDates fare={fare} />}
      <JourneyCard trip={trip} onJourneyPress={onJourneyPress} />
      {fare && <TicketGroups fare={fare} />}
      <TicketTypeName fare={fare} />
    </CardPart>
  );
};

const ValidDates = ({ fare }: { fare: FareOrder }) => {
  const to = useFormatMessage()('menuScreen.orderDetails.to').trimStart();
  const { validFrom, validTo } = fare.outwardJourney ?? {};
  return (
    <CardText>
      {validFrom?.formatLongDate()}
      {fare.isSeason() && `\n${to}${validTo?.formatLongDate() ?? ''}`}
    </CardText>
  );
};

export const TicketTypeName = ({ fare }: { fare?: FareOrder }) => {
  const formatMessage = useFormatMessage();
  const ticketTypeName = fare?.ticketTypeCode?.name;
  return ticketTypeName ? (
    <CardText
      aria-label={formatMessage('menuScreen.orderHistory.ticketType.sr', { ticketTypeName })}
    >
      {ticketTypeName}
    </CardText>
  ) : null;
};
