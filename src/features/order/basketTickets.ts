import type { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import type { TripOrder } from '@/model/order/TripOrder';
import { getLookOfTrip, getStations, isLike, type TicketLook } from './ticketLook';

/** The names of a trip's stations. */
interface TripStations {
  readonly origin: string;
  readonly destination: string;
}

/** How to add a trip again that has left the order to come back with seats. */
export interface SeatRequest extends TripStations {
  readonly isOpenReturn: boolean;
  readonly promoCode?: string;
  readonly trigger?: AnalyticsPurchaseTrigger;
}

/** A ticket that the customer wants, or of which the customer was told that it is not in the basket. */
export interface BasketTicket {
  /**
   * The ids that its trip has had. Seats give it a new one: the last counts. Without any the ticket was reported as
   * not added, but it may still come in.
   */
  readonly tripIds: readonly string[];
  readonly look: TicketLook;
  /** In milliseconds; 0 if it was not added here. */
  readonly addedAt: number;
  /** Set from before its trip leaves the order until it is there again, or lost; also after a restart. */
  readonly seats?: SeatRequest;
  /** Set until the customer has been told that it is in the basket. */
  readonly surprise?: TripStations;
}

export const isReported = ({ tripIds }: BasketTicket) => tripIds.length === 0;

export const hasTrip =
  (tripId = '') =>
  ({ tripIds }: BasketTicket) =>
    tripIds.includes(tripId);

/** What the back end was asked for just now. */
export interface AskedTicket {
  readonly look: TicketLook;
  /** The answer says that the back end has accepted it: one of the new trips is the ticket, whatever it looks like. */
  readonly isAccepted?: boolean;
  /** The trip in whose place it comes. */
  readonly replacedId?: string;
}

/** Phones and browsers send a request again by themselves. */
const REPETITION_MS = 2 * 60_000;

const isRecent = ({ addedAt }: BasketTicket) => Math.abs(Date.now() - addedAt) < REPETITION_MS;

/** A ticket whose trip has changed without our doing has not been added anew. */
const giveTrip = (trip: TripOrder, ticket?: BasketTicket): BasketTicket => ({
  tripIds: [...(ticket?.tripIds ?? []), trip.id],
  look: getLookOfTrip(trip),
  addedAt: ticket && !ticket.seats ? ticket.addedAt : Date.now(),
  surprise: ticket?.surprise,
});

const accept = (trip: TripOrder): BasketTicket => ({ ...giveTrip(trip), addedAt: 0 });

/**
 * Finds the trip of each ticket in an order that the back end has returned. `added` is the one that was asked for,
 * `unwanted` are those that came in although nobody wants them: repetitions, and tickets reported as not added. All
 * others join the list, and the customer will be told. `stuck` are the ids of trips that cannot be taken out.
 */
export const matchTrips = (
  trips: readonly TripOrder[],
  known?: readonly BasketTicket[],
  asked?: AskedTicket,
  stuck: readonly string[] = [],
) => {
  let tickets = known ?? [];
  const free = trips.filter(({ id }) => !tickets.some(hasTrip(id)));
  const take = (fits: (look: TicketLook) => boolean) => {
    const index = free.findLastIndex((trip) => fits(getLookOfTrip(trip)));
    return index < 0 ? undefined : free.splice(index, 1)[0];
  };
  const isLikeReported = (look: TicketLook) =>
    tickets.some((ticket) => isReported(ticket) && isLike(ticket.look, look));

  const added =
    asked &&
    (take((look) => isLike(asked.look, look)) ??
      (asked.isAccepted ? (take((look) => !isLikeReported(look)) ?? free.pop()) : undefined));
  if (added) {
    const replaced = asked.replacedId ? tickets.find(hasTrip(asked.replacedId)) : undefined;
    const ticket = giveTrip(added, replaced);
    tickets = replaced
      ? tickets.map((other) => (other === replaced ? ticket : other))
      : [...tickets, ticket];
  }
  if (!known) {
    // A new order, or one that an earlier version of the app has left without a list.
    tickets = [...tickets, ...free.splice(0).map(accept)];
  }
  tickets = tickets.map((ticket) => {
    const isMissing = !isReported(ticket) && !trips.some(({ id }) => id === ticket.tripIds.at(-1));
    const found = isMissing ? take((look) => isLike(ticket.look, look)) : undefined;
    return found ? giveTrip(found, ticket) : ticket;
  });

  const isUnwanted = (trip: TripOrder) =>
    !stuck.includes(trip.id) &&
    (!free.includes(trip) ||
      tickets.some(
        (ticket) =>
          (isReported(ticket) || isRecent(ticket)) && isLike(ticket.look, getLookOfTrip(trip)),
      ));
  const spare = trips.filter(({ id }) => !tickets.some(({ tripIds }) => tripIds.at(-1) === id));
  const unwanted = spare.filter(isUnwanted);
  const surprises = spare
    .filter((trip) => !unwanted.includes(trip))
    .map((trip) => ({ ...accept(trip), surprise: getStations(trip) }));
  return { tickets: [...tickets, ...surprises], added, unwanted };
};
