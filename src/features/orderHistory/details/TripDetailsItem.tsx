import { useState } from 'react';
import { OutlinedButton } from '@/components/buttons/OutlinedButton';
import { Badge } from '@/components/layout/Badge';
import { CardPart, CardText } from '@/components/tickets/cardElements';
import { CollectionReference } from '@/features/tickets/cards/CollectionReference';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { FareOrder } from '@/model/order/FareOrder';
import type { Order } from '@/model/order/Order';
import type { TripOrder } from '@/model/order/TripOrder';
import { styled } from '@/theme/styled';
import { JourneyCard, type JourneyCardProps } from '../JourneyCard';
import { TicketGroups } from '../TicketGroups';
import { TicketTypeName } from '../TripItem';
import { FareDetailsLink } from './FareDetailsLink';
import { TripOptions } from './TripOptions';

interface TripDetailsItemProps extends JourneyCardProps {
  order: Order;
  /** The trip as it was before its ticket was changed. */
  amendedTrip?: TripOrder;
}

/** A trip of an order, with all that can be done with it. */
export const TripDetailsItem = ({
  order,
  trip,
  amendedTrip,
  onJourneyPress,
}: TripDetailsItemProps) => {
  const fare = trip.getOutwardFare();
  return (
    <CardPart>
      <JourneyDates title="menuScreen.orderDetails.validFrom" fare={fare} />
      <JourneyCard trip={trip} onJourneyPress={onJourneyPress} />
      {amendedTrip && <AmendedJourney trip={amendedTrip} onJourneyPress={onJourneyPress} />}
      {fare && (
        <TicketGroups
          fare={fare}
          renderEnd={(ticket) =>
            !fare.isSeason() && <FareDetailsLink fare={fare} ticket={ticket} />
          }
        />
      )}
      <TicketTypeName fare={fare} />
      {order.collectionReference ? (
        <CollectionReference
          reference={order.collectionReference}
          station={order.delivery?.collectionLocation?.name}
        />
      ) : null}
      <TripOptions order={order} trip={trip} />
    </CardPart>
  );
};

const AmendedJourney = ({ trip, onJourneyPress }: JourneyCardProps) => {
  const formatMessage = useFormatMessage();
  const [isShown, setIsShown] = useState(false);
  return (
    <>
      <OutlinedButton aria-expanded={isShown} onPress={() => setIsShown(!isShown)}>
        {formatMessage(
          isShown
            ? 'menuScreen.journeyDetails.hideAmended'
            : 'menuScreen.journeyDetails.showAmended',
        )}
      </OutlinedButton>
      {isShown && (
        <>
          <JourneyDates
            title="menuScreen.orderDetails.journeyDate.title"
            fare={trip.getOutwardFare()}
          />
          <JourneyCard trip={trip} onJourneyPress={onJourneyPress} />
        </>
      )}
    </>
  );
};

const JourneyDates = ({ title, fare }: { title: MessageId; fare?: FareOrder }) => {
  const formatMessage = useFormatMessage();
  const { validFrom, validTo } = fare?.outwardJourney ?? {};
  return (
    <Line>
      <CardText>
        {formatMessage(title)}
        {validFrom?.formatLongDate()}
        {fare?.isSeason() &&
          validTo &&
          `\n${formatMessage('menuScreen.orderDetails.validTo')}${validTo.formatLongDate()}`}
      </CardText>
      {fare?.isFirstClass() && (
        <Badge
          variant="info"
          fontSize={13}
          label={formatMessage('menuScreen.orderDetails.class.1st')}
        />
      )}
    </Line>
  );
};

const Line = styled.View(({ theme }) => ({
  flexDirection: 'row',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
}));
