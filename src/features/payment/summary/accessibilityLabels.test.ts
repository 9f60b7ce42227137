import { aFare, aJourney, aTicket, aTrip } from '@/model/order/orderFixtures';
import { ServiceTime } from '@/model/ServiceTime';
import { formatValidDate, getTripAccessibilityLabels } from './accessibilityLabels';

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
