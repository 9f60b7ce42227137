import { fromText, timeText } from '../clock';
import { roundPrice } from '../fares/railcards';
import { RETURNS_PER_FLEXI, RETURNS_PER_WEEK, returnsFor } from '../fares/seasonFares';
import { faresOf, type Order, type OrderedFare, type Ticket } from '../orders/order';
import { addDays, addMonths, endOfDay, minutesAt } from '../timetable/serviceDay';
import { isRefundedByTime } from './refundState';

const DAY = 24 * 60;

const daysFrom = (start: string, end: string) => Math.max(0, minutesAt(start, end) / DAY);

type Used = { weekday: number; weekly: number; monthly: number };

/** Splits the used days into months, weeks and single days. */
const splitDays = (from: string, until: string): Used => {
  let monthly = 0;
  while (addMonths(from, monthly + 1) <= until) {
    monthly += 1;
  }
  const days = daysFrom(addMonths(from, monthly), until);
  return { monthly, weekly: Math.floor(days / 7), weekday: days % 7 };
};

/** What the used part of a season would have cost in day, weekly and monthly tickets. */
const costOf = ({ weekday, weekly, monthly }: Used, perDay: number) => {
  const week = perDay * RETURNS_PER_WEEK;
  const month = perDay * returnsFor({ months: 1, days: 0 });
  const weeks = weekly * week + Math.min(weekday * perDay, week);
  return monthly * month + Math.min(weeks, month);
};

const usedOf = ({ offer }: OrderedFare, ticket: Ticket, surrendered: string) => {
  if (offer.kind.isFlexi) {
    const passes = ticket.qorb?.passes.length ?? 0;
    const perDay = ticket.price / RETURNS_PER_FLEXI;
    return { days: passes, cost: passes * perDay, perDay, used: undefined };
  }
  const perDay = ticket.price / returnsFor(offer.period);
  const firstUnused = surrendered < offer.from ? offer.from : surrendered;
  const used = splitDays(offer.from, firstUnused);
  return { days: daysFrom(offer.from, firstUnused), cost: costOf(used, perDay), perDay, used };
};

/** What a ticket is worth when it is given back on a day. That day counts as unused. */
const worthOf = (order: Order, fare: OrderedFare, ticket: Ticket, surrenderDate: string) => {
  const { offer } = fare;
  const { days, cost, perDay, used } = isRefundedByTime(order, fare)
    ? usedOf(fare, ticket, surrenderDate.slice(0, 10))
    : { days: 0, cost: 0, perDay: 0, used: undefined };
  const totalUsed = Math.min(roundPrice(cost), ticket.price);
  const part = (count: number, price: number, fareType: string) => ({
    cost: roundPrice(count * price),
    count,
    fareType,
    discounted: false,
  });
  const firstUnused = addDays(offer.from, used ? days : 0);
  return {
    ticketId: ticket.id,
    collected: ticket.printed,
    originalAmount: ticket.price,
    refundAmount: ticket.price - totalUsed,
    totalUsed,
    surrenderDate: timeText(fromText(surrenderDate)),
    durationUsed: { days },
    dateUsed:
      days > 0 ? { from: `${offer.from}T00:00:00`, to: endOfDay(addDays(firstUnused, -1)) } : {},
    dateUnused: { from: `${firstUnused}T00:00:00`, to: endOfDay(offer.until) },
    breakdown: {
      ...(used && {
        weekday: part(used.weekday, perDay, 'SDR'),
        weekly: part(used.weekly, perDay * RETURNS_PER_WEEK, '7DS'),
        monthly: part(used.monthly, perDay * returnsFor({ months: 1, days: 0 }), 'PSS'),
      }),
      isIncomplete: false,
      isChild: ticket.children > 0,
      isFirstClass: offer.kind.isFirstClass,
    },
  };
};

export type Worth = ReturnType<typeof worthOf>;

/** The worth of each ticket of the order. */
export const worthOfTickets = (order: Order, surrenderDate: string) =>
  faresOf(order).flatMap((fare) =>
    fare.tickets.map((ticket) => worthOf(order, fare, ticket, surrenderDate)),
  );
