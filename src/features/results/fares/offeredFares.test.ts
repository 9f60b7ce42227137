/*
 * Checks which fares can be chosen at each step of a search and in which order they are listed.
 * The first table tests the rule for one fare, and the later ones run a small set of fares through
 * the whole filter and sort.
 */
import { JourneyDirections } from '@/config/journeyPlanner';
import { Fares } from '@/model/journeyPlan/Fares';
import { aFare, aReturnFare } from '@/model/journeyPlan/journeyPlanFixtures';
import { getOfferedFares, isFareComptabile } from './offeredFares';

/**
 * Both the return flag and the name make this an open return. The capitals check that the name is
 * compared regardless of case.
 */
const openReturn = aReturnFare({ ticketType: { name: 'Anytime OPEN Return', isReturn: true } });

test.each([
  ['single', aFare(), false, true, false, true],
  ['return', aReturnFare(), false, true, false, true],
  ['open return', openReturn, false, true, false, false],
  ['single on the way back', aFare(), true, true, true, true],
  ['return on the way back', aReturnFare(), true, true, true, false],
  ['open return on the way back', openReturn, true, true, true, false],
  ['single once a journey is ordered', aFare(), true, false, true, false],
  ['return once a journey is ordered', aReturnFare(), true, false, true, true],
])('%s', (_, fare, hasOutwardSelection, isReturn, isOpenReturnAllowed, expected) => {
  expect(isFareComptabile(fare, hasOutwardSelection, isReturn, isOpenReturnAllowed)).toBe(expected);
});

/**
 * The first class single is the cheapest by far, so it would head the standard list if the classes
 * were mixed.
 */
const fares = new Fares({
  singles: [
    aFare({ id: 'single 8', totalPrice: 800 }),
    aFare({ id: 'first', totalPrice: 100, ticketType: { isFirstClass: true } }),
    aFare({ id: 'single 14', totalPrice: 1400 }),
  ],
  returns: [
    aReturnFare({ id: 'return 14', totalPrice: 1400 }),
    aReturnFare({ id: 'return 12', totalPrice: 1200 }),
  ],
});

test.each([
  ['by their own price', false, ['single 8', 'return 12', 'single 14', 'return 14']],
  [
    'by the price of both ways in a return search',
    true,
    ['return 12', 'return 14', 'single 8', 'single 14'],
  ],
])('fares are sorted %s', (_, isReturn, expected) => {
  // With 700 for the way back, the singles count as 800 + 700 = 1500 and 1400 + 700 = 2100. Both
  // returns, at 1200 and 1400, therefore move ahead of them.
  const context = { isReturn, direction: JourneyDirections.OUTWARD, cheapestInwardPrice: 700 };
  const idsOf = (isFirstClass: boolean) =>
    getOfferedFares(fares, isFirstClass, context).map(({ id }) => id);
  expect(idsOf(false)).toEqual(expected);
  expect(idsOf(true)).toEqual(['first']);
});

test.each([
  ['a single', 2, aFare()],
  ['a return', 0, aReturnFare()],
])('after %s, the way back is offered with %i single fares', (_, count, selectedOutwardFare) => {
  // After a single, the two standard singles remain and the returns are refused. After a return
  // the list is empty, as that fare already covers the way back.
  const context = { isReturn: true, direction: JourneyDirections.INWARD, selectedOutwardFare };
  expect(getOfferedFares(fares, false, context)).toHaveLength(count);
});
