import { Config } from '@/config/Config';
import { JP_SEASON_TICKET_DATE_FORMAT } from '@/config/journeyPlanner';
import { NREIncompatibleRailcards } from '@/config/railcards';
import { dayPassTypes, roversRangersTypes } from '@/config/ticketTypes';
import type { FareTicket } from '@/model/journeyPlan/Fare';
import { ServiceTime } from '@/model/ServiceTime';
import type { DescribedFare } from './fareParameters';
import { getFareRailcards } from './fareRailcards';

export type Passenger = 'Child' | 'Adult';

const sum = (numbers: readonly number[]) => numbers.reduce((total, one) => total + one, 0);

/** The number of passengers, the price for one of them and the price for all, in pence. */
export const getPassengers = ({ tickets = [], ticketType }: DescribedFare, who: Passenger) => {
  const countOf = ({ adults = 0, children = 0 }: FareTicket) =>
    who === 'Adult' ? adults : children;
  const ticketsOfPassenger = tickets.filter((ticket) => countOf(ticket) > 0);
  const count = sum(ticketsOfPassenger.map(countOf));
  return {
    // A season ticket has one passenger, but may list several passes.
    count: ticketType?.isSeason ? Math.min(count, 1) : count,
    singlePrice: ticketsOfPassenger.at(-1)?.price ?? 0,
    total: sum(ticketsOfPassenger.map(({ price = 0 }) => price)),
  };
};

export const isFirstClassFare = ({ tickets, ticketType }: DescribedFare) =>
  Boolean(tickets?.[0]?.isFirstClass || ticketType?.isFirstClass);

export const hasGroupConditions = ({ tickets }: DescribedFare) =>
  NREIncompatibleRailcards.includes(getFareRailcards(tickets).at(-1)?.code ?? '');

/** Formats a date from the back end; empty without one. */
export const formatValidityDate = (
  date: string | undefined,
  pattern = JP_SEASON_TICKET_DATE_FORMAT,
) => {
  const time = date ? new ServiceTime(date) : undefined;
  return time?.isValid ? time.format(pattern) : '';
};

const TRAVEL_DATE = 'd-MMM-yy';

const getTravelDate = ({ outwardValidity, getDepartureTime }: DescribedFare) => {
  const departure = outwardValidity?.from ? undefined : getDepartureTime?.();
  return departure?.isValid
    ? departure.format(TRAVEL_DATE)
    : formatValidityDate(outwardValidity?.from, TRAVEL_DATE);
};

/** The national website's page about the ticket type, if there is one. */
export const getTicketPage = (fare: DescribedFare, who: Passenger) => {
  const { ticketType, origin, destination, tickets } = fare;
  const code = ticketType?.code ?? '';
  const date = getTravelDate(fare);
  const isLeftOut =
    hasGroupConditions(fare) ||
    ticketType?.isSeason ||
    roversRangersTypes.includes(code) ||
    dayPassTypes.includes(code);
  if (isLeftOut || !date) {
    return undefined;
  }
  const path = [
    origin?.nlc ?? '',
    destination?.crs ?? '',
    date,
    getPassengers(fare, who).singlePrice,
    isFirstClassFare(fare) ? 'First' : 'Standard',
    who,
  ];
  const [railcard, ...others] = getFareRailcards(tickets);
  const query =
    railcard?.code && others.length === 0 ? `railCard=${encodeURIComponent(railcard.code)}` : '';
  return `${[Config.ticketLinkNRE, ...path.map(encodeURIComponent)].join('/')}?${query}`;
};

/** The web page about the times when the fare is not valid. */
export const getRestrictionsPage = ({ restriction }: DescribedFare) =>
  restriction ? `${Config.restrictionsUrl}/${encodeURIComponent(restriction)}` : undefined;
