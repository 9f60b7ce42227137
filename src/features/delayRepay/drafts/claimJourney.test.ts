import { format } from 'date-fns';
import { toLondonClockDate } from '@/model/londonTime';
import type { DRCustomerTicket } from '../requests';
import { getDelayedDay, getNoonUtc, toDelayedDate } from './claimDay';
import {
  filterDRTicketsByDate,
  parseAdditionalInfo,
  parseCustomLegsToDRJourney,
  parseJourneyToDRJourney,
  parseManualJourneyToDRJourney,
} from './claimJourney';

const [brighton, gatwick, victoria] = [
  { crs: 'BTN', name: 'Brighton' },
  { crs: 'GTW', name: 'Gatwick Airport' },
  { crs: 'VIC', name: 'London Victoria' },
];

const service = (departureTime: string, arrivalTime: string) => ({
  departureTime,
  arrivalTime,
  toc: { code: 'KV' },
  uid: 'C12345',
});

const saturday = toDelayedDate('2026-07-04');

const joined = {
  changeStation: ['GTW'],
  day: 'SATURDAY',
  departureDate: '2026-07-04',
  departureTime: '07:12',
  originStation: 'BTN',
  originStationName: 'Brighton',
  destinationStation: 'VIC',
  destinationStationName: 'London Victoria',
  scheduledArrivalTime: '08:35',
};

test('joins the trains that the customer has chosen', () => {
  const legs = [
    { from: brighton, to: gatwick, service: service('07:12', '07:40') },
    { from: gatwick, to: victoria, service: service('08:01', '08:35') },
  ];
  const journey = parseCustomLegsToDRJourney(legs, saturday);
  expect(journey).toMatchObject({ ...joined, autofilled: false, travelId: null });

  const travel = { id: 5, day: 'SATURDAY', legs: journey.legs ?? [] } as const;
  expect(parseJourneyToDRJourney({ travel }, saturday)).toEqual({
    ...joined,
    legs: journey.legs,
    autofilled: true,
    travelId: 5,
  });
  const rule = '-'.repeat(44);
  expect(parseAdditionalInfo(journey, 'Late.')).toBe(
    `Late.

${rule}
QUAV Data (v1)
${rule}
Journey ID: -
Leg 1: 07:12 BTN to 07:40 GTW (KV C12345)
Leg 2: 08:01 GTW to 08:35 VIC (KV C12345)`,
  );
  expect([parseAdditionalInfo({}, 'Late.'), parseAdditionalInfo({})]).toEqual(['Late.\n\n', '']);
});

test('a typed journey has the time that the picker showed', () => {
  const departingTime = toLondonClockDate(Date.parse('2026-07-09T06:45:31Z'));
  expect(format(departingTime, 'HH:mm')).toBe('07:45');
  const details = { from: brighton, to: victoria, via: gatwick, departingTime };
  expect(parseManualJourneyToDRJourney(details, saturday)).toEqual({
    changeStation: ['GTW'],
    departureDate: '2026-07-04',
    departureTime: '07:45:00',
    originStation: 'BTN',
    destinationStation: 'VIC',
    scheduledArrivalTime: null,
  });
});

test('finds the tickets of the day that was chosen, ends included', () => {
  const tickets = [
    ['2026-07-01', '2026-07-03'],
    ['2026-07-01', '2026-07-04'],
    ['2026-07-04', '2026-07-10'],
    ['2026-07-05', '2026-07-10'],
  ].map(([startDate, expiryDate]) => ({ startDate, expiryDate }) as DRCustomerTicket);
  expect(getDelayedDay(saturday)).toBe('2026-07-04');
  expect(filterDRTicketsByDate(getNoonUtc(saturday), tickets)).toEqual(tickets.slice(1, 3));
});
