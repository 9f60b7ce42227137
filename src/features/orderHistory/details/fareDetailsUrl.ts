import type { FareOrder } from '@/model/order/FareOrder';
import type { TicketOrder } from '@/model/order/TicketOrder';
import { getPriceUtil } from '@/model/price';
import type { Station } from '@/model/Station';

const getStationCode = (station?: Station) => station?.crs || station?.nlc || '';

/** The page about a bought fare on the national web site; undefined if the fare's days are unknown. */
export const getFareDetailsUrl = (baseUrl: string, fare: FareOrder, ticket: TicketOrder) => {
  const date = fare.outwardJourney?.validFrom?.format('dd.MM.yy');
  if (!date) {
    return undefined;
  }
  const path = [
    getStationCode(fare.origin),
    getStationCode(fare.destination),
    date,
    getPriceUtil(ticket.price),
    fare.isFirstClass() ? 'First' : 'Standard',
    ticket.adults ? 'Adult' : 'Child',
  ];
  const railcard = ticket.railcard?.code;
  const query = [
    ...(railcard ? [`railCard=${encodeURIComponent(railcard)}`] : []),
    ...(fare.isReturn() ? [`returnDate=${date}`] : []),
  ];
  return `${baseUrl}/${path.map(encodeURIComponent).join('/')}?${query.join('&')}`;
};
