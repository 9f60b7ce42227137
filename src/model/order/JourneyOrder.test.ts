/*
 * Checks the times, ends, seats and expiry that a journey derives from its legs and dates, and the
 * position a station reads from its record.
 */
import { Station } from '../Station';
import { JourneyOrder } from './JourneyOrder';

const times = (journey: JourneyOrder) => [
  journey.getDepartureTime()?.formatTime(),
  journey.getArrivalTime()?.formatTime(),
  journey.getDuration(),
];

it('includes the transfers before and after the trains', () => {
  const journey = new JourneyOrder({
    legs: [
      { mode: 'Walk', transferTime: 10, origin: { name: 'Home Lane' } },
      { mode: 'Train', departure: '2026-07-01T10:00:00', arrival: '2026-07-01T11:00:00' },
      { mode: 'Walk', transferTime: 5, destination: { name: 'Park' } },
    ],
  });
  // The train runs from 10:00 to 11:00; 10 minutes of walking before it and 5 after it give 09:50,
  // 11:05 and 1 hour 15 minutes.
  expect(times(journey)).toEqual([
    '09:50',
    '11:05',
    expect.objectContaining({ hours: 1, minutes: 15 }),
  ]);
  expect([journey.getOrigin()?.name, journey.getDestination()?.name]).toEqual([
    'Home Lane',
    'Park',
  ]);
  expect(journey.getChanges()).toBe(2);
});

// Each row holds one argument, the list of legs, hence the three levels of brackets: first no legs
// at all, then a transfer alone.
it.each([[[]], [[{ transferTime: 10 }]]])('has no times without a timetable (%#)', (legs) => {
  expect(times(new JourneyOrder({ legs }))).toEqual([undefined, undefined, undefined]);
});

it.each([
  ['a seat', [{ seat: '14', coach: 'B' }], 1],
  ['a counted place', [{ seat: '***', coach: 'B' }], 0],
  ['a counted place in any coach', [{ seat: '14', coach: '***' }], 0],
  ['no seats', undefined, 0],
])('a leg with %s', (_, seats, legsWithSeats) => {
  expect(new JourneyOrder({ legs: [{ seats }] }).getLegsWithSeats()).toHaveLength(legsWithSeats);
});

describe('at half past midnight on a summer night in London', () => {
  // The UTC date is still 30 June at this moment. The times in the rows have no offset and are
  // read as London time, so the first has passed. The second is this very moment, which does not
  // yet count as expired.
  beforeEach(() => jest.useFakeTimers({ now: new Date('2026-06-30T23:30:00Z') }));
  afterEach(() => jest.useRealTimers());

  it.each([
    ['2026-06-30T23:59:00', true],
    ['2026-07-01T00:30:00', false],
    ['2026-07-01T23:59:00', false],
  ])('a journey valid to %s has expired: %s', (validTo, isExpired) => {
    expect(new JourneyOrder({ validTo }).isExpired()).toBe(isExpired);
  });
});

it('has the position of a station, if the record does', () => {
  expect(new Station({ latitude: '51.2', longitude: -0.58 }).getLatLng()).toEqual({
    lat: 51.2,
    lng: -0.58,
  });
  expect(new Station().getLatLng()).toEqual({ lat: undefined, lng: undefined });
});
