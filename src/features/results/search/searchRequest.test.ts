/*
 * Checks what the planner's choices become in the body of a request, and which event each ticket
 * type leads to.
 */
import type { JourneyPlannerState } from '@/features/planner/plannerChoices';
import { initialChoices } from '@/features/planner/plannerChoices';
import { getLondonDateTime } from '@/model/live/railTime';
import { createSearch, getSearchEvent } from './searchRequest';

/**
 * One code serves as id, name and both station codes.
 */
const station = (nlc: string) => ({ id: nlc, nlc, crs: nlc, name: nlc, isGroupStation: false });

/**
 * `changes` replaces whole top-level parts: a new `generalTicket` would not be merged with this
 * one.
 */
const planned = (changes: Partial<JourneyPlannerState> = {}): JourneyPlannerState => ({
  ...initialChoices,
  stations: {
    from: station('5193'),
    to: station('5142'),
    viaAvoid: { ...station('5244'), avoid: true },
  },
  generalTicket: {
    ...initialChoices.generalTicket,
    adults: 2,
    outboundDate: { isArriveBy: true, selectedDate: getLondonDateTime('2026-07-01T10:00:00') },
    inboundDate: { selectedDate: getLondonDateTime('2026-07-01T17:30:00') },
    railcards: [{ code: 'YNG', label: '16-25 Railcard', quantity: 2 }],
    discount: { promoCode: 'TRAIN10' },
  },
  ...changes,
});

// Arriving by 10:00 sets the end of the outward range, while the return, without `isArriveBy`,
// sets a start. A railcard with quantity 2 is listed twice. In July London is an hour ahead of
// UTC, so a body in UTC would say 09:00.
test("the search request has the planner's choices, in London time", () => {
  const search = createSearch(planned({ ticketType: 'Return' }), 7, true);
  expect(search.getRequestBody('kelvora')).toMatchObject({
    customerId: 7,
    origin: '5193',
    destination: '5142',
    outward: { rangeEnd: '2026-07-01T10:00:00', arriveDepart: 'Arrive' },
    return: { rangeStart: '2026-07-01T17:30:00', arriveDepart: 'Depart' },
    adults: 2,
    railcards: ['YNG', 'YNG'],
    preferences: { avoid: ['5244'], via: null, loadEarlier: true },
    promoCode: 'TRAIN10',
    doRealTime: true,
  });
  expect(search.sortByDeparture).toBe(false);
});

// 'Favourites' has no event, so no search starts.
test.each([
  ['Single', 'SINGLE_SERVICES_REQUESTED'],
  ['Open return', 'SINGLE_SERVICES_REQUESTED'],
  ['Return', 'RETURN_SERVICES_REQUESTED'],
  ['Favourites', undefined],
])('a search for the ticket type %s is %s', (ticketType, type) => {
  expect(getSearchEvent(createSearch(planned({ ticketType })))?.type).toBe(type);
});
