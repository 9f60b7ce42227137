/*
 * Checks the figures from both entry points, the one for ordered fares and the one for a planned
 * fare, against the configured coefficients. The stations lie one degree of latitude apart, so a
 * counted fare between them adds about 69.4968 miles, and the other numbers follow from that.
 * `toMatchObject` compares just the listed fields, so a case names only what it is about.
 */
import { aFare as aPlannedFare } from '@/model/journeyPlan/journeyPlanFixtures';
import { aFare, aTicket, aTrip } from '@/model/order/orderFixtures';
import { calculateCarbonEmissions, calculateFareCarbon } from './carbonFigures';

const south = { name: 'South', latitude: 51, longitude: -1 };
const north = { name: 'North', latitude: 52, longitude: -1 };
const ends = { origin: south, destination: north };
const single = aFare(ends);
const back = aFare({ origin: north, destination: south });
const ofType = (ticketTypeCode: object, fields = {}) =>
  aFare({ ...ends, ticketTypeCode, ...fields });

// A return for two people saves four times the single's 10.645 kg, which is 42.58, yet its
// distance stays one way, while two singles do add up theirs. The flexi season shows that a fare
// left out of the sums still gives the journey its names.
test.each([
  [
    'a single for one',
    [single],
    {
      carEmissions: '15.62',
      trainEmissions: '4.97',
      savedCO2e: '10.65',
      washingMachine: '39.00',
      tv: '123.79',
      kettle: '226.52',
      microwave: '26.22',
      trainPercentage: 15,
      carPercentage: 47,
      distance: expect.closeTo(69.4968, 4),
      origin: 'South',
      destination: 'North',
    },
  ],
  [
    'a return for an adult and a child',
    [ofType({ isReturn: true }, { tickets: [aTicket({ adults: 1, children: 1 })] })],
    {
      savedCO2e: '42.58',
      carEmissions: '62.46',
      trainEmissions: '19.88',
      trainPercentage: 30,
      carPercentage: 94,
      distance: expect.closeTo(69.4968, 4),
    },
  ],
  [
    'two singles',
    aTrip({ outwardSingle: single, returnSingle: back }).getJourneyFares(),
    { savedCO2e: '21.29', distance: expect.closeTo(138.9937, 4), origin: 'South' },
  ],
  [
    'a season, which counts for nothing but its name',
    [ofType({ isSeason: true }), undefined, single],
    { savedCO2e: '10.65', origin: 'South' },
  ],
  ['a flexi season', [ofType({ isFlexi: true })], { savedCO2e: '0.00', origin: 'South' }],
  [
    'a station without a position',
    [aFare({ ...ends, destination: { name: 'Nowhere', latitude: 52, longitude: 0 } })],
    { savedCO2e: '0.00', distance: 0, trainPercentage: 15, destination: 'Nowhere' },
  ],
  ['no fare', [], { savedCO2e: '0.00', origin: undefined }],
])('the carbon of %s', (_, fares, expected) => {
  expect(calculateCarbonEmissions(fares)).toMatchObject(expected);
});

// An ordered season ticket would be left out. Here the return doubles the single's saving to
// 21.29, not 21.30, because rounding comes last.
test('fares that are not ordered yet count, whatever their kind', () => {
  const ticketType = { isReturn: true, isSeason: true };
  expect(calculateFareCarbon(aPlannedFare({ ...ends, ticketType }))).toMatchObject({
    savedCO2e: '21.29',
    phone: '2597.59',
    origin: 'South',
  });
});
