import { FulfilmentType, WalletTicketStatus } from '@/config/orders';
import { Flexi } from '@/config/smartcards';
import type { Customer } from '../customers';
import { addDays } from '../timetable/serviceDay';
import { eTicketsOf } from './eTickets';
import { orderedFareRecord } from './fareRecord';
import type { Order, Trip } from './order';
import { qorbTicketRecords } from './qorbTickets';

const lastDayOf = ({ fares }: Trip) =>
  fares
    .map(({ offer }) => offer.returnUntil ?? offer.until)
    .sort()
    .at(-1) ?? '';

const stateOf = ({ fares }: Trip, expiry: string, now: string) => {
  if (fares.every(({ tickets }) => tickets.every(({ refunded }) => refunded))) {
    return WalletTicketStatus.REFUNDED;
  }
  return expiry <= now ? WalletTicketStatus.EXPIRED : WalletTicketStatus.ACTIVE;
};

/** What the customer has bought, an item for each trip, newest first. */
export const walletItems = (orders: readonly Order[], customer: Customer, now: string) =>
  orders.flatMap((order) => {
    const { delivery, collectionReference, trips } = order;
    const qorbs = qorbTicketRecords([order], customer, now);
    const eTickets = eTicketsOf(order, now);
    return trips.map((trip) => {
      const { fares } = trip;
      const expiry = `${addDays(lastDayOf(trip), 1)}T04:29:00`;
      const isOfTrip = (ticketId: number) =>
        fares.some(({ tickets }) => tickets.some(({ id }) => id === ticketId));
      const qorbData = qorbs.find(({ id }) => isOfTrip(id));
      const isFlexiOnSmartcard =
        delivery?.fulfilmentMethod === FulfilmentType.SMARTCARD &&
        fares.some(({ offer }) => offer.kind.isFlexi);
      return {
        id: String(trip.id),
        orderId: String(order.id),
        todCollectionReference: collectionReference,
        todCollectionLocation: collectionReference
          ? (delivery?.collectionLocation ?? fares[0]?.offer.origin)
          : undefined,
        ticketState: stateOf(trip, expiry, now),
        ticketExpiryDate: expiry,
        qorbFlexiPassRemaining: (qorbData?.totalPasses ?? 0) - (qorbData?.usedPasses ?? 0),
        smartTicketFlexiPassRemaining: isFlexiOnSmartcard ? Flexi.TOTAL_PASSES : null,
        fares: fares.map(orderedFareRecord),
        eticketData: eTickets
          .filter(({ ticketId }) => isOfTrip(ticketId))
          .map(({ isUsed, ...eTicket }) => eTicket),
        qorbData,
      };
    });
  });
