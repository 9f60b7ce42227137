/*
 * Checks which times of a journey are shown or crossed out, how long it lasts and how the wait
 * until departure is worded. The departure is read from the first leg and the arrival from the
 * last, so a second leg is added on the other side to catch a mix-up.
 */
import {
  getArrivalTimetable,
  getDepartureTimetable,
  getEstimatedTimeToDepart,
  getJourneyDuration,
} from './legTimes';
import { aLiveLeg, aLiveService, at } from './liveFixtures';

// Only a late train gets a crossed-out time. Thirty seconds are enough, although both times then
// read 10:00. An early train keeps its scheduled time, and a real time without a readable
// scheduled one is ignored.
test.each([
  // Scheduled time, actual time, time shown, crossed-out time.
  ['late', at('10:00'), at('10:03'), '10:03', '10:00'],
  ['late by seconds', at('10:00'), at('10:00:30'), '10:00', '10:00'],
  ['punctual', at('10:00'), at('10:00'), '10:00', undefined],
  ['early', at('10:00'), at('09:58'), '10:00', undefined],
  ['without a real time', at('10:00'), undefined, '10:00', undefined],
  ['with a real time only', undefined, at('10:03'), undefined, undefined],
  ['with an unreadable real time', at('10:00'), 'soon', '10:00', undefined],
  ['with an unreadable timetable', 'soon', at('10:03'), undefined, undefined],
])('a train %s', (_, scheduled, real, shown, struck) => {
  const departure = { scheduledTime: { departure: scheduled }, realTime: { departure: real } };
  // For a train that is not late, the raw real time holds the scheduled value and the raw
  // scheduled time is undefined.
  expect(getDepartureTimetable([departure, aLiveLeg()])).toEqual({
    realDepartureTime: shown,
    scheduledDepartureTime: struck,
    realDepartureTimeRaw: struck ? real : scheduled,
    scheduledDepartureTimeRaw: struck && scheduled,
  });
  const arrival = { scheduledTime: { arrival: scheduled }, realTime: { arrival: real } };
  expect(getArrivalTimetable([aLiveLeg(), arrival])).toMatchObject({
    realArrivalTime: shown,
    scheduledArrivalTime: struck,
  });
});

test('a journey without legs has no times', () => {
  expect(Object.values(getDepartureTimetable([]))).toEqual(Array(4).fill(undefined));
  expect(Object.values(getArrivalTimetable(undefined))).toEqual(Array(4).fill(undefined));
});

// The arrival at 10:50 is ahead of the fixture's 11:00, so the scheduled time stands: from 10:10
// to 11:00 is 50 minutes, not 40.
test('a journey lasts from its expected departure to its expected arrival', () => {
  const leg = aLiveLeg({ realTime: { departure: at('10:10'), arrival: at('10:50') } });
  expect(getJourneyDuration(leg)).toEqual({ duration: '50 mins' });
});

// The wait is given as one more than the full minutes left: 30 seconds read "1 min" and 59 minutes
// "60 mins". A departure already past reads "< 1 min", and an unreadable time gives an empty text.
test.each([
  ['09:58', '< 1 min'],
  ['10:00:30', '1 min'],
  ['10:01', '2 mins'],
  ['10:59', '60 mins'],
  ['11:00', '1 hr +'],
  ['soon', ''],
])('at 10:00 a train at %s', (departure, estimatedTimeToDepart) => {
  const leg = aLiveLeg({ scheduledTime: { departure: at(departure) } });
  const service = aLiveService({}, [leg]);
  // The current time is passed in, so these cases need no fake clock.
  expect(getEstimatedTimeToDepart(service, at('10:00'))).toEqual({ estimatedTimeToDepart });
});
