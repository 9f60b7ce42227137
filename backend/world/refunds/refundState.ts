import { FulfilmentType } from '@/config/orders';
import { QorbStatus } from '@/config/qorbs';
import { TICKET_REFUND_STATE } from '@/config/refunds';
import { isPaid, type Order, type OrderedFare, promotionOf, type Ticket } from '../orders/order';
import { addDays } from '../timetable/serviceDay';

/** How long after its last day of validity a ticket can still be refunded. */
export const REFUND_VALIDITY_DAYS = 28;

const deliveryOf = ({ delivery }: Order) => delivery?.fulfilmentMethod;

/** Seasons on a smartcard or as a Qorb are refunded for the time that is left of them. */
export const isRefundedByTime = (order: Order, { offer }: OrderedFare) =>
  offer.kind.isSeason &&
  (deliveryOf(order) === FulfilmentType.SMARTCARD || deliveryOf(order) === FulfilmentType.QORB);

const stateOfSeason = (order: Order, { offer }: OrderedFare, ticket: Ticket, today: string) => {
  const isQorb = deliveryOf(order) === FulfilmentType.QORB;
  if (ticket.railcard) {
    return isQorb
      ? TICKET_REFUND_STATE.QORB_SEASON_RAILCARD
      : TICKET_REFUND_STATE.ITSO_SEASON_RAILCARD;
  }
  const { status = QorbStatus.ACTIVE } = ticket.qorb ?? {};
  if (offer.until < today || status !== QorbStatus.ACTIVE) {
    return isQorb
      ? TICKET_REFUND_STATE.QORB_SEASON_FAILED_REQUIREMENTS
      : TICKET_REFUND_STATE.ITSO_SEASON_FAILED_REQUIREMENTS;
  }
  return TICKET_REFUND_STATE.REFUNDABLE;
};

/** Whether a ticket can be refunded online, or why not. */
export const refundStateOf = (
  order: Order,
  fare: OrderedFare,
  ticket: Ticket,
  today: string,
): string => {
  const { offer } = fare;
  if (!isPaid(order) || ticket.refundState !== TICKET_REFUND_STATE.REFUNDABLE) {
    return ticket.refundState;
  }
  if (promotionOf(order) && !order.delivery?.isDiscountLost) {
    return TICKET_REFUND_STATE.HAS_PROMOTIONAL_DISCOUNT;
  }
  if (isRefundedByTime(order, fare)) {
    return stateOfSeason(order, fare, ticket, today);
  }
  if (offer.kind.isSeason) {
    return TICKET_REFUND_STATE.SEASON_TICKET;
  }
  if (ticket.isUsed) {
    return TICKET_REFUND_STATE.INVALID_REQUEST;
  }
  if (ticket.printed) {
    return TICKET_REFUND_STATE.PRINTED;
  }
  return addDays(offer.until, REFUND_VALIDITY_DAYS) < today
    ? TICKET_REFUND_STATE.EXCEEDED_VALIDITY
    : TICKET_REFUND_STATE.REFUNDABLE;
};
