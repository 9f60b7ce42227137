/*
 * Runs `matchTrips` on small orders and compares the last trip id of each ticket, the trip found
 * for the request and the first one to be taken out. Known tickets take their looks from fixture
 * trips, so ids, looks and ages decide each case.
 */
import { aFare, aTrip } from '@/model/order/orderFixtures';
import { type AskedTicket, type BasketTicket, matchTrips } from './basketTickets';
import { getLookOfTrip } from './ticketLook';

const single = (id: string) => aTrip({ outwardSingle: aFare() }, { id });
const week = (id: string) =>
  aTrip({ season: aFare({ ticketTypeCode: { code: '7DS', isSeason: true } }) }, { id });
/**
 * With `addedAt: 0` a ticket is too old for an equal trip to count as its repetition; a case that
 * needs one passes `Date.now()`.
 */
const ticketOf = (trip: ReturnType<typeof aTrip>, more: Partial<BasketTicket> = {}) => ({
  tripIds: [trip.id],
  look: getLookOfTrip(trip),
  addedAt: 0,
  ...more,
});
const reported = (trip: ReturnType<typeof aTrip>) => ticketOf(trip, { tripIds: [] });

interface Case {
  readonly known?: readonly BasketTicket[];
  readonly asked?: AskedTicket;
  /** The ids of the trips that the tickets have, of the one asked for, and of those to be taken out. */
  readonly expected: readonly [tickets: readonly string[], added?: string, unwanted?: string];
}

// In the fourth case 'a' is gone, so its ticket takes the last equal trip, 'c', and 'b' joins as a
// surprise.
test.each<[string, ReturnType<typeof aTrip>[], Case]>([
  ['an order without a list is accepted', [single('a'), single('b')], { expected: [['a', 'b']] }],
  [
    'a ticket asked for by its id alone is not one that was reported',
    [single('a'), week('b')],
    {
      known: [ticketOf(single('a')), reported(week('b'))],
      asked: { look: {} },
      expected: [['a', ''], undefined, 'b'],
    },
  ],
  [
    'an accepted ticket is the new trip, even if that looks like a reported one',
    [single('a'), week('b')],
    {
      known: [ticketOf(single('a')), reported(week('b'))],
      asked: { look: { ticketTypes: '7DX' }, isAccepted: true },
      expected: [['a', '', 'b'], 'b'],
    },
  ],
  [
    'a trip that got another id elsewhere does not make an equal one a repetition',
    [single('b'), single('c')],
    { known: [ticketOf(single('a'))], expected: [['c', 'b']] },
  ],
  [
    'a repetition is taken out',
    [single('a'), single('b')],
    { known: [ticketOf(single('a'), { addedAt: Date.now() })], expected: [['a'], undefined, 'b'] },
  ],
])('%s', (_what, trips, { known, asked, expected }) => {
  const { tickets, added, unwanted } = matchTrips(trips, known, asked);
  // A reported ticket has no id and shows as ''. Listing `expected` by index fills up omitted
  // entries, as `toEqual` compares array lengths.
  expect([tickets.map(({ tripIds }) => tripIds.at(-1) ?? ''), added?.id, unwanted[0]?.id]).toEqual([
    expected[0],
    expected[1],
    expected[2],
  ]);
});
