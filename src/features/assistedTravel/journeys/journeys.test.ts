import type { FoundJourney } from '@/features/journeyAlerts/trains/getPassengerAssistServices';
import { makeLeg } from '../assistanceFixtures';
import type { PreviousAssistedJourney } from '../assistanceRecords';
import { getEnd, getStart } from './legTimes';
import { travelAssistMatchService } from './travelAssistMatchService';
import { isInOrder } from './useChosenTrain';
import { isWayBack } from './useTravelAssistPreviousJourneys';

const [origin, destination] = [
  { name: 'Tonbridge', nlc: '5229' },
  { name: 'London Bridge', nlc: '5148' },
];
const outward = [
  makeLeg(['London Bridge', '5148', '9:05'], ['Tonbridge', '5229', '09:40'], '02/07/2026'),
];
const day = '2026-07-02';

const previous = (clock: string): PreviousAssistedJourney => {
  const [departureHour = '', departureMinutes = ''] = clock.split(':');
  return {
    origin,
    destination,
    departureDate: '24/06/2026',
    departureHour,
    departureMinutes,
    arrivalHour: '23',
    arrivalMinutes: '59',
    legs: [{ trainUid: 'A' }, { trainUid: 'B' }],
  };
};

const service = (departure: string, arrival = departure, uids = ['B', 'A']): FoundJourney => ({
  id: departure,
  changes: 1,
  origin: { station: origin, time: { scheduledTime: `${day}T${departure}:00` } },
  destination: { station: destination, time: { scheduledTime: `${day}T${arrival}:00` } },
  legs: uids.map((trainUid) => ({ origin: [], destination: [], serviceDetails: { trainUid } })),
});

test('the times of a booking are London’s, and may lack a digit', () => {
  expect(getStart(outward)).toMatchObject({ day, clock: '09:05', nlc: '5148' });
  expect(getStart(outward).time?.getISOString()).toBe('2026-07-02T08:05:00.000Z');
  expect(getEnd([{ ...outward[0], arrivalHour: undefined } as never]).time).toBeUndefined();
});

test.each([
  ['leaves later on that day', '09:41', day, true],
  ['leaves in the minute of the arrival', '09:40', day, false],
  ['leaves earlier, but on a later day', '08:00', '2026-07-03', true],
])('a way back that %s', (_, clock, chosenDay, isOffered) => {
  expect(isWayBack(previous(clock), outward, chosenDay)).toBe(isOffered);
});

test.each([
  ['the same trains at the same time', service('09:15'), true],
  ['other trains', service('09:15', '10:00', ['A']), false],
  ['the same trains later', service('09:20'), false],
])('an earlier journey is found again among %s', (_, found, isFound) => {
  const match = travelAssistMatchService({
    journey: previous('9:15'),
    selectedDay: day,
    services: [service('09:10'), found],
  });
  expect(match).toBe(isFound ? found : undefined);
});

test.each([
  ['there', '08:00', '09:05', false, false],
  ['there', '08:00', '09:04', false, true],
  ['back', '09:40', '10:00', true, true],
  ['back', '09:39', '10:00', true, false],
])('a train %s from %s to %s', (_, departure, arrival, isReturn, fits) => {
  expect(isInOrder(service(departure, arrival), outward, isReturn)).toBe(fits);
});
