import { View } from 'react-native';
import { CardRailcard, CardText } from '@/components/tickets/cardElements';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { FareOrder } from '@/model/order/FareOrder';

interface TicketPassengersProps {
  fare: FareOrder;
  plusBusFares: readonly FareOrder[];
}

/** Who travels, with which railcards and on which buses. */
export const TicketPassengers = ({ fare, plusBusFares }: TicketPassengersProps) => {
  const formatMessage = useFormatMessage();
  const countOf = (passengers: number) => (fare.isSeason() ? Math.min(passengers, 1) : passengers);
  const groups = [
    { id: 'adults', spokenId: 'tickets.adultAmount.sr', count: countOf(fare.adults()) },
    { id: 'children', spokenId: 'tickets.childAmount.sr', count: countOf(fare.children()) },
  ] as const;
  const present = groups.filter(({ count }) => count > 0);
  return (
    <View>
      <CardText
        aria-label={present
          .map(({ spokenId, count }) => formatMessage(spokenId, { count }))
          .join(', ')}
      >
        {present
          .map(({ id, count }) => formatMessage(`planScreen.favourites.${id}`, { count }))
          .join(', ')}
      </CardText>
      {fare.getGroupedRailcards().map(({ code, name, count }) => (
        <CardRailcard key={code} name={name} count={count} />
      ))}
      {plusBusFares.map(({ fareId, origin }) => (
        <CardText key={fareId}>
          {[fare.passengers(), 'x', origin?.name, formatMessage('ticket.plusBus')].join(' ')}
        </CardText>
      ))}
    </View>
  );
};
