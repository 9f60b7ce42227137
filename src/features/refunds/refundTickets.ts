import type { TicketOrder } from '@/model/order/TicketOrder';

type Tickets = readonly TicketOrder[];
type RailcardGroup = readonly [code: string | undefined, tickets: Tickets];

const getTicketRailCard = ({ railcard }: TicketOrder) => railcard?.code;

/** By the first character of the railcard's code; tickets without a railcard come last. */
const sortTicketsByRailCardId = ([one]: RailcardGroup, [other]: RailcardGroup) =>
  one && other ? one.charCodeAt(0) - other.charCodeAt(0) : Number(!one) - Number(!other);

/** Adults come first. */
const sortTicketsByAdult = (one: TicketOrder, other: TicketOrder) =>
  Number(other.adults > 0) - Number(one.adults > 0);

/** Puts the tickets of each railcard beside each other. */
export const sortTickets = (tickets: Tickets) => {
  const groups = new Map<string | undefined, Tickets>();
  for (const ticket of tickets) {
    const code = getTicketRailCard(ticket);
    groups.set(code, [...(groups.get(code) ?? []), ticket]);
  }
  return [...groups]
    .sort(sortTicketsByRailCardId)
    .flatMap(([, group]) => [...group].sort(sortTicketsByAdult));
};

/** Counts the passengers and sums their prices, in pence. */
export const groupTicketsByOwner = (tickets: Tickets) => {
  const adults = tickets.filter((ticket) => ticket.adults > 0);
  const children = tickets.filter((ticket) => ticket.adults === 0 && ticket.children > 0);
  const sum = (group: Tickets, key: 'adults' | 'children' | 'price') =>
    group.reduce((total, ticket) => total + ticket[key], 0);
  return [
    ['adults', { count: sum(adults, 'adults'), price: sum(adults, 'price') }] as const,
    ['children', { count: sum(children, 'children'), price: sum(children, 'price') }] as const,
  ].filter(([, { count }]) => count > 0);
};
