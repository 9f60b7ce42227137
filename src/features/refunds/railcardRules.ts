import type { MessageId } from '@/i18n/dictionary';
import { asMessageId } from '@/i18n/formatMessage';
import type { FareOrder } from '@/model/order/FareOrder';
import type { TicketOrder, TicketRailcard } from '@/model/order/TicketOrder';
import type { TripOrder } from '@/model/order/TripOrder';
import type { SelectedFare } from './refundsSlice';

type Tickets = readonly TicketOrder[];

const sum = (tickets: Tickets, key: 'adults' | 'children') =>
  tickets.reduce((total, ticket) => total + ticket[key], 0);

const countFor = (passengers: number, most = 0) => (most > 0 ? Math.ceil(passengers / most) : 0);

/** How many railcards the passengers need. */
export const calculateRailCardCount = (
  adults: number,
  children: number,
  railcard?: TicketRailcard,
) =>
  railcard
    ? Math.max(countFor(adults, railcard.maxAdults), countFor(children, railcard.maxChildren))
    : 0;

export const isValidSelectedTicketWithRailCard = (
  { minAdults = 0, maxAdults = 0, minChildren = 0, maxChildren = 0 }: TicketRailcard,
  count: number,
  adults: number,
  children: number,
) =>
  count === 0 ||
  (minChildren * count <= children &&
    children <= maxChildren * count &&
    minAdults * count <= adults &&
    adults <= maxAdults * count);

export const getTicketWarningsWithAppliedRailcards = (
  railcards: readonly TicketRailcard[],
  tickets: Tickets,
): MessageId[] =>
  railcards.flatMap((railcard) => {
    const group = tickets.filter((ticket) => ticket.railcard?.code === railcard.code);
    const adults = sum(group, 'adults');
    const children = sum(group, 'children');
    const count = calculateRailCardCount(adults, children, group[0]?.railcard);
    return isValidSelectedTicketWithRailCard(railcard, count, adults, children)
      ? []
      : asMessageId(`menuScreen.refunds.error.${railcard.code}`);
  });

/** The railcards whose terms the tickets that are left of a fare would no longer meet. */
export const getFareWarnings = (selected: Tickets, fare: FareOrder) => {
  const selectedIds = selected.map(({ id }) => id);
  const left = fare.getRefundableTickets().filter(({ id }) => !selectedIds.includes(id));
  const railcards = new Map<string | undefined, TicketRailcard>();
  for (const { railcard } of left) {
    if (railcard && !railcards.has(railcard.code)) {
      railcards.set(railcard.code, railcard);
    }
  }
  return getTicketWarningsWithAppliedRailcards([...railcards.values()], left);
};

export const hasValidSelection = (trip: TripOrder, selection: readonly SelectedFare[]) =>
  trip
    .getJourneyFares()
    .every((fare) => selection.every(({ tickets }) => getFareWarnings(tickets, fare).length === 0));
