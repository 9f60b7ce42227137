import { FulfilmentType } from '@/config/orders';
import { QorbStatus, QorbTransactionType } from '@/config/qorbs';
import { type Clock, dateText } from '../clock';
import { fareRecord } from '../fares/offers';
import { faresOf, type Order } from '../orders/order';
import { type QorbTicket, qorbTicketsOf } from '../orders/qorbTickets';
import { requireStation } from '../stations';
import { addDays } from '../timetable/serviceDay';

/** Tickets that were exchanged for one another share the first part of the number. */
const transactionOf = ({ order, ticket, use }: QorbTicket) =>
  order.exchangedOn
    ? {
        transaction:
          use.status === QorbStatus.REPLACED
            ? QorbTransactionType.CHANGED_OVER
            : QorbTransactionType.CHANGEOVER,
        transactionNumber: `${order.id}-${ticket.id}`,
        ...(use.status !== QorbStatus.REPLACED && { startDate: order.exchangedOn }),
      }
    : undefined;

/**
 * Tickets that can be claimed for without a photo of them: Qorb seasons and tickets on a smartcard.
 */
export const claimableTickets = (orders: readonly Order[]) => {
  const onSmartcard = orders
    .filter(({ delivery }) => delivery?.fulfilmentMethod === FulfilmentType.SMARTCARD)
    .flatMap((order) => faresOf(order))
    .flatMap(({ offer, tickets }) => tickets.map((ticket) => ({ offer, ticket, qorb: undefined })));
  const qorbs = qorbTicketsOf(orders).map((qorb) => ({ ...qorb, qorb }));
  return [...qorbs, ...onSmartcard].map(({ offer, ticket, qorb }) => ({
    ticketType: qorb
      ? 'QORB_SEASON'
      : offer.kind.isFlexi
        ? 'SMARTCARD_FLEXI'
        : offer.kind.isSeason
          ? 'SMARTCARD_SEASON'
          : 'SMARTCARD_SINGLE_RETURN',
    ...(qorb ? { utn: qorb.utn } : { fiveDigitNumber: String(ticket.id).slice(-5) }),
    cost: ticket.price,
    validityPeriod: fareRecord(offer).validityPeriod,
    startDate: offer.from,
    expiryDate: offer.returnUntil ?? offer.until,
    origin: offer.origin,
    destination: offer.destination,
    transaction: 'Issue',
    transactionNumber: `${ticket.id}-1`,
    flexiActivationDates: qorb?.use.passes ?? [],
    ...(qorb && transactionOf(qorb)),
  }));
};

/** The paper seasons that were bought with a photocard: one of a month and one of a week. */
export const paperSeasons = (photocardNumber: string, clock: Clock) => {
  const today = dateText(clock.now());
  const season = {
    ticketType: 'PAPER_SEASON',
    photocardNumber,
    origin: requireStation('AFK'),
    destination: requireStation('TON'),
    transaction: 'Issue',
    flexiActivationDates: [],
  };
  return [
    {
      ...season,
      fiveDigitNumber: '4711',
      cost: 21540,
      validityPeriod: '0100',
      startDate: addDays(today, -20),
      expiryDate: addDays(today, 10),
      transactionNumber: '4711-1',
    },
    {
      ...season,
      fiveDigitNumber: '60815',
      cost: 5610,
      validityPeriod: '0007',
      startDate: addDays(today, -27),
      expiryDate: addDays(today, -21),
      transactionNumber: '60815-1',
    },
  ];
};
