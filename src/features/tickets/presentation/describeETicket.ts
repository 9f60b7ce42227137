import type { FareOrder } from '@/model/order/FareOrder';
import type { ETicket } from '../ETicket';
import type { ETicketParameters } from './presentationParameters';

/** The page that shows the direction that the customer was looking at. */
export const findStartPage = ({ ticket, isReturn = false, returnFareId }: ETicketParameters) => {
  if (returnFareId === undefined) {
    return 0;
  }
  const page = ticket.eticketData.findIndex(({ fareId }) => (fareId === returnFareId) === isReturn);
  return Math.max(page, 0);
};

/** What the order knows about an e-ticket; nothing if the e-ticket belongs to none of its tickets. */
export const describeETicket = (eTicket: ETicket, fares: readonly FareOrder[]) => {
  const fare = fares.find(({ fareId }) => fareId === eTicket.fareId);
  const ticket = fare?.tickets.find(({ id }) => id === eTicket.ticketId);
  if (!fare || !ticket) {
    return undefined;
  }
  const isOutward = fare.origin?.nlc === eTicket.origin?.nlc;
  const journey = isOutward ? fare.outwardJourney : fare.returnJourney;
  return { fare, ticket, isOutward, journey, seatedLegs: journey?.getLegsWithSeats() ?? [] };
};
