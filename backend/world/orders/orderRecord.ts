import type { Customer } from '../customers';
import { isRefundedByTime, refundStateOf } from '../refunds/refundState';
import { orderedFareRecord } from './fareRecord';
import {
  isPaid,
  type Order,
  type OrderedFare,
  promotionOf,
  type Ticket,
  type Trip,
  ticketsOf,
  totalOf,
} from './order';
import { isExchangeable, qorbTicketsOf } from './qorbTickets';

type Holder = { name: string; smartcardNumber?: string };

/** Whether a ticket can be refunded changes with the day. */
const fareOfOrder = (order: Order, fare: OrderedFare, now: string, holder?: Holder) => {
  const record = orderedFareRecord(fare);
  return {
    ...record,
    tickets: record.tickets.map((ticket, index) => ({
      ...ticket,
      refundState: refundStateOf(order, fare, fare.tickets[index] as Ticket, now.slice(0, 10)),
      ...(holder && isRefundedByTime(order, fare) && { passenger: holder }),
    })),
  };
};

const tripRecord = (order: Order, { id, fares }: Trip, now: string, holder?: Holder) => ({
  id: `orders/${order.id}/trips/${id}`,
  bookingStatus: isPaid(order) ? 'Booked' : 'Open',
  bookingReference: isPaid(order) ? `B${id}` : null,
  selfPrintPassenger: null,
  itso: order.delivery?.fulfilmentMethod === '00001',
  fares: Object.fromEntries(
    fares.map((fare) => [fare.role, fareOfOrder(order, fare, now, holder)]),
  ),
});

const amendedTicketsOf = (order: Order, now: string) => {
  const { formerTrip, trips } = order;
  const former = formerTrip?.fares.flatMap(({ tickets }) => tickets) ?? [];
  const current = trips[0]?.fares.flatMap(({ tickets }) => tickets) ?? [];
  return former.map(({ id }, index) => ({
    amended: true,
    amendedTicket: id,
    newTicket: current[index]?.id,
    amendedTrip: formerTrip && tripRecord(order, formerTrip, now),
  }));
};

export const orderRecord = (
  order: Order,
  now: string,
  customer?: Customer,
  smartcardNumber?: string,
) => {
  const customerName = customer ? `${customer.firstNames} ${customer.surname}` : '';
  const holder = customer && { name: customerName, ...(smartcardNumber && { smartcardNumber }) };
  const trips = order.trips.map((trip) => tripRecord(order, trip, now, holder));
  const promotion = order.delivery?.isDiscountLost ? undefined : promotionOf(order);
  const isOpen = order.state === 'Incomplete';
  const hasRefundable = trips
    .flatMap(({ fares }) => Object.values(fares))
    .some(({ tickets }) => tickets.some(({ refundState }) => refundState === 'refundable'));
  const discounts = ticketsOf(order).map((ticket) => ticket.promotionalDiscount ?? 0);
  return {
    id: String(order.id),
    deviceToken: order.deviceToken,
    email: order.email ?? '',
    ...(order.customerId && { customerId: String(order.customerId) }),
    customerName,
    collectionReference: order.collectionReference,
    brand: order.tenant,
    rewardName: order.rewardName,
    nlc: order.trips[0]?.fares[0]?.offer.origin.nlc,
    state: isOpen && order.expiry < now ? 'Expired' : order.state,
    ...(isOpen && { expiry: order.expiry }),
    purchaseDate: order.purchased,
    totalPrice: totalOf(order),
    refundsLocked: order.isRefundsLocked ?? false,
    refundCanBeAttemptedOnline: isPaid(order) && hasRefundable,
    refundCanBeAttemptedOffline:
      isPaid(order) && ticketsOf(order).some((ticket) => !ticket.refunded),
    alreadyPaidForRefund: order.refunds?.some(({ fee }) => fee > 0) ?? false,
    canBeChangedOver:
      isPaid(order) && qorbTicketsOf([order]).some((qorb) => isExchangeable(qorb, now)),
    promotionalDiscount: promotion
      ? {
          discountCode: promotion.code,
          promoCode: promotion.code,
          value: discounts.reduce((total, discount) => total + discount, 0),
        }
      : null,
    sundries: [],
    amendedTickets: amendedTicketsOf(order, now),
    payments: Object.fromEntries(
      Object.entries(order.payments).map(([method, list]) => [
        method,
        list.map(({ refunded, ...payment }) => payment),
      ]),
    ),
    delivery: order.delivery ?? null,
    trips,
  };
};
