/*
 * Checks the request bodies built by `serialiseTrip` and `serialiseOrder` against literal
 * expectations. The gateway's `get` is replaced for all tests, so calling points come from a fixed
 * list of four stops. The tables vary the fares, the seat wishes and the buyer one at a time,
 * while a separate test follows the legs of one journey in full.
 */
import { aFare, aJourney, aLeg, aReturnFare, aStop } from '@/model/journeyPlan/journeyPlanFixtures';
import { SelectedService } from '@/model/journeyPlan/SelectedService';
import { guildford, waterloo } from '@/model/order/orderFixtures';
import { apiGateway } from '@/services/gateway/apiGateway';
import { serialiseOrder } from './serialiseOrder';
import { serialiseTrip } from './serialiseTrip';

const woking = { id: 'WOK', nlc: '5685', name: 'Woking' };
const portsmouth = { id: 'PMS', nlc: '5537', name: 'Portsmouth' };

/**
 * The stops are filed under the key 1 and run from Portsmouth to Waterloo, so a leg from Guildford
 * to Woking lies strictly inside the train's own route.
 */
const get = jest.spyOn(apiGateway, 'get').mockResolvedValue({
  status: 200,
  headers: {},
  data: { result: { 1: [portsmouth, guildford, woking, waterloo].map((stop) => aStop(stop)) } },
});
// `mockClear` forgets the recorded calls but keeps the resolved value, so `not.toHaveBeenCalled`
// speaks of its own test alone.
beforeEach(() => get.mockClear());

const single = { fare: aFare({ id: 'out', promotionalDiscountId: 5 }) };
const returnFare = { fare: aReturnFare() };
const wayBack = { fare: aFare({ id: 'back' }) };
/**
 * It has a journey on purpose: the season case expects empty legs all the same.
 */
const season = { fare: aFare({ id: 'season' }), isSeason: true, journey: aJourney() };

// Each row names only the fare fields that differ from null. The two open returns use the same
// fare: without `isOpenReturn` its id goes into `outwardSingle`, with it into `return`. The season
// row also shows that a season drops `fareOnly`.
it.each([
  ['a single', { outboundService: single }, { outwardSingle: 'out' }],
  [
    'two singles',
    { outboundService: single, returnService: wayBack },
    { outwardSingle: 'out', returnSingle: 'back' },
  ],
  [
    'a return fare for both ways',
    { outboundService: returnFare, returnService: wayBack },
    { return: 'return' },
  ],
  ['an open return, new', { outboundService: returnFare }, { outwardSingle: 'return' }],
  [
    'an open return, added',
    { outboundService: returnFare, isOpenReturn: true },
    { return: 'return' },
  ],
  ['a season', { outboundService: season, fareOnly: '9' }, { season: 'season' }],
  ['a known fare', { outboundService: new SelectedService(), fareOnly: '9' }, { fareOnly: '9' }],
  [
    'a discount',
    { outboundService: single, promoCode: 'SAVE' },
    { outwardSingle: 'out', promoCode: 'SAVE' },
  ],
])('%s', async (_what, selection, expected) => {
  const noBus = { origin: null, destination: null };
  // `expected` is spread last, so that it overrides the nulls above it.
  expect(await serialiseTrip(selection)).toEqual({
    fares: {
      promotionalDiscountId: selection.outboundService === single ? 5 : null,
      outwardSingle: null,
      returnSingle: null,
      return: null,
      season: null,
      fareOnly: null,
      plusBus: { outward: noBus, return: noBus },
      passenger: { photocardId: null },
      ...expected,
    },
    outwardJourney: { reserve: false, legs: [] },
    returnJourney: { reserve: false, legs: [] },
    itso: false,
  });
  // No row has a journey to send, since that of the season is left out, so no calling points may
  // be requested.
  expect(get).not.toHaveBeenCalled();
});

it('sends the legs that the calling points place', async () => {
  const train = aLeg({
    origin: [aStop(guildford, '2026-07-01T10:00:00')],
    destination: [aStop(woking, '2026-07-01T10:08:00')],
    serviceDetails: { mode: 'Train', toc: { id: 'KV' }, trainUid: 'W1', facilities: 'S' },
    transferTime: 0,
  });
  // The answer has no stops under '2', so this leg must be missing from the result.
  const walk = aLeg({ id: '2', serviceDetails: { mode: 'Walk' } });
  const journey = aJourney({ legs: [train, walk] });
  // A plain object has no `checkIsSeatReservationPossible`, hence `reserve` is false here even
  // though the leg is a train.
  const { outwardJourney } = await serialiseTrip({ outboundService: { journey } });
  // `toEqual` ignores keys that are undefined, which is why `isTemporaryTrain` need not be listed.
  expect(outwardJourney).toEqual({
    reserve: false,
    reservationPreferences: null,
    legs: [
      {
        origin: 'GLD',
        destination: 'WOK',
        trainOrigin: 'PMS',
        trainDestination: 'WAT',
        departure: '2026-07-01T10:00:00',
        arrival: '2026-07-01T10:08:00',
        mode: 'Train',
        toc: 'KV',
        reservable: null,
        facilities: 'S',
        rsid: '',
        tuid: 'W1',
        transferTime: 0,
      },
    ],
  });
});

// A null in the last column stands for no reservation at all: it is compared with
// `reservationPreferences` and also decides the expected `reserve`.
it.each([
  ['a train', { mode: 'Train' }, undefined, ['NONE', 'NONE', 'NONE']],
  ['a train with wishes', { mode: 'Train' }, ['FACE', 'WIND', 'TABL'], ['FACE', 'WIND', 'TABL']],
  ['a counted place', { mode: 'Train', isCountedPlace: true }, undefined, null],
  ['a bus', { mode: 'Bus' }, undefined, null],
])('reserves seats on %s: %j', async (_what, serviceDetails, reservationPreferences, expected) => {
  const journey = aJourney({ legs: [aLeg({ serviceDetails })] });
  // It takes a real `SelectedService`, because the default preferences depend on a method that a
  // plain selection lacks.
  const { outwardJourney } = await serialiseTrip({
    outboundService: new SelectedService({ journey }),
    reservationPreferences,
  });
  expect(outwardJourney).toMatchObject({
    reserve: expected !== null,
    reservationPreferences: expected,
  });
});

// The middle row has an id but an empty email, which must give the same nulls as a buyer without
// either.
it.each([
  [{ customerId: 7, email: 'tom@example.com' }, '/customers/7', 'tom@example.com'],
  [{ customerId: 7, email: '' }, null, null],
  [{}, null, null],
])('an order of %j', async (buyer, customer, email) => {
  expect(await serialiseOrder({ outboundService: single, ...buyer })).toMatchObject({
    referrer: null,
    campaign: null,
    email,
    device: { customer, deviceName: 'APP', udid: null, appVersion: expect.stringMatching(/^\d/) },
  });
});
