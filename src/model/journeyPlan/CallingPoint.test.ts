/*
 * Checks which part of a train's route `CallingPoint` assigns to a leg, using stations named A to
 * E. The leg's id selects the route, then its origin and destination cut out the stretch.
 */
import { CallingPoint } from './CallingPoint';
import { aLeg } from './journeyPlanFixtures';

const stop = (nlc: string) => ({ station: { nlc } });
const stops = [...'ABCDE'].map(stop);
const aLegBetween = (origin: string, destination: string, id = '1') =>
  aLeg({ id, origin: [stop(origin)], destination: [stop(destination)] });

// Both forms must give the same route, as the constructor flattens partial lists into one.
describe.each([
  ['at once', stops],
  ['in parts', [stops.slice(0, 2), stops.slice(2)]],
])('stops that came %s', (_, route) => {
  const callingPoint = new CallingPoint({ 1: route });

  // An empty stretch covers a wrong direction as well as a station not served; its first and last
  // stations are then undefined, while the train's own ends remain A and E.
  it.each([
    ['B', 'D', 'BCD'],
    ['A', 'E', 'ABCDE'],
    ['D', 'B', ''],
    ['X', 'D', ''],
    ['B', 'X', ''],
  ])('give the stretch from %s to %s', (origin, destination, stretch) => {
    const leg = aLegBetween(origin, destination);
    const stations = callingPoint.getLegUnfiltered(leg).map(({ station }) => station?.nlc);
    expect(stations.join('')).toBe(stretch);
    expect(callingPoint.getLegOrigin(leg)?.nlc).toBe(stretch[0]);
    expect(callingPoint.getLegDestination(leg)?.nlc).toBe(stretch.at(-1));
    expect(callingPoint.getTrainOriginStation(leg)?.nlc).toBe('A');
    expect(callingPoint.getTrainDestinationStation(leg)?.nlc).toBe('E');
  });
});

it('finds the stops of a leg whose id has a slash in front in one answer only', () => {
  const callingPoint = new CallingPoint({ 'legs/1': stops });
  expect(callingPoint.getLegOrigin(aLegBetween('B', 'D', '/legs/1'))?.nlc).toBe('B');
});

it('has no stops for a walk', () => {
  // No route is stored under id 2, so the lookup falls back to an empty list.
  const walk = aLegBetween('A', 'B', '2');
  const callingPoint = new CallingPoint({ 1: stops });
  expect(callingPoint.getLegOrigin(walk)).toBeUndefined();
  expect(callingPoint.getTrainOriginStation(walk)).toBeUndefined();
});
