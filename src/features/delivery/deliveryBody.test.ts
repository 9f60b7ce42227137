/*
 * Checks the request body built from a chosen delivery, and whether a customer's smartcard suits
 * the passengers of a trip. The first table passes through `read`, which flattens the body as it
 * would be sent, and compares just the fields each case is about. The second builds trips of one
 * ticket and varies the card's passenger type and status.
 */
import { SmartcardStatus } from '@/config/smartcards';
import { getNowDate } from '@/model/londonTime';
import { aFare, aTicket, aTrip } from '@/model/order/orderFixtures';
import { DeliveryOption } from './DeliveryOption';
import { type ChosenDelivery, getDeliveryBody } from './deliveryBody';
import { getTicketsInfo } from './getTicketsInfo';

const group = { nlc: '1072', name: 'London Terminals' };
const station = { nlc: '5631', name: 'Guildford' };
/**
 * The first trip starts from a group of stations and has tickets 1 and 2. Ticket 3 belongs to the
 * second trip and must not appear among the passengers, who are taken from the first.
 */
const trips = [
  aTrip({
    outwardSingle: aFare({ origin: group, tickets: [aTicket({ id: 1 }), aTicket({ id: 2 })] }),
  }),
  aTrip({ outwardSingle: aFare({ tickets: [aTicket({ id: 3 })] }) }),
];
/**
 * `station` is the sole collection point, so code 5631 in a result shows that the collection point
 * was used, and 1072 that the origin was.
 */
const option = (internalName: string) =>
  new DeliveryOption({ id: '2', internalName, price: 0, collectionPoints: [station] });
const smartcard = option('the-vexo-smartcard');
/**
 * The county and the birth date are there to be ignored: the country is sent as GBR all the same,
 * and a holder over 16 has no birth date in the body.
 */
const holder = {
  title: 'Ms',
  firstNames: 'Nora',
  surname: 'Newell',
  addressLine1: '1 High Street',
  addressLine2: '',
  addressLine3: '',
  town: 'Tonbridge',
  county: 'France',
  postCode: 'TN9 1AB',
  isOver16: true,
  birthdate: getNowDate(),
};

/**
 * The trip through JSON drops undefined fields and turns dates into text, as sending does.
 * Customer 7 applies unless a case names another.
 */
const read = (chosen: Omit<ChosenDelivery, 'trips'>) => {
  const { delivery, passengers, coordinates } = JSON.parse(
    JSON.stringify(getDeliveryBody({ trips, customerId: 7, ...chosen })),
  );
  return { ...delivery, passengers, coordinates };
};

// The smartcard rows show the order of choice for the location: a chosen station (5685) wins, then
// the first collection point if `isHVL` is set and the origin is a group (5631), then the origin
// itself (1072).
it.each<[string, Omit<ChosenDelivery, 'trips'>, object]>([
  [
    'a smartcard that has yet to be made',
    { option: smartcard, smartcardNumber: null },
    {
      collectionLocation: '1072',
      collectionStartDate: null,
      collectionWindowDays: 9,
      passengers: [1, 2].map((ticketId) => ({
        customerId: 7,
        ticketId,
        photocardDetails: null,
        smartcardDetails: { smartcardNumber: null },
      })),
    },
  ],
  [
    'a smartcard from a group of stations',
    { option: smartcard, isHVL: true },
    { collectionLocation: '5631' },
  ],
  [
    'a smartcard with a station and a day',
    {
      option: smartcard,
      isHVL: true,
      collection: {
        collectionStation: { nlc: '5685' },
        collectionStartDate: new Date('2026-07-01T00:00+01:00'),
      },
    },
    {
      collectionLocation: '5685',
      collectionStartDate: expect.stringMatching(/^\d{4}-\d\d-\d\dT[\d:]{8}(Z|[+-]\d\d:\d\d)$/),
    },
  ],
  [
    'day tickets collected at a station',
    {
      option: option('collect-from-station'),
      collection: { collectionStation: station, isSeason: false },
    },
    { collectionLocation: '5631', collectionWindowDays: null, passengers: undefined },
  ],
  [
    'a mobile ticket',
    { option: option('qorb'), passengerPhotocard: holder },
    {
      passengers: expect.arrayContaining([
        expect.objectContaining({
          ticketId: 2,
          smartcardDetails: null,
          photocardDetails: expect.objectContaining({
            id: null,
            nickName: null,
            cardHolder: expect.objectContaining({
              dob: null,
              address: expect.objectContaining({ country: 'GBR', line2: null }),
            }),
          }),
        }),
      ]),
    },
  ],
  [
    'an e-ticket without a position',
    { option: option('e-ticket'), position: { latitude: 1, longitude: 2, isGranted: false } },
    { passengers: undefined, coordinates: undefined },
  ],
])('describes the delivery of %s', (_what, chosen, expected) => {
  expect(read(chosen)).toMatchObject(expected);
});

// The error comes while the body is built, so a child without a birth date never gets as far as a
// request.
it('needs the birth date of a holder under 16', () => {
  const child = { ...holder, isOver16: false, birthdate: null };
  expect(() => read({ option: option('qorb'), passengerPhotocard: child })).toThrow(
    'date of birth',
  );
});

const { ACTIVE, AWAITING_PRODUCT, PENDING } = SmartcardStatus;
/**
 * Adults and children share one ticket, which is why the count is 1 in every case below.
 */
const people = (adults: number, children: number) =>
  aTrip({ outwardSingle: aFare({ tickets: [aTicket({ adults, children })] }) });

// A card that waits for its first ticket accepts even the other passenger type, while one still
// being made is refused even for its own. An active card needs all passengers to be of its type,
// so one adult with one child fails on an adult card.
it.each([
  ['no card', undefined, people(2, 0), true],
  ['an adult card', ['ADULT', ACTIVE], people(1, 0), true],
  ['an adult card', ['ADULT', ACTIVE], people(1, 1), false],
  ['a child card', ['CHILD', ACTIVE], people(0, 1), true],
  ['a child card', ['CHILD', ACTIVE], people(1, 0), false],
  ['a child card that waits for its first ticket', ['CHILD', AWAITING_PRODUCT], people(1, 0), true],
  ['a child card that is still being made', ['CHILD', PENDING], people(0, 1), false],
] as const)('%s and the passengers of a trip', (_card, card, trip, isCorrect) => {
  // Without a card both values are undefined, and `getTicketsInfo` then receives undefined in
  // place of a card.
  const [passengerType, cardStatus] = card ?? [];
  const info = getTicketsInfo([trip], passengerType && cardStatus && { passengerType, cardStatus });
  expect(info).toEqual({ isSmartCardPassengerTypeCorrect: isCorrect, ticketsCount: 1 });
});
