import { aFare, aJourney, anOrder, aTrip, waterloo } from '@/model/order/orderFixtures';
import { getDestinationName, isOneClickDelayRepayPossible } from './confirmationRules';

const arrival = { ...waterloo, name: 'London Waterloo East' };
const outwardJourney = aJourney('2026-07-02T09:00:00', '2026-07-02T10:05:00', {
  legs: [{ mode: 'Train', destination: arrival, toc: { code: 'KV' } }],
});
const single = aTrip({ outwardSingle: aFare({ outwardJourney }) });
const fareOnly = aTrip({ fareOnly: aFare({ outwardJourney }) });
const season = aTrip({ season: aFare() });

test.each([
  ['a train', [single], 'London Waterloo East'],
  ['a ticket ordered again', [fareOnly], 'London Waterloo'],
  ['a season', [season], 'London Waterloo'],
  ['a ticket for no particular train', [aTrip()], 'London Waterloo'],
  ['two trips', [single, season], undefined],
])('with %s the customer is off to the right station', (_, trips, station) => {
  expect(getDestinationName({ trips })).toBe(station);
});

test.each([
  ['00006', single, 'KV', true],
  ['00006', single, 'XX', false],
  ['00006', aTrip(), undefined, false],
  ['00001', season, 'XX', true],
  ['00005', season, 'KV', false],
])('with delivery %s, delays may be claimable with one press', (method, trip, toc, isPossible) => {
  const order = anOrder({ delivery: { fulfilmentMethod: method }, trips: [trip] });
  expect(isOneClickDelayRepayPossible(order, toc)).toBe(isPossible);
});
