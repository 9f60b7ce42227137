/*
 * Checks the status text of services, lists of legs and single legs, the combined status of a
 * journey and the times on a service card. The clock is frozen for each test, because the status
 * depends on whether the expected departure has already passed.
 */
import type { RealTimeClassification } from '@/config/journeys';
import {
  checkLegStatus,
  getClassification,
  getTimetableSchedule,
  isUnknownDelay,
} from './legStatus';
import { aLiveLeg, aLiveService, at, momentAt } from './liveFixtures';

// Half a minute past the hour lets 10:00 and 10:00:20 count as departed and 10:01 as still to
// come.
beforeEach(() => jest.useFakeTimers({ now: momentAt('10:00:30') }));
afterEach(() => jest.useRealTimers());

/**
 * Replaces only the real times. The delays in the rows are measured against the fixture's
 * timetable of 10:00 to 11:00.
 */
const expected = (departure: string, arrival = '11:00') =>
  aLiveLeg({ realTime: { departure: at(departure), arrival: at(arrival) } });

// A measured delay wins over the classification, which only supplies the text when there is none.
// The train due out at 10:01 is also expected seven minutes late at its destination, but until it
// leaves only the one minute at departure counts. Once a train has left, its arrival decides, so a
// late start with a punctual arrival reads "Scheduled".
test.each<[string, RealTimeClassification, ReturnType<typeof expected>, string?, boolean?]>([
  ['left on time', 'ONTIME', expected('10:00'), 'On time', true],
  ['called delayed, but to time', 'DELAYED', expected('10:00'), 'On time', true],
  ['to leave one minute late', 'DELAYED', expected('10:01', '11:07'), '1 min late', false],
  ['left, to arrive late', 'DELAYED', expected('10:00:20', '11:07'), '7 mins late', true],
  ['left late, to arrive to time', 'NORMAL', expected('10:00:20'), 'Scheduled', true],
  ['of unknown delay', 'ON_TIME_INDETERMINATE', expected('10:00'), undefined, true],
  ['without times', 'CANCELLED', aLiveLeg({ scheduledTime: null }), 'Cancelled', false],
])('status of a train %s', (_, realtimeClassification, leg, classification, isDeparted) => {
  const service = aLiveService({ realtimeClassification }, [leg]);
  const status = { classification, realtimeClassification, isDeparted };
  expect(getClassification(service)).toEqual(status);
});

// A list has no classification of its own, so that field stays undefined. For the single leg the
// two minutes go unnoticed and the text comes from its classification.
test('status of a list of legs, and of a leg by itself', () => {
  const leg = expected('10:02');
  expect(getClassification([leg]).classification).toBe('2 mins late');
  expect(getClassification([leg]).realtimeClassification).toBeUndefined();
  expect(getClassification(leg).classification).toBe('Scheduled');
});

test('unknown delays', () => {
  expect(isUnknownDelay('LEG_DELAYED_INDETERMINATE')).toBe(true);
  expect(isUnknownDelay('DELAYED')).toBe(false);
});

test("the combined status of a journey's legs", () => {
  const cancelled = aLiveLeg({ realtimeClassification: 'CANCELLED' });
  const bus = aLiveLeg({ mode: 'REPLACEMENT_BUS', operator: { code: 'XR' } });
  const walk = aLiveLeg({ mode: 'WALK', operator: undefined });

  // With no legs, the 0 cancelled ones equal the 0 in total, so all legs count as cancelled while
  // the first and any flags stay false.
  expect(checkLegStatus()).toEqual({
    legSeverity: 'default',
    isFirstLegScheduled: false,
    isAllLegsCancelled: true,
    isFirstLegCancelled: false,
    isAnyLegCancelled: false,
    isAnyLegDelayed: false,
    operatorNamesA11y: '[]',
  });
  // The worst leg sets the severity for the whole journey.
  expect(checkLegStatus([expected('10:03'), cancelled, expected('10:12')])).toMatchObject({
    legSeverity: 'major',
    isFirstLegScheduled: true,
    isAllLegsCancelled: false,
    isFirstLegCancelled: false,
    isAnyLegCancelled: true,
    isAnyLegDelayed: true,
  });
  // When every leg is cancelled, the flag for any leg is false, as it stands for a partly
  // cancelled journey.
  expect(checkLegStatus([cancelled])).toMatchObject({
    isAllLegsCancelled: true,
    isFirstLegCancelled: true,
    isAnyLegCancelled: false,
    operatorNamesA11y: '["Northern, TRAIN."]',
  });
  // The walk has no operator, so its entry begins with the comma, and the underscore of the bus
  // mode is spoken as a space.
  expect(checkLegStatus([aLiveLeg(), walk, bus]).operatorNamesA11y).toBe(
    '["Northern, TRAIN.",", WALK.","and","XR, REPLACEMENT BUS."]',
  );
});

test.each([
  // Unknown delay, cancelled, then the times shown and the severity of departure and arrival.
  [false, false, '10:04', '11:00', 'minor', 'default'],
  [true, false, '10:00', '11:00', 'major', 'major'],
  [false, true, '10:04', '11:00', 'major', 'major'],
])('a card with unknown delay %s, cancelled %s', (isUnknown, isCancelled, ...shown) => {
  // The scheduled arrival is left undefined on purpose: even with an unknown delay the card then
  // falls back to the real arrival, 11:00. Only the departure is flagged as delayed, so "minor"
  // reaches the departure alone.
  const schedule = getTimetableSchedule(
    isUnknown,
    '10:00',
    '10:04',
    undefined,
    '11:00',
    isCancelled,
    true,
    false,
    'minor',
  );
  expect([
    schedule.realDepartTime,
    schedule.realArriveTime,
    schedule.departureTimeSeverity,
    schedule.arrivalTimeSeverity,
  ]).toEqual(shown);
});
