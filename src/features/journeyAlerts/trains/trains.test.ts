import { startBackend } from '@/app/testing/startBackend';
import { londonBridge, tonbridge } from '../alertFixtures';
import { type FoundJourney, getPassengerAssistServices } from './getPassengerAssistServices';
import { getEarlierPage, getLaterPage, getWindow } from './trainPages';

const backend = startBackend();

test.each([
  ['07:00', true, '2026-07-01T06:59:00', '2026-07-01T09:00:00', 'Depart'],
  ['07:00', false, '2026-07-01T05:00:00', '2026-07-01T07:01:00', 'Arrive'],
  ['23:30', true, '2026-07-01T23:29:00', '2026-07-02T01:30:00', 'Depart'],
])('a search for %s (departing: %s) begins at %s', async (clock, isDepart, start, end, way) => {
  await getPassengerAssistServices({
    origin: tonbridge.nlc,
    destination: londonBridge.nlc,
    time: `2026-07-01T${clock}:00`,
    isDepart,
  });
  expect(backend.received('POST /jp/journey-plan')[0]?.body).toMatchObject({
    outward: { rangeStart: start, rangeEnd: end, arriveDepart: way },
    delayRepayFiltering: false,
  });
});

test.each([
  ['23:30', 30],
  ['01:15', 75],
  ['12:00', 120],
  ['22:00', 120],
])('a search at %s reaches %i minutes', (clock, minutes) => {
  expect(getWindow(`2026-07-01T${clock}:00`)).toBe(minutes);
});

const date = '2099-07-01';
const aTrain = (departure: string, arrival: string) =>
  ({
    origin: { time: { scheduledTime: departure } },
    destination: { time: { scheduledTime: arrival } },
  }) as FoundJourney;
const on = (clock: string, day = date) => `${day}T${clock}:00`;

test.each([
  ['the first train arrives', [on('08:00'), on('08:40')], on('08:40'), false],
  ['past midnight', [on('23:40'), on('00:10', '2099-07-02')], on('00:10', '2099-07-02'), false],
  ['at the start of the day', [on('00:02'), on('00:10')], on('00:30'), true],
] as const)('earlier trains: %s', (_which, [departure, arrival], time, isLast) => {
  expect(getEarlierPage([aTrain(departure, arrival)], date, departure)).toEqual({
    time,
    isDepart: false,
    isLast,
  });
});

test.each([
  [on('22:58'), { time: on('22:59'), isDepart: true, isLast: false }],
  [on('22:59'), { time: on('23:00'), isDepart: true, isLast: true }],
  [on('00:10', '2099-07-02'), undefined],
])('later trains than the one at %s', (departure, page) => {
  expect(getLaterPage([aTrain(departure, departure)], date)).toEqual(page);
});
