/*
 * Checks how the price of a whole trip is worked out and which fare or price is presented as the
 * cheapest. Plain calculations are called directly, while the hooks run through renderHook because
 * they use useMemo. Prices are in pence and chosen so that a wrong branch gives a different
 * number.
 */
import { renderHook } from '@testing-library/react';
import { JourneyDirections } from '@/config/journeyPlanner';
import { aFare, aReturnFare, aService } from '@/model/journeyPlan/journeyPlanFixtures';
import { Services } from '@/model/journeyPlan/Services';
import { calculateFare } from './calculateFare';
import { useCheapestFare, useCheapestService } from './cheapestFares';

const { OUTWARD, INWARD } = JourneyDirections;
const single = (totalPrice: number) => aFare({ totalPrice });
const back = (totalPrice: number) => aReturnFare({ totalPrice });

// On the way out, a single needs the cheapest way back added: 850 + 620 = 1470. On the way back,
// the two chosen fares count and the cheapest price is ignored: 850 + 620 again, or 990 alone when
// the outward fare is a return.
test.each([
  ['a single search', single(850), undefined, false, OUTWARD, 620, 850],
  ['a single and the cheapest way back', single(850), undefined, true, OUTWARD, 620, 1470],
  ['a single without any way back', single(850), undefined, true, OUTWARD, undefined, undefined],
  ['a return covers both ways', back(990), undefined, true, OUTWARD, 620, 990],
  ['two chosen singles', single(620), single(850), true, INWARD, 620, 1470],
  ['a way back on the chosen return', single(620), back(990), true, INWARD, 620, 990],
  ['a service without fares', undefined, undefined, true, OUTWARD, 620, undefined],
])(
  'the price of both ways: %s',
  (_, fare, selectedOutwardFare, isReturn, direction, cheapestInwardPrice, expected) => {
    const input = { fare, selectedOutwardFare, isReturn, direction, cheapestInwardPrice };
    const price = (cheapestOverallPrice?: number) =>
      calculateFare({ ...input, cheapestOverallPrice });
    // The expected price is passed in as the cheapest too, so a known price has to match. In the
    // rows without a price both sides are undefined, and that must not count as a match.
    expect(price(expected)).toEqual({
      overallPrice: expected,
      isCheapest: expected !== undefined,
    });
    expect(price(0).isCheapest).toBe(false);
  },
);

// The singles are compared as a pair: 400 + 500 = 900 beats the return at 990, but 400 + 590 = 990
// is a tie, which the return wins. For the way back the inbound single is expected.
test.each([
  ['two singles that cost less than the return', 400, 500, 990, OUTWARD, 400],
  ['the return when it costs the same', 400, 590, 990, OUTWARD, 990],
  ['the single back', 400, 590, 990, INWARD, 590],
])('a service is offered with %s', (_, outward, inward, returning, direction, expected) => {
  const cheapest = {
    outwardSingle: single(outward),
    inboundSingle: single(inward),
    return: back(returning),
  };
  const service = aService({ fares: { cheapest } });
  const { result } = renderHook(() => useCheapestFare(service, direction));
  expect(result.current?.totalPrice).toBe(expected);
});

test('a service without a cheapest fare is offered with the lowest of its fares, if it has any', () => {
  const offer = (fares: object) =>
    renderHook(() => useCheapestFare(aService({ fares }))).result.current?.totalPrice;
  // The 850 return must win over the 900 single, so both kinds of fare have to be searched.
  expect(offer({ singles: [single(900)], returns: [back(850), back(1200)] })).toBe(850);
  expect(offer({})).toBeUndefined();
});

// The expected pairs hold price and count. The way back at 620 becomes 620 + 850 = 1470 after a
// single, but stays 620 on a return that is already paid for.
test.each([
  ['the ways out', OUTWARD, undefined, [700, 2]],
  ['the ways back after a single', INWARD, single(850), [1470, 1]],
  ['the ways back on a return', INWARD, back(990), [620, 1]],
])('the cheapest price among %s', (_, direction, outwardFare, expected) => {
  // Leaving out an argument makes a service without that price, which must not be counted. The
  // totals 1 to 3 on the way back are lower than any inward single, so reading the wrong field
  // would show in the result.
  const offered = (totalPrice?: number, inward?: number) => ({
    fares: { cheapest: { totalPrice, inboundSingle: inward && { totalPrice: inward } } },
  });
  const services = new Services({
    result: {
      outward: [offered(700), offered(), offered(800), offered(700)],
      return: [offered(1, 900), offered(2, 620), offered(3)],
    },
  } as object);
  const { result } = renderHook(() => useCheapestService(outwardFare, services, direction));
  expect(result.current).toEqual(expected);
});
