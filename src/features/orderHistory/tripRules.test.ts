import {
  aFare,
  aJourney,
  anOrder,
  aTicket,
  aTrip,
  guildford,
  waterloo,
} from '@/model/order/orderFixtures';
import { ServiceTime } from '@/model/ServiceTime';
import { getFareDetailsUrl } from './details/fareDetailsUrl';
import { describeTripAlerts } from './details/tripAlerts';
import { canBeAmended, canHaveAlert } from './details/tripOptions';
import { describeJourney } from './journey/describeJourney';
import { formatPurchaseDate } from './OrderHeading';

const leg = { mode: 'Train', origin: guildford, destination: waterloo };
const day = '2026-07-02T';

test.each([
  ['overnight', '2026-07-02T23:30:00', '2026-07-03T01:30:00', { hours: 2, minutes: 0, changes: 0 }],
  ['over a day', '2026-07-02T08:00:00', '2026-07-03T09:05:00', { hours: 25, minutes: 5 }],
  ['without a time', undefined, `${day}09:00:00`, { hours: 0, minutes: 0, departureTime: '' }],
])('a journey %s', (_kind, departure, arrival, expected) => {
  const outwardJourney = { legs: [{ ...leg, departure, arrival }] };
  const trip = aTrip({ outwardSingle: aFare({ outwardJourney }) });
  expect(describeJourney(trip)).toMatchObject(expected);
});

test.each([
  ['2026-07-02T23:30:00Z', '2 July 2026'],
  ['2026-07-02T23:30:00+01:00', '2 July 2026'],
  [undefined, ''],
  ['soon', ''],
])('an order placed at %s', (purchaseDate, expected) => {
  expect(formatPurchaseDate({ purchaseDate })).toBe(expected);
});

test.each([
  [
    'a return with a railcard',
    { isReturn: true },
    { adults: 1, price: 1250, railcard: { code: 'YNG' } },
    '/02.07.26/12.50/Standard/Adult?railCard=YNG&returnDate=02.07.26',
  ],
  [
    'a child in first class',
    { isFirstClass: true },
    { adults: 0, children: 1, price: 905 },
    '/02.07.26/9.05/First/Child?',
  ],
])('the page about %s', (_kind, ticketTypeCode, ticket, end) => {
  const fare = aFare({
    ticketTypeCode,
    origin: { ...guildford, crs: '' },
    outwardJourney: aJourney(`${day}09:00:00`, `${day}10:00:00`),
  });
  expect(getFareDetailsUrl('https://fares', fare, aTicket(ticket))).toBe(
    `https://fares/5631/WAT${end}`,
  );
});

const inMinutes = (minutes: number) => ServiceTime.now().plus({ minutes }).formatISOForAPI();

const advanceIn = (minutes: number, isAdvance = true) =>
  aTrip({
    outwardSingle: aFare({
      ticketTypeCode: { isAdvance },
      outwardJourney: aJourney(inMinutes(minutes), inMinutes(minutes + 60)),
    }),
  });

test.each([
  ['in time', advanceIn(32), {}, true],
  ['half an hour before the train', advanceIn(30), {}, false],
  ['paid by PayPal', advanceIn(32), { payments: { paypal: [] } }, false],
  ['for any train', advanceIn(32, false), {}, false],
  ['delivered otherwise', advanceIn(32), { delivery: { fulfilmentMethod: '00009' } }, false],
  ['without a train', aTrip(), {}, false],
])('whether a ticket %s can be amended', (_kind, trip, fields, expected) => {
  const order = anOrder({ delivery: { fulfilmentMethod: '00006' }, ...fields });
  expect(canBeAmended(order, trip, ['00005', '00006'])).toBe(expected);
});

test.each([
  ['that leaves soon', advanceIn(1), true],
  ['that has left', advanceIn(-1), false],
  ['with a season', aTrip({ season: aFare() }), true],
])('whether there are alerts for a trip %s', (_kind, trip, expected) => {
  expect(canHaveAlert(trip)).toBe(expected);
});

test('a trip of two singles gets an alert for each way, without transfers', () => {
  const walk = { mode: 'Walk', origin: waterloo, destination: waterloo, transferTime: 5 };
  const train = { ...leg, tuid: 'C1', departure: `${day}09:05:00`, arrival: `${day}10:00:00` };
  const trip = aTrip({
    outwardSingle: aFare({ outwardJourney: { legs: [walk, train] } }),
    returnSingle: aFare({ outwardJourney: aJourney(`${day}17:00:00`, `${day}18:00:00`) }),
  });
  const owner = {
    orderId: '12',
    customerId: 7,
    email: 'a@b.example',
    preference: { isEmailNotification: true },
  };
  const alerts = describeTripAlerts(trip, owner);
  expect(alerts).toMatchObject([
    {
      alertFrom: '2026-07-02',
      departureTime: '09:05:00',
      origin: 'GLD',
      destination: 'WAT',
      tripId: '34',
      legs: [{ trainUid: 'C1', legOrder: 1, groupId: 1, arrivalTime: '10:00:00' }],
    },
    { departureTime: '17:00:00' },
  ]);
});
