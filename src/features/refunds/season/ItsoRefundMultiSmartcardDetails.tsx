import type { Order } from '@/model/order/Order';
import type { TripOrder } from '@/model/order/TripOrder';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useSelector } from '@/store/hooks';
import { ConfirmSummary } from '../ConfirmSummary';
import { RefundCard } from '../refundElements';
import {
  getOrderToRefund,
  getRefundRequestSelectedTickets,
  getRefundRequestSummary,
} from '../refundSelectors';
import { getOrderTripFare } from '../seasonRefund';
import type { OnTicketChange } from '../useTicketChange';
import { ItsoRefundOptionalTicket } from './ItsoRefundOptionalTicket';
import { ItsoRefundSummary } from './ItsoRefundSummary';

/** Whether the customer chooses among several tickets on a smartcard, and how passes are counted. */
export const useSeasonOrder = (order: Order) => {
  const { enableSmartcardAssociations } = useFeatureFlags();
  return {
    isMultiSmartcardOrder: enableSmartcardAssociations && order.isMultiSmartcard(),
    hasFlexiFare: order.getProducts().some((fare) => fare.isFlexi()),
  };
};

interface ItsoRefundMultiSmartcardDetailsProps {
  order: Order;
  onTicketChange?: OnTicketChange;
  showSelectedOnlyTickets?: boolean;
  withConfirmSummary?: boolean;
}

/** The tickets of an order that fills a smartcard with several, and what comes back for them. */
export const ItsoRefundMultiSmartcardDetails = ({
  order,
  onTicketChange,
  showSelectedOnlyTickets = false,
  withConfirmSummary = false,
}: ItsoRefundMultiSmartcardDetailsProps) => {
  const figures = useSelector(getRefundRequestSummary);
  const orderToRefund = useSelector(getOrderToRefund) ?? order;
  const selectedTicketIds = useSelector(getRefundRequestSelectedTickets).map(({ id }) => id);
  return (
    <>
      {order.trips.map((trip) => (
        <ItsoRefundOptionalTrip
          key={trip.id}
          trip={trip}
          selectedTicketIds={selectedTicketIds}
          showSelectedOnlyTickets={showSelectedOnlyTickets}
          onTicketChange={onTicketChange}
        />
      ))}
      <RefundCard>
        <ItsoRefundSummary {...figures} {...useSeasonOrder(order)}>
          {withConfirmSummary && <ConfirmSummary order={orderToRefund} {...figures} />}
        </ItsoRefundSummary>
      </RefundCard>
    </>
  );
};

interface ItsoRefundOptionalTripProps
  extends Pick<ItsoRefundMultiSmartcardDetailsProps, 'onTicketChange' | 'showSelectedOnlyTickets'> {
  trip: TripOrder;
  selectedTicketIds: readonly (number | undefined)[];
}

const ItsoRefundOptionalTrip = ({
  trip,
  selectedTicketIds,
  showSelectedOnlyTickets,
  onTicketChange,
}: ItsoRefundOptionalTripProps) => {
  const fare = getOrderTripFare(trip);
  return fare?.tickets
    .map((ticket) => ({ ticket, isSelected: selectedTicketIds.includes(ticket.id) }))
    .filter(({ isSelected }) => isSelected || !showSelectedOnlyTickets)
    .map(({ ticket, isSelected }) => (
      <ItsoRefundOptionalTicket
        key={ticket.id}
        ticket={ticket}
        fare={fare}
        isSelected={isSelected}
        onChange={onTicketChange}
      />
    ));
};
