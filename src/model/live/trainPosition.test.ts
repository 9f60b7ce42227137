/*
 * Follows one train along three stops, with the clock faked at different times. `points` hold the
 * expected times and `stops` the matching places on the line, 100 apart; both lists must keep the
 * same order, because `moveTrainIcon` pairs them by index.
 */
import { aCallingPoint, at, momentAt } from './liveFixtures';
import { getTimestamp } from './railTime';
import { moveTrainIcon } from './trainPosition';

afterEach(() => jest.useRealTimers());

const points = [
  aCallingPoint({ locationName: 'Guildford', eta: at('10:00'), etd: at('10:02') }),
  aCallingPoint({ locationName: 'Woking', eta: at('10:10'), etd: at('10:12') }),
  aCallingPoint({ locationName: 'London Waterloo', eta: at('10:40') }),
];
const stops = points.map(({ locationName, etd, eta }, index) => ({
  name: locationName,
  position: (index + 1) * 100,
  realTimestamp: getTimestamp(etd ?? eta),
}));

// Between stops the position follows the time elapsed: 10:07 is 5 of the 10 minutes from 10:02 to
// 10:12, hence 150; 10:19 is 7 of 28, hence 225.
test.each([
  ['09:59', undefined],
  ['10:01', { position: 100, location: 'Guildford', isAtStation: true }],
  ['10:07', { position: 150, location: 'Guildford', isAtStation: false }],
  ['10:11', { position: 200, location: 'Woking', isAtStation: true }],
  ['10:19', { position: 225, location: 'Woking', isAtStation: false }],
  ['10:41', { position: 300, location: 'London Waterloo', isAtStation: true }],
])('the train at %s', (clock, position) => {
  jest.useFakeTimers({ now: momentAt(clock) });
  expect(moveTrainIcon(stops, points)).toEqual(position);
});

test('a train stays at its stop if the next one is cancelled', () => {
  jest.useFakeTimers({ now: momentAt('10:15') });
  const [first = {}, second = {}, last = {}] = points;
  const place = moveTrainIcon(stops.slice(0, 2), [first, second, { ...last, isCancelled: true }]);
  expect(place).toMatchObject({ location: 'Woking', isAtStation: true });
});

test('stops that are not laid out yet are skipped', () => {
  jest.useFakeTimers({ now: momentAt('10:11') });
  // The train is at Woking, whose place is missing, and Waterloo cannot be reached from an unknown
  // place.
  const laidOut = [stops[0], undefined, stops[2]];
  expect(moveTrainIcon(laidOut, points)).toBeUndefined();
});
