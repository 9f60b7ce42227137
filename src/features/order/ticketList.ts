import { dispatch, store } from '@/store/handle';
import { getBasket, setTickets } from './basketSlice';
import { type BasketTicket, hasTrip } from './basketTickets';
import type { TicketLook } from './ticketLook';

/** The tickets of the open order, as far as they are known. */
export const getTickets = () => getBasket(store.getState()).tickets ?? [];

/** By any id that its trip has had. */
export const findTicket = (tripId: string) => getTickets().findLast(hasTrip(tripId));

/** Without a replacement it is forgotten. */
const replaceTicket = (tripId: string, replacement?: BasketTicket) => {
  const former = findTicket(tripId);
  if (former) {
    const tickets = getTickets().flatMap((ticket) =>
      ticket === former ? (replacement ?? []) : ticket,
    );
    dispatch(setTickets(tickets));
  }
};

export const changeTicket = (tripId: string, change: Partial<BasketTicket>) => {
  const ticket = findTicket(tripId);
  if (ticket) {
    replaceTicket(tripId, { ...ticket, ...change });
  }
};

/** From now on it counts as reported: its trip may still come in. */
export const reportTicket = (tripId: string) =>
  changeTicket(tripId, { tripIds: [], seats: undefined });

/** The customer hears that such a ticket was not added, but it may still come in. */
export const reportLook = (look: TicketLook) => {
  const { tickets } = getBasket(store.getState());
  if (tickets) {
    dispatch(setTickets([...tickets, { tripIds: [], look, addedAt: Date.now() }]));
  }
};

/** The customer has taken it out. One that is out for seats may still come in. */
export const forgetTicket = (tripId: string) => {
  if (findTicket(tripId)?.seats) {
    reportTicket(tripId);
  } else {
    replaceTicket(tripId);
  }
};
