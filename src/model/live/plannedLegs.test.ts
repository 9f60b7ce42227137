/*
 * Checks how planned legs and stops take on the shape of live data, and how live legs find their
 * planned counterparts. The tests of `parseJPLeg` share one journey whose times differ from most
 * of those at the stops, which shows where a resulting time came from. Only the test of the stops
 * ahead depends on the current time, so it alone fakes the clock.
 */
import type { TransitModes } from '@/config/journeys';
import { aJourney } from '../journeyPlan/journeyPlanFixtures';
import { StationStop } from '../journeyPlan/StationStop';
import { aCallingPoint, aLiveLeg, aPlannedLeg, aPlannedStop, at, momentAt } from './liveFixtures';
import {
  parseAvailableJourneyFromDepartureServiceLocations,
  parseJPLeg,
  parseLocations,
  setLegIds,
} from './plannedLegs';

const journey = aJourney({
  departure: at('10:00'),
  expectedDeparture: at('10:02'),
  arrival: at('12:00'),
  expectedArrival: at('12:05'),
});

afterEach(() => jest.useRealTimers());

test('a planned leg keeps the times of its stops', () => {
  // The origin is given no adjusted time, so the fixture repeats 10:00 there, and that wins over
  // the journey's expected 10:02.
  const leg = aPlannedLeg({ destination: [aPlannedStop('WAT', at('11:00'), at('11:04'))] });
  expect(parseJPLeg(leg, journey)).toEqual({
    ...leg,
    scheduledTime: { departure: at('10:00'), arrival: at('11:00') },
    realTime: { departure: at('10:00'), arrival: at('11:04') },
  });
});

test('a planned leg without times takes those of its journey, in London’s time', () => {
  // These stops carry no times, so a walk takes the journey's. The 10 minutes of transfer are
  // added to the arrival only: 12:00 becomes 12:10, and the expected 12:05 becomes 12:15.
  const aWalk = (mode: TransitModes) =>
    aPlannedLeg({
      origin: [aPlannedStop('GLD')],
      destination: [aPlannedStop('WAT')],
      serviceDetails: { mode, transferTime: 10 },
    });
  expect(parseJPLeg(aWalk('Walk'), journey)).toMatchObject({
    scheduledTime: { departure: at('10:00'), arrival: at('12:10') },
    realTime: { departure: at('10:02'), arrival: at('12:15') },
  });
  // Metro is a mode whose missing times are not filled in from the journey.
  expect(parseJPLeg(aWalk('Metro'), journey)).toMatchObject({
    scheduledTime: { departure: undefined, arrival: undefined },
    realTime: { departure: undefined, arrival: undefined },
  });
});

test('a train without expected times does not get the delay of its journey', () => {
  const time = { scheduledTime: at('10:30') };
  // Without an adjusted time the stop falls back on its own scheduled 10:30, not on the journey's
  // expected 12:05.
  const leg = aPlannedLeg({ destination: [{ station: { crs: 'WOK' }, time }] });
  expect(parseJPLeg(leg, journey).realTime.arrival).toBe(at('10:30'));
});

test('planned stops become calling points, each with its own cancellation and delay', () => {
  // Marked late although both times agree: `isDelayed` needs both conditions.
  const delayed = {
    time: { scheduledTime: at('10:30'), adjustedTime: at('10:30'), delayed: true },
  };
  // CLJ has no time, so it is left out of the result.
  const stops = [
    aPlannedStop('GLD', at('10:00'), at('10:02')),
    { ...aPlannedStop('WOK'), ...delayed, cancelled: true },
    { station: { crs: 'CLJ' } },
  ].map((stop) => new StationStop(stop));
  const times = (scheduled: string, expected = scheduled) => ({
    sta: at(scheduled),
    std: at(scheduled),
    eta: at(expected),
    etd: at(expected),
  });
  expect(parseLocations(stops, aPlannedLeg())).toEqual({
    operator: 'Northern',
    locations: [
      {
        crs: 'GLD',
        locationName: 'Station GLD',
        platform: '1',
        isCancelled: undefined,
        isDelayed: false,
        ...times('10:00', '10:02'),
      },
      {
        crs: 'WOK',
        locationName: 'Station WOK',
        platform: '1',
        isCancelled: true,
        isDelayed: true,
        ...times('10:30'),
      },
    ],
  });
});

// The limit is strict: A leaves in 5 minutes and fails "more than 5", and B, in 10, fails "more
// than 10". B counts by its expected 10:10, not its scheduled 10:04. D has no departure time and
// passes any limit. No stop is called Z, so the list is not cut short.
test.each([
  ['C', undefined, ['A', 'B', 'C']],
  ['C', 5, ['B', 'C']],
  ['Z', 5, ['B', 'C', 'D']],
  ['Z', 10, ['C', 'D']],
])('at 10:00, stops up to %s more than %s minutes ahead', (destination, minutes, names) => {
  jest.useFakeTimers({ now: momentAt('10:00') });
  const points = [
    aCallingPoint({ crs: 'A', std: at('10:05') }),
    aCallingPoint({ crs: 'B', std: at('10:04'), etd: at('10:10') }),
    aCallingPoint({ crs: 'C', std: at('10:20') }),
    aCallingPoint({ crs: 'D', sta: at('10:30'), std: null }),
  ].map((point) => ({ ...point, locationName: point.crs }));
  expect(
    parseAvailableJourneyFromDepartureServiceLocations(points, destination, minutes).map(
      ({ name }) => name,
    ),
  ).toEqual(names);
});

test('live legs are matched to planned legs by both stations', () => {
  const live = aLiveLeg();
  // Both planned legs fit the first live leg, and the last one wins. Its `trainRID` joins
  // 20260601, 67 for the letter C, and 12345.
  const planned = [aPlannedLeg({ id: '1' }), aPlannedLeg({ id: '2' })];
  expect(setLegIds(planned, [live, aLiveLeg({ board: { crs: 'WOK' } })])).toEqual([
    { ...live, legId: '2', trainRID: '202606016712345' },
    aLiveLeg({ board: { crs: 'WOK' } }),
  ]);
  expect(setLegIds()).toEqual([]);
});
