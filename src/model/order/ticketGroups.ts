import type { Model } from '../build';
import type { TicketOrder, TicketRailcard } from './TicketOrder';

export interface TicketGroup {
  readonly tickets: readonly TicketOrder[];
  readonly passengerAdultsNum: number;
  readonly passengerChildrenNum: number;
  /** Pence. */
  readonly groupedPrice: number;
}

/** A railcard and the number of tickets that use it. */
export type RailcardGroup = Omit<TicketRailcard, keyof Model> & { count: number };

export const sumOf = (
  tickets: readonly TicketOrder[],
  field: 'adults' | 'children' | 'price',
): number => tickets.reduce((total, ticket) => total + ticket[field], 0);

const belongTogether = (a: TicketOrder, b: TicketOrder) =>
  a.adults === b.adults &&
  a.children === b.children &&
  a.railcard?.code === b.railcard?.code &&
  a.price === b.price &&
  a.isRefunded === b.isRefunded;

/** Groups tickets that look the same to the customer. */
export const groupTickets = (tickets: readonly TicketOrder[]): TicketGroup[] => {
  const groups: [TicketOrder, ...TicketOrder[]][] = [];
  for (const ticket of tickets) {
    const group = groups.find(([first]) => belongTogether(first, ticket));
    if (group) {
      group.push(ticket);
    } else {
      groups.push([ticket]);
    }
  }
  return groups.map((group) => ({
    tickets: group,
    passengerAdultsNum: sumOf(group, 'adults'),
    passengerChildrenNum: sumOf(group, 'children'),
    groupedPrice: sumOf(group, 'price'),
  }));
};

/** Lists each railcard of the tickets once. */
export const groupRailcards = (tickets: readonly TicketOrder[]) => {
  const groups = new Map<string, RailcardGroup>();
  for (const { railcard } of tickets) {
    if (!railcard?.code) {
      continue;
    }
    const group = groups.get(railcard.code);
    if (group) {
      group.count += 1;
    } else {
      groups.set(railcard.code, { ...railcard, count: 1 });
    }
  }
  return [...groups.values()];
};
