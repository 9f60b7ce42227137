/*
 * Checks how a trip derives its type, fares, times, totals and id from the slots that are filled.
 * Trips and fares come from shared fixtures, and most cases are tables of input and expected
 * result.
 */
import { TripOrderTypes } from '@/config/ticketTypes';
import { aFare, aJourney, aTicket, aTrip } from './orderFixtures';

/**
 * The ids differ so that a test can tell by id alone which fares were picked.
 */
const single = aFare({ id: 'out' });
const back = aFare({ id: 'back' });
const season = aFare({ id: 'season', ticketTypeCode: { code: '7DS', isSeason: true } });
const dayPass = aFare({ id: 'day', ticketTypeCode: { code: 'SDP' } });
const rover = aFare({ id: 'rover', ticketTypeCode: { code: '14R' } });
const known = aFare({ id: 'known' });

// Cases with two filled slots pin down the precedence: a return beats a known fare, a season beats
// a return, and a rover found in the fareOnly slot beats a season.
it.each([
  ['SINGLE', { outwardSingle: single }, ['out']],
  ['SINGLE', {}, []],
  ['RETURN_SINGLES', { outwardSingle: single, returnSingle: back }, ['out', 'back']],
  ['RETURN_SINGLE', { returnSingle: back }, ['back']],
  ['RETURN', { return: back, fareOnly: known }, ['back']],
  ['SEASON', { season, return: back }, ['season']],
  ['FARE_ONLY', { fareOnly: known, outwardSingle: single }, ['known']],
  ['DAYPASS', { return: dayPass }, ['day']],
  ['ROVERSRANGERS', { season, fareOnly: rover }, ['rover']],
] as const)('is %s and has its journey fares (%#)', (type, fares, ids) => {
  const trip = aTrip(fares);
  expect(trip.getType()).toBe(TripOrderTypes[type]);
  expect(trip.getJourneyFares().map((fare) => fare.id)).toEqual(ids);
});

describe('the earliest time', () => {
  const outwardJourney = aJourney('2026-07-01T10:00:00', '2026-07-01T11:00:00');

  it.each([
    ['is the departure of a trip by train', { ticketTypeCode: { code: 'SDS' } }, '10:00'],
    ['is the start of validity of a day pass', { ticketTypeCode: { code: 'SD1' } }, '00:00'],
  ])('%s', (_, fields, time) => {
    // Both cases have the same 10:00 train, so only the ticket code decides between the departure
    // and the start of validity.
    const trip = aTrip({ return: aFare({ ...fields, outwardJourney }) });
    expect(trip.getEarliestTime()?.formatTime()).toBe(time);
  });

  it('is the start of validity if no leg has a time, and undefined without a journey', () => {
    // The only leg has a transfer time and no departure, so the result has to come from validFrom.
    const timeless = { validFrom: '2026-07-01T00:00:00', legs: [{ transferTime: 5 }] };
    const trip = aTrip({ outwardSingle: aFare({ outwardJourney: timeless }) });
    expect(trip.getEarliestTime()?.formatDate()).toBe('2026-07-01');
    expect(aTrip().getEarliestTime()).toBeUndefined();
  });
});

describe('buses at the ends of a journey', () => {
  // The only refundable ticket in these trips is the one of the bus, which lets the last
  // expectation depend on whether a bus is present.
  const bus = aFare({ id: 'bus', tickets: [aTicket({ price: 300, refundState: 'refundable' })] });

  it.each([
    [undefined, []],
    [{}, []],
    [{ outward: {}, inward: null }, []],
    [{ outward: { origin: bus, destination: null }, inward: { destination: bus } }, ['bus', 'bus']],
  ])('are products, not journey fares (%#)', (plusBus, ids) => {
    const trip = aTrip({ outwardSingle: single, plusBus });
    // The same bus at two ends is listed twice, since nothing removes duplicates.
    expect(trip.getPlusBusFares().map((fare) => fare.id)).toEqual(ids);
    expect(trip.getProducts().map((fare) => fare.id)).toEqual(['out', ...ids]);
    // The total stays at the price of the single; the 300 pence of each bus is left out.
    expect(trip.getTotalPrice()).toBe(1250);
    expect(trip.hasRefundableTicket()).toBe(ids.length > 0);
  });
});

it('counts the passengers of the fare with most of them', () => {
  const family = aFare({ tickets: [aTicket({ adults: 2 }), aTicket({ adults: 0, children: 3 })] });
  const trip = aTrip({ outwardSingle: single, returnSingle: family });
  // The single has fewer passengers, and its count is not added to that of the family: the result
  // is the maximum, 2 adults and 3 children.
  expect([trip.getTotalMaxAdults(), trip.getTotalMaxChildren()]).toEqual([2, 3]);
});

it.each([
  [false, true, true],
  [false, false, false],
  [true, true, false],
])('smartcard %s, tickets printed %s: trip printed %s', (itso, printed, isPrinted) => {
  const fares = { outwardSingle: aFare({ tickets: [aTicket({ printed })] }) };
  expect(aTrip(fares, { itso }).isPrinted()).toBe(isPrinted);
});

// In the last case no order part precedes the trip, so the expression finds nothing and the id is
// returned whole.
it.each([
  ['orders/12/trips/34', '34'],
  ['/orders/12/trips/34', '34'],
  ['34', '34'],
  ['/trips/34', 'trips/34'],
])('finds the own part of the id %s', (id, cleanId) => {
  expect(aTrip({}, { id }).getCleanId()).toBe(cleanId);
});
