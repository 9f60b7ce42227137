import { GROUP_DISCOUNT_CODE } from '@/config/railcards';
import type { FareTicket } from '@/model/journeyPlan/Fare';

type Tickets = readonly FareTicket[] | null;

/** The railcards of the ticket lines, one for each line that has one. */
export const getFareRailcards = (tickets?: Tickets) =>
  (Array.isArray(tickets) ? (tickets as readonly FareTicket[]) : []).flatMap(({ railcard }) =>
    railcard?.code ? [railcard] : [],
  );

/** A group travels at a discount that is written as a railcard. */
export const hasGroupDiscount = (tickets?: Tickets) =>
  getFareRailcards(tickets).some(({ code }) => code === GROUP_DISCOUNT_CODE);

export const hasRailcardDiscount = (tickets?: Tickets) =>
  getFareRailcards(tickets).some(({ code }) => code !== GROUP_DISCOUNT_CODE);
