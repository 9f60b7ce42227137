/*
 * Fills a ticket card with the fare of one recent entry and puts a favourite button in its heart
 * slot. The buy-again handler and its busy and disabled flags pass through untouched to
 * TicketCard, so the buying state stays with the list that renders the cards. Each ticket group of
 * the fare becomes a Passengers block inside the card.
 */
import type { ComponentProps } from 'react';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { TicketGroup } from '@/model/order/ticketGroups';
import { FavouriteButton } from '../favourites/FavouriteButton';
import type { FavouriteTicket } from '../favourites/requests';
import { TicketCard, TicketCardRailcard, TicketCardText } from '../favourites/TicketCard';
import type { RecentEntry } from './recentEntries';

type RecentPurchaseCardProps = Pick<
  ComponentProps<typeof TicketCard>,
  'onBuyAgain' | 'isBuying' | 'isDisabled'
> & {
  entry: RecentEntry;
  favouriteTickets?: readonly FavouriteTicket[];
};

export const RecentPurchaseCard = ({
  entry: { fare, order },
  favouriteTickets,
  ...purchase
}: RecentPurchaseCardProps) => (
  <TicketCard
    {...purchase}
    origin={fare.origin?.name}
    destination={fare.destination?.name}
    heart={
      <FavouriteButton
        fare={fare}
        favouriteTickets={favouriteTickets}
        customOrder={order}
        onlyIcon
      />
    }
    isSeason={fare.isSeason()}
    isReturn={fare.isReturn()}
    ticketType={fare.ticketTypeCode?.name}
    period={fare.outwardJourney?.validityPeriod}
    fareClass={fare.fareClass()}
  >
    {fare.groupedTickets().map((group) => (
      <Passengers key={group.tickets[0]?.id} group={group} isFlexi={fare.isFlexi()} />
    ))}
  </TicketCard>
);

const Passengers = ({ group, isFlexi }: { group: TicketGroup; isFlexi: boolean }) => {
  const formatMessage = useFormatMessage();
  // Adults take precedence: 2 adults give the adult text with 2, while 0 adults and 3 children
  // give the child text with 3. A flexi fare shows 1 whatever the counts are.
  const { passengerAdultsNum: adults, passengerChildrenNum: children } = group;
  // The first ticket stands for the whole group in the test ID and the railcard. An empty group
  // leaves it undefined, and then no railcard is drawn.
  const [ticket] = group.tickets;
  return (
    <>
      <TicketCardText testID={`TICKET_${ticket?.id}`}>
        {formatMessage(`menuScreen.orderHistory.passenger.${adults > 0 ? 'adult' : 'child'}`, {
          passengerNum: isFlexi ? 1 : adults || children,
        })}
      </TicketCardText>
      {ticket?.railcard && (
        <TicketCardRailcard testID="TICKET_RAILCARD" label={ticket.railcard.name} />
      )}
    </>
  );
};
