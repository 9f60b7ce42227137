import { aLiveService, at, momentAt } from '@/model/live/liveFixtures';
import { getEarlierTime, isPastLatestPage } from './pageTimes';

const leaving = (departure: string) =>
  aLiveService({ scheduledTime: { departure: at(departure), arrival: at('23:00') } });

test.each([
  ['12:00', ['12:10', '12:50'], { time: at('11:30'), isUseful: true }],
  ['12:00', ['08:40', '09:20'], { time: at('08:00'), isUseful: true }],
  ['12:01', ['08:40', '09:20'], { time: at('08:00'), isUseful: false }],
  ['00:10', ['00:20', '01:00'], { time: '2026-05-31T23:40:00', isUseful: false }],
  ['12:00', [], { time: undefined, isUseful: false }],
])('at %s, before the trains at %j', (now, departures, earlier) => {
  jest.spyOn(Date, 'now').mockReturnValue(momentAt(now).getTime());
  expect(getEarlierTime(departures.map(leaving))).toEqual(earlier);
});

test('what leaves nine hours from now is for the journey planner', () => {
  jest.spyOn(Date, 'now').mockReturnValue(momentAt('10:00').getTime());
  expect([undefined, at('18:59'), at('19:00')].map(isPastLatestPage)).toEqual([false, false, true]);
});
