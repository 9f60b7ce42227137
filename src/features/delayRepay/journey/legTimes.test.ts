import type { LondonClockDate } from '@/model/londonTime';
import { getLastArrival, getSearchTime, selectServices, toDateTime } from './legTimes';

const at = (clock: string) => new Date(`2026-07-09T${clock}:00`) as LondonClockDate;
const train = (departureTime: string, arrivalTime = departureTime) => ({
  uid: departureTime,
  departureTime,
  arrivalTime,
});
const arriveAt = (clock: string) =>
  getLastArrival([{ departingAround: at('09:00'), service: train('09:00', clock) }]);

test.each([
  ['the first train', undefined, '08:15', '2026-07-03T08:15:00'],
  ['a second one, a little too early', '10:05', '10:00', '2026-07-03T10:00:00'],
  ['one after midnight', '23:50', '00:10', '2026-07-04T00:10:00'],
  ['one long after the last', '09:30', '21:00', '2026-07-03T21:00:00'],
])('searches %s on its day', (_what, arrival, clock, expected) => {
  const lastArrival = arrival && arriveAt(arrival);
  const time = getSearchTime(at(clock), lastArrival || undefined);
  expect(toDateTime('2026-07-03', time)).toBe(expected);
});

test.each([
  ['10:05', '10:00', ['10:04', '10:05', '11:00'], ['10:05', '11:00']],
  ['23:50', '23:55', ['23:40', '23:58', '00:10'], ['23:58', '00:10']],
  ['23:50', '00:10', ['23:40', '23:58', '00:10'], ['23:58', '00:10']],
  [undefined, '00:10', ['23:50', '00:05', '00:40'], ['00:05', '00:40']],
  [undefined, '23:50', ['23:30', '00:05'], ['23:30']],
])(
  'after an arrival at %s, around %s, the trains of %j that can be taken are %j',
  (arrival, clock, listed, expected) => {
    const lastArrival = arrival ? arriveAt(arrival) : undefined;
    const found = selectServices(
      listed.map((time) => train(time)),
      getSearchTime(at(clock), lastArrival),
      lastArrival,
    );
    expect(found.map(({ uid }) => uid)).toEqual(expected);
  },
);

test('a third train follows the second into the next day', () => {
  const legs = [
    { departingAround: at('22:00'), service: train('22:10', '23:50') },
    { departingAround: at('00:00'), service: train('23:55', '00:30') },
  ];
  const lastArrival = getLastArrival(legs);
  expect(toDateTime('2026-07-03', getSearchTime(at('00:45'), lastArrival))).toBe(
    '2026-07-04T00:45:00',
  );
});
