/*
 * Checks what Journey derives from its stops and legs: the number of changes, the times and
 * duration, replacement buses and the cancellation queries. Legs and stops come from fixtures, and
 * each test overrides just the parts it is about.
 */
import { Journey } from './Journey';
import { aJourney, aLeg, aStop } from './journeyPlanFixtures';

// The 7 in each record must be ignored: three legs give 2 changes, and an empty or missing list
// gives 0 rather than -1.
it.each([
  [{ changes: 7, legs: [aLeg(), aLeg(), aLeg()] }, 2],
  [{ changes: 7, legs: [] }, 0],
  [{ changes: 7 }, 0],
])('counts the changes from the legs', (record, changes) => {
  expect(new Journey(record).changes).toBe(changes);
});

// One second of delay is enough to count as adjusted. The duration runs from the expected
// departure, so it is 25 hours, 29 minutes and 59 seconds, and the incomplete minute is dropped.
it('distinguishes expected from scheduled times', () => {
  const journey = aJourney({
    departure: '2026-07-01T10:00:00',
    expectedDeparture: '2026-07-01T10:00:01',
    arrival: '2026-07-02T11:30:00',
  });
  expect([journey.isAdjustedDepartureTime(), journey.isAdjustedArrivalTime()]).toEqual([
    true,
    false,
  ]);
  expect(journey.getDepartureDateTime()?.formatISOForAPI()).toBe('2026-07-01T10:00:01');
  expect(journey.getDepartureDateTime(false)?.formatISOForAPI()).toBe('2026-07-01T10:00:00');
  expect(journey.getTripDurationInMinutes()).toBe(25 * 60 + 29);
  expect(journey.getTripDuration()).toEqual({ hours: 25, minutes: 29 });
});

// Without times and legs the queries must answer undefined or false instead of throwing.
it('has only the stations of a season ticket', () => {
  const journey = new Journey({ origin: { station: { name: 'Guildford' } } });
  expect(journey.origin?.station?.name).toBe('Guildford');
  expect([journey.getTripDuration(), journey.getFirstLeg()]).toEqual([undefined, undefined]);
  expect([journey.isAdjustedDepartureTime(), journey.hasBusReplacement()]).toEqual([false, false]);
});

it('finds a replacement bus on any leg', () => {
  const bus = aLeg({ serviceDetails: { mode: 'ReplacementBus' } });
  expect(aJourney({ legs: [aLeg(), bus] }).hasBusReplacement()).toBe(true);
  expect(aJourney().hasBusReplacement()).toBe(false);
});

describe('a cancellation', () => {
  const cancelled = { ...aStop({}), cancelled: true };
  const noStart = aLeg({ origin: [cancelled] });
  const noEnd = aLeg({ destination: [cancelled] });
  const halfStart = aLeg({ origin: [cancelled, aStop({})] });
  const none = aLeg({ origin: [cancelled], destination: [cancelled] });
  // The rows below name the expected queries by their index in this list, so its order matters.
  const queries = [
    'isCancelledAtOrigin',
    'isCancelledAtDestination',
    'isPartiallyCancelledAtOrigin',
    'isPartiallyCancelledAtDestination',
    'isPartiallyCancelled',
    'isFullyCancelled',
  ] as const;

  // A direct train's only leg is both first and last, which is why one cancelled stop gives both 2
  // and 3. With two trains, 0 and 1 never apply and 4 takes over.
  it.each([
    ['of the only boarding stop', [noStart], [0, 2, 3]],
    ['of the only last stop', [noEnd], [1, 2, 3]],
    ['of one of two boarding stops', [halfStart], [2, 3]],
    ['of a whole direct train', [none], [0, 1, 2, 3, 5]],
    ['of the first of two trains', [none, aLeg()], [2, 4]],
    ['of the end of the second train', [aLeg(), noEnd], [3, 4]],
    ['of both trains', [none, none], [2, 3, 4, 5]],
  ])('%s', (_, legs, expected) => {
    const answers = (isCancelled: boolean) => {
      const journey = aJourney({ isCancelled, legs });
      return queries.filter((query) => journey[query]());
    };
    expect(answers(true)).toEqual(expected.map((index) => queries[index]));
    // The same cancelled stops must count for nothing while the journey itself is not marked as
    // cancelled.
    expect(answers(false)).toEqual([]);
  });
});
