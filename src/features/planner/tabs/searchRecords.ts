/*
 * Turns the planner state into the payloads of three analytics events, without sending anything or
 * touching the store. The ticket type decides which half of the state is read: the season ticket
 * for seasons, otherwise the general ticket. Picked dates pass through toServiceTime before they
 * are formatted, which replaces a date that gives no valid time. A season ticket has no passenger
 * counts, so they are derived from its demographic.
 */
import { TicketTypes } from '@/config/journeyPlanner';
import { MIXPANEL_FLOW_STEP } from '@/config/productAnalyticsNames';
import { FlexiSeasonDemographic } from '@/config/seasonTickets';
import type { JourneyPlannerState } from '../plannerChoices';
import { isNowOrInThePast, toServiceTime } from './londonDates';

/* Each function builds the event that one analytics service gets about a search. */

const countSeasonPassengers = ({ seasonFlexiTicket: { demographic } }: JourneyPlannerState) => ({
  adults: demographic === FlexiSeasonDemographic.ADULT ? 1 : 0,
  children: demographic === FlexiSeasonDemographic.CHILD ? 1 : 0,
});

/**
 * An open return counts as a return here, but getJourneySearch tests for the plain return alone.
 */
const isReturnType = (ticketType: string) =>
  ticketType === TicketTypes.RETURN || ticketType === TicketTypes.OPEN_RETURN;

/**
 * No railcards give null instead of an empty text, because getTicketSearch compares with null.
 * live_search tests the picked date itself, not the converted one, so an unreadable date still
 * counts as a search for now.
 */
const getGeneralSearch = ({ ticketType, generalTicket }: JourneyPlannerState) => {
  const { adults, children, railcards, outboundDate, inboundDate } = generalTicket;
  const outbound = toServiceTime(outboundDate.selectedDate);
  const inbound = toServiceTime(inboundDate.selectedDate);
  // Compares days and ignores the time: 4 July 09:15 and 5 July 17:30 differ, two times on 4 July
  // do not. On the same day the flag is left out, not sent as false.
  const isOnAnotherDay = outbound.formatDate() !== inbound.formatDate();
  return {
    ticket_search_type: ticketType,
    railcards: railcards.map(({ label }) => label).join(', ') || null,
    adult: adults,
    child: children,
    outbound_datetime: outbound.formatISOForAPI(),
    live_search: isNowOrInThePast(outboundDate.selectedDate),
    ...(isReturnType(ticketType) && {
      return_datetime: inbound.formatISOForAPI(),
      ...(isOnAnotherDay && { open_return_search: true }),
    }),
  };
};

/**
 * Gives the same keys as getGeneralSearch, so that getTicketSearch can treat both alike. The
 * outbound value holds only a time of day, such as 00:00:00 for a start at midnight.
 */
const getSeasonSearch = (planner: JourneyPlannerState) => {
  const { startDate, railcard } = planner.seasonFlexiTicket;
  const { adults, children } = countSeasonPassengers(planner);
  return {
    ticket_search_type: TicketTypes.SEASON_FLEXI,
    railcards: railcard?.label ?? null,
    adult: adults,
    child: children,
    outbound_datetime: toServiceTime(startDate.selectedDate).format('HH:mm:ss'),
    live_search: isNowOrInThePast(startDate.selectedDate),
  };
};

/** For product analytics, on every press of a search button. */
export const getTicketSearch = (planner: JourneyPlannerState) => {
  const { ticketType, generalTicket, stations } = planner;
  const search =
    ticketType === TicketTypes.SEASON_FLEXI ? getSeasonSearch(planner) : getGeneralSearch(planner);
  // Stations may still be unset at this point, which leaves origin or destination undefined. An
  // empty discount code adds no key.
  return {
    ...search,
    flow_step: MIXPANEL_FLOW_STEP.JOURNEY_PLAN,
    railcard_applied: search.railcards !== null,
    via_or_avoid: Boolean(stations.viaAvoid),
    origin: stations.from?.name,
    destination: stations.to?.name,
    ...(generalTicket.discountCode && { discount_code: generalTicket.discountCode }),
  };
};

/** For the social network, on each search without errors. */
export const getJourneySearch = (planner: JourneyPlannerState) => {
  const { ticketType, generalTicket, seasonFlexiTicket, stations } = planner;
  const journey = { origin: stations.from?.name, destination: stations.to?.name, ticketType };
  // Seasons return early, as their dates and passengers come from the season ticket. The end date
  // is sent as the length, for example 2025-08-04.
  if (ticketType === TicketTypes.SEASON_FLEXI) {
    return {
      ...journey,
      ...countSeasonPassengers(planner),
      departureDate: toServiceTime(seasonFlexiTicket.startDate.selectedDate).formatDate(),
      seasonTicketLength: toServiceTime(seasonFlexiTicket.endDate.selectedDate).formatDate(),
    };
  }
  const { adults, children, railcards, outboundDate, inboundDate } = generalTicket;
  const outbound = toServiceTime(outboundDate.selectedDate);
  const inbound = toServiceTime(inboundDate.selectedDate);
  // Spreading a false condition adds nothing, so singles and open returns carry no return keys. Of
  // several railcards, only the first is recorded.
  return {
    ...journey,
    adults,
    children,
    departureDate: outbound.formatDate(),
    departureTime: outbound.formatTime(),
    ...(ticketType === TicketTypes.RETURN && {
      returnDate: inbound.formatDate(),
      returnTime: inbound.formatTime(),
    }),
    ...(railcards[0] && { railcard: railcards[0].label }),
  };
};

/** For the attribution service, on each search without errors. */
export const getAttributionSearch = (
  { ticketType, stations: { from, to } }: JourneyPlannerState,
  customerId: number | null,
) => ({
  description: ticketType,
  searchQuery: `${from?.name} to ${to?.name}`,
  customData: {
    'Origin CRS': from?.crs,
    Origin: from?.name,
    'Destination CRS': to?.crs,
    Destination: to?.name,
    'User ID': customerId,
    'Journey Type': ticketType,
  },
});
