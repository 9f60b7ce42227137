/*
 * Runs judgeSmartcard over two tables of cases, the first about isAvailable and the second about
 * isBlocked together with it. Small builders make the trips, the cards and the call with defaults
 * that suit an ordinary adult ticket, so a row states mainly what differs. The fares end on 10
 * July 2026, and the dates in the second table lie around that day.
 */
import type { CustomerSmartcard } from '@/features/smartcards/CustomerSmartcard';
import { aFare, anOrder, aTrip } from '@/model/order/orderFixtures';
import { DeliveryOption } from '../DeliveryOption';
import { judgeSmartcard } from './judgeSmartcard';

const adult = { adults: 1, children: 0 };
const child = { adults: 0, children: 1 };

/**
 * The extra fields are spread last, so they can add to the fare or replace its outward journey.
 */
const fareFor = (tickets: readonly object[], fields: object = {}) =>
  aFare({ tickets, outwardJourney: { validTo: '2026-07-10T23:59:00' }, ...fields });
const single = (...tickets: readonly object[]) => aTrip({ outwardSingle: fareFor(tickets) });
const season = (...tickets: readonly object[]) =>
  aTrip({ season: fareFor(tickets, { ticketTypeCode: { isSeason: true } }) });

const card = (fields: Partial<CustomerSmartcard> = {}): CustomerSmartcard => ({
  cardStatus: 'ACTIVE',
  passengerType: 'ADULT',
  replacementInProgress: false,
  productAvailability: 2,
  availableForMoreProducts: true,
  ...fields,
});
/**
 * The passenger type has to be CHILD, because the birth date is ignored on other cards.
 */
const childCard = (cardHolderDateOfBirth: string) =>
  card({ passengerType: 'CHILD', cardHolderDateOfBirth });

/**
 * The errors go into the option, while the remaining settings are spread last and so override
 * isSignedIn. With isDeliverableOnTime true, a card whose availableForMoreProducts is false would
 * pass.
 */
const judge = (
  trips: ReturnType<typeof single>[],
  smartcard?: CustomerSmartcard,
  {
    errors = [],
    ...more
  }: { errors?: object[]; isSignedIn?: boolean; disableSmartCollection?: boolean } = {},
) =>
  judgeSmartcard({
    order: anOrder({ trips }),
    option: new DeliveryOption({ errors, isDeliverableOnTime: false }),
    smartcard,
    isSignedIn: true,
    ...more,
  });

const guest = { isSignedIn: false };

// The judge calls run while the table is built, before the tests start, so an exception in one row
// stops the whole file. The ticket for two adults fails on a card but passes for a guest, because
// the passenger type counts only after signing in.
it.each<[string, ReturnType<typeof judge>, boolean]>([
  ['one adult ticket on an adult card', judge([single(adult)], card()), true],
  ['two trips', judge([single(adult), single(adult)], card()), false],
  ['two tickets', judge([single(adult, adult)], card()), false],
  ['one ticket for two adults', judge([single({ adults: 2 })], card()), false],
  [
    'one ticket for two adults, for a guest',
    judge([single({ adults: 2 })], undefined, guest),
    true,
  ],
  ['a child ticket on an adult card', judge([single(child)], card()), false],
  ['a child ticket for a guest', judge([single(child)], undefined, guest), false],
  ['a customer without a card', judge([single(adult)]), true],
  ['a full card', judge([single(adult)], card({ productAvailability: 0 })), false],
  [
    'a new card that waits for its first ticket',
    judge([single(adult)], card({ cardStatus: 'AWAITING_PRODUCT', productAvailability: 0 })),
    true,
  ],
  ['an unfinished application', judge([single(adult)], card({ cardStatus: 'PENDING' })), false],
  [
    'a card that takes no more',
    judge([single(adult)], card({ availableForMoreProducts: false })),
    false,
  ],
  [
    'smartcards out of order',
    judge([single(adult)], card(), { disableSmartCollection: true }),
    false,
  ],
  [
    'a guest who is told to sign in',
    judge([single(adult)], undefined, { ...guest, errors: [{ NotLoggedInError: '' }] }),
    true,
  ],
])('%s', (_case, { isAvailable }, expected) => {
  expect(isAvailable).toBe(expected);
});

// A child born on 10 March 2010 reaches 196 months on 10 July 2026, the last day of the season,
// which still counts; born a day earlier, the card is blocked. Other fares use 192 months, which
// moves the edge to 10 July 2010.
it.each<[string, ReturnType<typeof judge>, boolean]>([
  ['expires on the last day', judge([single(adult)], card({ expiryDate: '2026-07-10' })), false],
  [
    'expires a day too early',
    judge([single(adult)], card({ expiryDate: '2026-07-09T12:00:00' })),
    true,
  ],
  [
    'is of a child who turns 16 on the last day',
    judge([single(child)], childCard('2010-07-10')),
    false,
  ],
  ['is of a child who is 16 by then', judge([single(child)], childCard('2010-07-09')), true],
  ['is of a child who is 16, for a season', judge([season(child)], childCard('2010-03-10')), false],
  [
    'is of a child who is too old for a season',
    judge([season(child)], childCard('2010-03-09')),
    true,
  ],
  [
    'cannot come in time',
    judge([single(adult)], undefined, { errors: [{ SmartcardCantBeDeliveredInTimeError: '' }] }),
    true,
  ],
])('a card that %s', (_which, { isBlocked, isAvailable }, expected) => {
  // Nothing except the block stands in the way in these rows, so isAvailable has to be its exact
  // opposite.
  expect([isBlocked, isAvailable]).toEqual([expected, !expected]);
});
