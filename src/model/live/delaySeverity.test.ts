/*
 * Tests how lateness is turned into a severity for a service, a station, a calling point and a
 * planned journey. One table runs the same departure through three of these rules, because their
 * limits differ. The other tests check which time is judged, departure or arrival, and how a
 * planned journey is rated.
 */
import { aJourney } from '../journeyPlan/journeyPlanFixtures';
import {
  getArrivalSeverity,
  getCallingPointSeverity,
  getJPSeverity,
  getLegStationDelay,
  getSeverity,
} from './delaySeverity';
import { aLiveLeg, at } from './liveFixtures';
import { getDifferenceInMinutes, getTimestamp } from './railTime';

// At 5 minutes the calling point is already "major", while the service and the station delay wait
// for 10. Seconds are dropped: 10:09:59 still counts as 9 minutes.
test.each([
  // Actual departure of the 10:00, then severity of the service and of the station delay, its text,
  // and severity and text of the calling point.
  ['09:57', 'default', 'normal', '', 'normal', 'On time'],
  ['10:00', 'default', 'normal', '', 'default', 'On time'],
  ['10:00:30', 'normal', 'normal', '', 'default', 'On time'],
  ['10:01', 'minor', 'minor', '1 min late', 'minor', 'Delayed'],
  ['10:04', 'minor', 'minor', '4 mins late', 'minor', 'Delayed'],
  ['10:05', 'minor', 'minor', '5 mins late', 'major', 'Delayed'],
  ['10:09:59', 'minor', 'minor', '9 mins late', 'major', 'Delayed'],
  ['10:10', 'major', 'major', '10 mins late', 'major', 'Delayed'],
  ['soon', 'default', 'default', '', 'default', 'Delayed'],
])('a departure at %s', (clock, service, station, delay, severity, classification) => {
  const real = at(clock);
  const scheduled = at('10:00');
  const legs = [aLiveLeg({ realTime: { departure: real } }), aLiveLeg()];
  expect(getSeverity(legs)).toEqual({ severity: service });
  expect(getLegStationDelay(real, scheduled)).toEqual({ delay, stationDelaySeverity: station });
  expect(
    getCallingPointSeverity(
      getDifferenceInMinutes(real, scheduled),
      getTimestamp(real) - getTimestamp(scheduled),
    ),
  ).toEqual({ severity, classification });
});

test('the delay of a train that has left is that of its arrival', () => {
  const legs = [
    aLiveLeg({ realTime: { departure: at('10:20') } }),
    aLiveLeg({ realTime: { arrival: at('11:03') } }),
  ];
  expect(getSeverity(legs).severity).toBe('major');
  // With `true` the late departure of the first leg no longer counts, only the arrival of the
  // last.
  expect(getSeverity(legs, true).severity).toBe('minor');
  expect(getArrivalSeverity(legs).severity).toBe('minor');
});

// Leaving early is rated "minor" here, unlike in the table above, where 09:57 gives "default" for
// the service.
test.each([
  ['10:00', 'normal'],
  ['09:57', 'minor'],
  ['10:12', 'major'],
])('a planned journey expected to leave at %s instead of 10:00', (departure, severity) => {
  const journey = aJourney({ departure: at('10:00'), expectedDeparture: at(departure) });
  expect(getJPSeverity(journey)).toEqual({ severity });
});
