/*
 * Checks the analytics events that are built from one shared planner state. The state fills both
 * the general ticket and the season ticket with different values, and withTypes switches only the
 * ticket type, so each row shows which half an event was read from. No store or analytics service
 * takes part, as the functions under test take the planner as an argument.
 */
import { TicketTypes } from '@/config/journeyPlanner';
import type { LondonClockDate } from '@/model/londonTime';
import { initialChoices, type JourneyPlannerState } from '../plannerChoices';
import { getAttributionSearch, getJourneySearch, getTicketSearch } from './searchRecords';

/**
 * A date-time text without an offset is parsed in the machine's own time zone, so the hours read
 * 09:15 wherever the tests run.
 */
const at = (text: string) => ({ selectedDate: new Date(text) as LondonClockDate });
const railcard = { code: 'JCP', label: 'Jobcentre Plus', quantity: 1 };
const planner: JourneyPlannerState = {
  ...initialChoices,
  generalTicket: {
    ...initialChoices.generalTicket,
    children: 2,
    outboundDate: at('2025-07-04T09:15'),
    inboundDate: at('2025-07-05T17:30'),
  },
  seasonFlexiTicket: {
    ...initialChoices.seasonFlexiTicket,
    demographic: 'Child',
    startDate: at('2025-07-04T00:00'),
    endDate: at('2025-08-04T00:00'),
  },
  stations: { from: { name: 'Guildford', crs: 'GLD' }, to: { name: 'York', crs: 'YRK' } },
};
const withTypes = (ticketType: string) => ({ ...planner, ticketType });

const stations = { origin: 'Guildford', destination: 'York' };
/**
 * live_search is true in all rows because the dates of the planner lie before the running clock.
 */
const common = { ...stations, flow_step: 'Journey Plan', via_or_avoid: false, live_search: true };
const single = { adult: 1, child: 2, outbound_datetime: '2025-07-04T09:15:00' };
const none = { railcards: null, railcard_applied: false };
/**
 * The return on 5 July is on another day than the departure on 4 July, hence the open return flag.
 */
const inward = { return_datetime: '2025-07-05T17:30:00', open_return_search: true };

// The season row expects 1 child, from the demographic, although the general ticket has 2
// children. Its time is midnight because that is when startDate begins.
it.each([
  [TicketTypes.SINGLE, { ...single, ...none }],
  [TicketTypes.OPEN_RETURN, { ...single, ...none, ...inward }],
  [TicketTypes.SEASON_FLEXI, { adult: 0, child: 1, ...none, outbound_datetime: '00:00:00' }],
])('records a press of the search button for %s', (ticketType, expected) => {
  expect(getTicketSearch(withTypes(ticketType))).toEqual({
    ticket_search_type: ticketType,
    ...common,
    ...expected,
  });
});

it('records railcards, the station to avoid and the discount code', () => {
  const generalTicket = {
    ...planner.generalTicket,
    railcards: [railcard, { ...railcard, label: 'Senior Railcard' }],
    discountCode: 'SUMMER',
  };
  const viaAvoid = { name: 'Reading', avoid: true };
  const search = { ...planner, generalTicket, stations: { ...planner.stations, viaAvoid } };
  expect(getTicketSearch(search)).toMatchObject({
    railcards: 'Jobcentre Plus, Senior Railcard',
    railcard_applied: true,
    via_or_avoid: true,
    discount_code: 'SUMMER',
  });
  // The second railcard is left out here, while the event above joins both labels.
  expect(getJourneySearch(search)).toMatchObject({ railcard: 'Jobcentre Plus' });
});

const outward = { adults: 1, children: 2, departureDate: '2025-07-04', departureTime: '09:15' };

// An open return records no return date in this event; only the plain return does.
it.each([
  [TicketTypes.OPEN_RETURN, outward],
  [TicketTypes.RETURN, { ...outward, returnDate: '2025-07-05', returnTime: '17:30' }],
  [
    TicketTypes.SEASON_FLEXI,
    { adults: 0, children: 1, departureDate: '2025-07-04', seasonTicketLength: '2025-08-04' },
  ],
])('records a search that goes ahead for %s', (ticketType, expected) => {
  expect(getJourneySearch(withTypes(ticketType))).toEqual({ ...stations, ticketType, ...expected });
  expect(getAttributionSearch(withTypes(ticketType), 7)).toMatchObject({
    description: ticketType,
    searchQuery: 'Guildford to York',
    customData: { 'Origin CRS': 'GLD', 'User ID': 7, 'Journey Type': ticketType },
  });
});
