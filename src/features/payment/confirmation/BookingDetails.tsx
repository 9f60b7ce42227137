import { type NavigationProp, useIsFocused, useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { useFavouriteTickets } from '@/features/planner/favourites/useFavouriteTickets';
import type { PlanParameters } from '@/features/planner/planParameters';
import type { TicketWallet } from '@/features/tickets/TicketWallet';
import { ActiveTicketsTab } from '@/features/tickets/wallet/ActiveTicketsTab';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Order } from '@/model/order/Order';
import { useSession } from '@/services/session/useSession';
import { styled } from '@/theme/styled';
import { OrderSummary } from '../summary/OrderSummary';
import { SummaryLine, SummaryText } from '../summary/summaryElements';
import { CollectionSummary } from './CollectionSummary';
import { Frame, Section } from './confirmationElements';
import { PaymentDetails } from './PaymentDetails';

interface BookingDetailsProps {
  order: Order;
  /** What the customer's wallet holds of the order; always empty for guests. */
  tickets: readonly TicketWallet[];
  /** Until the wallet has been read, or could not be. */
  isWalletAwaited: boolean;
  isBookingAssistance: boolean;
  hasWaitedForReference: boolean;
}

/** The tickets as the wallet shows them or, as long as it holds none, what was bought and how it was paid. */
export const BookingDetails = ({
  order,
  tickets,
  isWalletAwaited,
  isBookingAssistance,
  hasWaitedForReference,
}: BookingDetailsProps) => {
  const isInFront = useIsFocused();
  const { delivery } = order;
  const collection = delivery && (
    <CollectionSummary
      delivery={delivery}
      collectionReference={order.collectionReference}
      failed={hasWaitedForReference}
    />
  );
  if (isWalletAwaited) {
    return <LoadingIndicator />;
  }
  if (tickets.length === 0) {
    return (
      <>
        {isBookingAssistance && <BookingNotice />}
        <PurchaseSummary order={order}>{collection}</PurchaseSummary>
      </>
    );
  }
  const isReferenceMissing =
    order.isCollectAtStation() && !tickets.every((ticket) => ticket.todCollectionReference);
  return (
    <>
      <ActiveTicketsTab orderId={order.id} isFocused={isInFront} isETicket={order.isETicket()} />
      {(isReferenceMissing || order.isSmartcard()) && <Frame>{collection}</Frame>}
    </>
  );
};

const BookingNotice = () => {
  const formatMessage = useFormatMessage();
  return (
    <Frame aria-live="polite">
      <Section>
        <LoadingIndicator showMargin={false} />
        <SummaryText>{formatMessage('planScreen.paymentConfirmation.bookingAssist')}</SummaryText>
      </Section>
    </Frame>
  );
};

const PurchaseSummary = ({
  order,
  children,
}: PropsWithChildren<Pick<BookingDetailsProps, 'order'>>) => {
  const navigation = useNavigation<NavigationProp<PlanParameters>>();
  const { customerId } = useSession();
  const { favouriteTickets } = useFavouriteTickets(customerId);
  return (
    <Frame>
      <OrderSummary
        navigation={navigation}
        trips={order.trips}
        hasMargins={false}
        deleteTripAvailable={false}
        showFavouriteButton
        favouriteTickets={favouriteTickets}
      />
      <LastLine />
      {children}
      <SummaryLine />
      <PaymentDetails payments={order.payments} />
    </Frame>
  );
};

/** Lies on the line that the summary itself may end with. */
const LastLine = styled(SummaryLine)({ marginTop: -1 });
