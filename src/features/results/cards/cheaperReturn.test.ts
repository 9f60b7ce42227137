/*
 * Checks when a return fare is offered in place of two singles: it must cost no more than both
 * together and be valid on the chosen service back.
 */
import { aFare, aReturnFare, aService } from '@/model/journeyPlan/journeyPlanFixtures';
import { compareToReturn } from './cheaperReturn';

const dayReturn = aReturnFare({ id: 'day', totalPrice: 1470 });
/**
 * Cheaper than the day return but missing from the inward service's fares, so its price alone must
 * not win.
 */
const monthReturn = aReturnFare({ id: 'month', totalPrice: 1300 });

// The singles add up to 850 + 620 = 1470, a tie that still counts, then to 1750, which is 280 more
// than the return, and to 1450, which is less.
test.each([
  ['costs as much as the singles', 850, dayReturn, 620, { fullPrice: 1470, cheaperTicketDiff: 0 }],
  ['costs less', 850, dayReturn, 900, { fullPrice: 1750, cheaperTicketDiff: 280 }],
  ['costs more', 850, dayReturn, 600, undefined],
  ['is not valid on the way back', 850, monthReturn, 900, undefined],
  ['does not exist', 850, undefined, 900, undefined],
])('a return fare that %s', (_, outwardPrice, cheapestReturnFare, inwardPrice, expected) => {
  const outward = { fare: aFare({ totalPrice: outwardPrice }), cheapestReturnFare };
  const inward = aService({ fares: { returns: [dayReturn] } });
  expect(compareToReturn(outward, aFare({ totalPrice: inwardPrice }), inward)).toEqual(expected);
});

test('a chosen return fare has no alternative', () => {
  const outward = { fare: dayReturn, cheapestReturnFare: dayReturn };
  const inward = aService({ fares: { returns: [dayReturn] } });
  expect(compareToReturn(outward, aFare(), inward)).toBeUndefined();
});
