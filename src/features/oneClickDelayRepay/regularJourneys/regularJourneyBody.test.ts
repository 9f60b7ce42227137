import type { FoundJourney } from '@/features/journeyAlerts/trains/getPassengerAssistServices';
import { getRegularJourneyBody } from './regularJourneyBody';

const stop = (nlc: string, time: string) => ({
  station: { nlc },
  time: { scheduledTime: `2026-07-06T${time}:00` },
});

const journey = {
  id: '1',
  changes: 0,
  origin: stop('1', '08:05'),
  destination: stop('3', '08:50'),
  legs: [
    {
      origin: [stop('1', '08:05')],
      destination: [stop('2', '08:10')],
      serviceDetails: { mode: 'Walk' },
      transferTime: 5,
    },
    {
      origin: [stop('2', '08:15')],
      destination: [stop('3', '08:50')],
      serviceDetails: { mode: 'Train', toc: { id: 'KV' }, trainUid: 'C12345', reservable: 'No' },
    },
  ],
} satisfies FoundJourney;

test('only trains have times, which are those of UTC', () => {
  const body = getRegularJourneyBody({
    form: { cocsCustomerId: 7, daysOfWeek: ['MONDAY', 'FRIDAY'], journeyType: 'WEEKDAY' },
    from: { nlc: '1', crs: 'AAA' },
    to: { nlc: '3', crs: 'CCC' },
    selected: [journey],
  });
  const common = { facilities: '', isTemporaryTrain: undefined, seats: [] };
  expect(body).toEqual({
    daysOfWeek: ['monday', 'friday'],
    destination: '3',
    destinationCRS: 'CCC',
    journeyId: null,
    journeyType: 'weekday',
    origin: '1',
    originCRS: 'AAA',
    routeCode: '00000',
    services: [
      {
        time: '08:05',
        legs: [
          { ...common, origin: '1', destination: '2', mode: 'Walk', toc: null, transferTime: 5 },
          {
            ...common,
            origin: '2',
            destination: '3',
            mode: 'Train',
            toc: 'KV',
            transferTime: 0,
            departure: '2026-07-06T07:15:00.000Z',
            arrival: '2026-07-06T07:50:00.000Z',
            reservable: 'No',
            tuid: 'C12345',
          },
        ],
      },
    ],
  });
});
