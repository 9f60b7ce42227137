import { FulfilmentType } from '@/config/orders';
import { fareRecord } from '../fares/offers';
import { faresOf, type Order } from '../orders/order';
import { qorbTicketsOf } from '../orders/qorbTickets';

/**
 * Tickets that can be claimed for without a photo of them: Qorb seasons and tickets on a smartcard.
 */
export const claimableTickets = (orders: readonly Order[]) => {
  const onSmartcard = orders
    .filter(({ delivery }) => delivery?.fulfilmentMethod === FulfilmentType.SMARTCARD)
    .flatMap((order) => faresOf(order))
    .flatMap(({ offer, tickets }) =>
      tickets.map((ticket) => ({ offer, ticket, utn: undefined, use: undefined })),
    );
  return [...qorbTicketsOf(orders), ...onSmartcard].map(({ offer, ticket, utn, use }) => ({
    ticketType: utn
      ? 'QORB_SEASON'
      : offer.kind.isFlexi
        ? 'SMARTCARD_FLEXI'
        : offer.kind.isSeason
          ? 'SMARTCARD_SEASON'
          : 'SMARTCARD_SINGLE_RETURN',
    ...(utn ? { utn } : { fiveDigitNumber: String(ticket.id).slice(-5) }),
    cost: ticket.price,
    validityPeriod: fareRecord(offer).validityPeriod,
    startDate: offer.from,
    expiryDate: offer.returnUntil ?? offer.until,
    origin: offer.origin,
    destination: offer.destination,
    transaction: 'Issue',
    transactionNumber: `${ticket.id}-1`,
    flexiActivationDates: use?.passes ?? [],
  }));
};
