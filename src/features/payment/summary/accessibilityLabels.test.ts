import { aFare, aJourney, aTicket, aTrip } from '@/model/order/orderFixtures';
import { ServiceTime } from '@/model/ServiceTime';
import {
  formatValidDate,
  getTripAccessibilityLabels,
  getUP3JourneyAccessibilityLabels,
} from './accessibilityLabels';

test.each([
  [undefined, '-'],
  [new ServiceTime('no date'), '-'],
  [new ServiceTime('2026-07-01T00:30:00'), '1 July 2026'],
])('the date %s reads "%s"', (time, text) => {
  expect(formatValidDate(time)).toBe(text);
});

const outwardJourney = aJourney('2026-07-02T09:00:00', '2026-07-02T10:00:00');
const family = [aTicket({ adults: 2 }), aTicket({ adults: 0, children: 1 })];
const season = aFare({
  ticketTypeCode: { isSeason: true },
  outwardJourney: { validFrom: '2026-08-01T00:00:00' },
});

test.each([
  [
    'a single',
    aTrip({ outwardSingle: aFare({ outwardJourney, tickets: family }) }),
    ['ticketType.single', '2 July 2026', 3],
  ],
  [
    'two singles',
    aTrip({ outwardSingle: aFare({ outwardJourney }), returnSingle: aFare() }),
    ['ticketType.unknown', '2 July 2026', 1],
  ],
  ['a season', aTrip({ season }), ['ticketType.season', '1 August 2026', 1]],
  [
    'a ticket without a date',
    aTrip({ fareOnly: aFare() }),
    ['ticketType.fareOnly', 'ticket.validOn.unknown', 1],
  ],
])('the sentence about %s', (_, trip, [ticketType, validOn, numPassengers]) => {
  expect(getTripAccessibilityLabels(trip)).toEqual({
    ticketType,
    origin: 'Guildford',
    destination: 'London Waterloo',
    validOn,
    numPassengers,
  });
});

test('the sentence about a journey with assistance', () => {
  const leg = {
    departure: { name: 'Guildford' },
    arrival: { name: 'Woking' },
    changeAt: null,
    departureDate: '05/03/2026',
    departureHour: '09',
    departureMinutes: '05',
    arrivalDate: '05/03/2026',
  };
  const last = { ...leg, arrival: { name: 'Sway' }, arrivalHour: '11', arrivalMinutes: '40' };
  const start = {
    departureDate: 'Thursday, 5 Mar 2026',
    departureTime: '09:05',
    origin: 'Guildford',
  };
  expect(getUP3JourneyAccessibilityLabels([leg, last])).toEqual({
    ...start,
    destination: 'Sway',
    arrivalTime: '11:40',
    numberOfChanges: 1,
  });
  expect(getUP3JourneyAccessibilityLabels([leg])).toEqual({
    ...start,
    destination: 'Woking',
    arrivalTime: '',
    numberOfChanges: 0,
  });
  expect(getUP3JourneyAccessibilityLabels([])).toEqual({
    departureDate: '',
    departureTime: '',
    origin: '',
    destination: '',
    arrivalTime: '',
    numberOfChanges: 0,
  });
});
