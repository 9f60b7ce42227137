import { FulfilmentType } from '@/config/orders';
import { fromText, timeText } from '../clock';
import { orderedFareRecord } from './fareRecord';
import { faresOf, type Order } from './order';

/** Shortly after the payment. */
const ISSUED_AFTER_MS = 3000;

const PASSES = 'https://passes.norvella.example';

const isIssued = ({ delivery, purchased = '' }: Order, now: string) =>
  delivery?.fulfilmentMethod === FulfilmentType.E_TICKET &&
  timeText(+fromText(purchased) + ISSUED_AFTER_MS) <= now;

/** One for each ticket, and for a return two. */
export const eTicketsOf = (order: Order, now: string) =>
  isIssued(order, now)
    ? faresOf(order).flatMap((fare) => {
        const { kind, origin, destination } = fare.offer;
        const { outwardJourney, returnJourney } = orderedFareRecord(fare);
        const directions = [
          { from: origin, to: destination, journey: outwardJourney, letter: 'O' },
          { from: destination, to: origin, journey: returnJourney, letter: 'R' },
        ].slice(0, kind.isReturn ? 2 : 1);
        return fare.tickets.flatMap((ticket, index) =>
          directions.map(({ from, to, journey, letter }) => {
            const utn = `KVE${String(ticket.id).padStart(7, '0')}${letter}`;
            const legs = journey?.legs ?? [];
            const seat = legs.flatMap(({ seats }) => seats[index] ?? [])[0];
            return {
              barcode: [utn, kind.code, from.nlc, to.nlc, fare.offer.until].join('/'),
              fareId: fare.id,
              ticketId: ticket.id,
              utn,
              origin: from,
              destination: to,
              route: fare.offer.route.description,
              coach: seat?.coach,
              seat: seat?.seat,
              itinerary: legs
                .map((leg) => `${leg.departure?.slice(11, 16)} ${leg.origin?.name}`)
                .join(', '),
              departureTime: legs[0]?.departure?.slice(11, 16),
              pkpassLink: `${PASSES}/apple/${utn}`,
              gpassLink: `${PASSES}/google/${utn}`,
              pdfLink: `${PASSES}/pdf/${utn}`,
              isUsed: ticket.isUsed ?? false,
            };
          }),
        );
      })
    : [];
