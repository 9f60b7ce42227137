import { GROUP_DISCOUNT_CODE } from '@/config/railcards';
import type { FareTicket } from '@/model/journeyPlan/Fare';

type Tickets = readonly FareTicket[] | null;

/** Returns a railcard for each ticket line that has one. */
export const getFareRailcards = (tickets?: Tickets) =>
  (Array.isArray(tickets) ? (tickets as readonly FareTicket[]) : []).flatMap(({ railcard }) =>
    railcard?.code ? [railcard] : [],
  );

/** The back end lists the group discount as a railcard. */
export const hasGroupDiscount = (tickets?: Tickets) =>
  getFareRailcards(tickets).some(({ code }) => code === GROUP_DISCOUNT_CODE);

export const hasRailcardDiscount = (tickets?: Tickets) =>
  getFareRailcards(tickets).some(({ code }) => code !== GROUP_DISCOUNT_CODE);
