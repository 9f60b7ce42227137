/*
 * Checks the times, status and arrival flags worked out for a stop of a live service. The clock is
 * frozen at 10:05, so whether a stop is past or ahead depends only on the times in its fixture.
 * Times that cannot be used are covered too: one function then answers with an empty object, the
 * other with an error object.
 */
import {
  getCallingPointInformation,
  getCallingPointInformationForTMJ,
  getRtRaw,
  getStRaw,
  hasArrivedAtStation,
  hasDepartedStation,
} from './callingPoints';
import { aCallingPoint, at, momentAt } from './liveFixtures';

beforeEach(() => jest.useFakeTimers({ now: momentAt('10:05') }));
afterEach(() => jest.useRealTimers());

test('the departure and arrival times of a stop', () => {
  // The estimate wins over the actual arrival; for the departure there is no estimate, so the
  // actual time is taken.
  const point = aCallingPoint({ sta: 'sta', std: 'std', eta: 'eta', ata: 'ata', atd: 'atd' });
  expect([getRtRaw(point, false), getRtRaw(point, true)]).toEqual(['eta', 'atd']);
  expect([getStRaw(point, false), getStRaw(point, true)]).toEqual(['sta', 'std']);
  const terminus = aCallingPoint({ sta: 'sta', std: null });
  expect([getRtRaw(terminus, true), getStRaw(terminus, true)]).toEqual(['sta', 'sta']);
  expect([getRtRaw({}, true), getStRaw({}, true)]).toEqual(['', undefined]);
});

// Half a minute late is still "On time", as only whole minutes count. A cancelled stop that is 3
// minutes late keeps its crossed-out time and severity; only the status text changes.
test.each([
  // At 10:05: expected time, time shown, crossed-out time, severity, status.
  [{ eta: '10:00:30' }, '10:00', '', 'default', 'On time'],
  [{ eta: '10:03' }, '10:03', '10:00', 'minor', '3 mins late'],
  [{ eta: '10:05' }, '10:05', '10:00', 'major', '5 mins late'],
  [{ eta: '09:58' }, '09:58', '', 'normal', 'On time'],
  [{ eta: '10:00', isDelayed: true }, '10:00', '', 'default', 'Delayed'],
  [{ eta: '10:00', isCancelled: true, isDelayed: true }, '10:00', '', 'default', 'Cancelled'],
  [{ eta: '10:03', isCancelled: true }, '10:03', '10:00', 'minor', 'Cancelled'],
  [{ eta: '10:00', platform: 'BUS' }, '10:00', '', 'default', 'Scheduled'],
])('a stop due at 10:00 with %j', ({ eta, ...fields }, ...shown) => {
  const point = aCallingPoint({ sta: at('10:00'), eta: at(eta), ...fields });
  const information = getCallingPointInformation(point, false);
  expect([
    information.realTime,
    information.scheduledTime,
    information.severity,
    information.realTimeClassification,
  ]).toEqual(shown);
});

test('a stop without a timetable shows its time, one with an unreadable time nothing', () => {
  const unplanned = aCallingPoint({ eta: at('10:03') });
  expect(getCallingPointInformation(unplanned, false)).toMatchObject({
    realTime: '10:03',
    scheduledTime: '',
    arrived: true,
  });
  // Either time being unreadable empties the whole result, even if the other one is fine.
  expect(getCallingPointInformation(aCallingPoint({ eta: 'soon' }), false)).toEqual({});
  expect(getCallingPointInformation({ sta: 'soon', eta: at('10:03') }, false)).toEqual({});
});

// For an early train the scheduled time decides: due at 10:05 and with the clock at 10:05 it has
// not arrived, since the time must be strictly past.
test.each([
  // At 10:05.
  ['estimate passed', { sta: at('10:00'), eta: at('10:04') }, true],
  ['estimate ahead', { sta: at('10:00'), eta: at('10:06') }, false],
  ['actual before estimate', { sta: at('10:00'), eta: at('10:06'), ata: at('10:04') }, true],
  ['early, due just now', { sta: at('10:05'), ata: at('10:02') }, false],
  ['early, due before', { sta: at('10:04:59'), ata: at('10:02') }, true],
  ['no real arrival', { sta: at('10:00') }, false],
])('arrived: %s', (_, times, arrived) => {
  expect(hasArrivedAtStation(aCallingPoint(times))).toEqual({ arrived });
});

// The actual departure is preferred: at 10:06 it is still ahead, although the estimate of 10:04
// has passed. A timetable time alone does not count as departed.
test.each([
  ['estimate passed', { etd: at('10:04') }, true],
  ['estimate of this moment', { etd: at('10:05') }, false],
  ['actual before estimate', { etd: at('10:04'), atd: at('10:06') }, false],
  ['timetable only', { std: at('10:00') }, false],
])('departed: %s', (_, times, departed) => {
  expect(hasDepartedStation(aCallingPoint(times))).toEqual({ departed });
  expect(hasDepartedStation(undefined)).toEqual({ departed: false });
});

test('the stop of a tracked journey', () => {
  const point = aCallingPoint({ sta: at('10:00'), eta: at('10:03') });
  expect(getCallingPointInformationForTMJ(point, false)).toEqual({
    severity: 'minor',
    rtRaw: '2026-06-01T09:03:00.000Z',
    stRaw: '2026-06-01T09:00:00.000Z',
    isCancelled: false,
    isDelayed: false,
  });
  const unplanned = aCallingPoint({ eta: at('10:03') });
  expect(getCallingPointInformationForTMJ(unplanned, false)).toMatchObject({ severity: 'default' });
  // A stop with no times at all leaves an empty text, which cannot be turned into a date.
  expect(getCallingPointInformationForTMJ(aCallingPoint(), false)).toEqual({
    isError: true,
    error: expect.any(Error),
  });
});
