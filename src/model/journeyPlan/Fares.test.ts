/*
 * Checks how Fares picks the cheapest fare and how Fare derives its answers from tickets and
 * ticket type. The first half builds Fares from plain records, either with the ready-made cheapest
 * fares or with full lists. The second half varies one fixture fare at a time.
 */
import { Fares } from './Fares';
import { aFare, aReturnFare } from './journeyPlanFixtures';

/**
 * Without a price there is no fare at all, which differs from a fare priced at 0.
 */
const pricedAt = (totalPrice?: number) => (totalPrice === undefined ? undefined : { totalPrice });

describe('the cheapest outward fare', () => {
  // Each row gives the outward, inward and return price. Singles of 1200 and 1300 make 2500, so a
  // return at 2500 wins the tie and one at 2600 loses. A return priced 0 counts as having no
  // price.
  it.each([
    ['is the return on a tie', 1200, 1300, 2500, 'return'],
    ['is the single when two singles cost less', 1200, 1300, 2600, 'outwardSingle'],
    ['is the single without a return', 1200, undefined, undefined, 'outwardSingle'],
    ['is the single when the return has no price', 1200, undefined, 0, 'outwardSingle'],
    ['is the return without singles', undefined, undefined, 2500, 'return'],
  ] as const)('%s', (_, outward, inward, back, chosen) => {
    const fares = new Fares({
      cheapest: {
        outwardSingle: pricedAt(outward),
        inboundSingle: pricedAt(inward),
        return: pricedAt(back),
      },
    });
    // Compares by identity, so the method must hand out the very object held in `cheapest`.
    expect(fares.getCheapestForDirection('outward')).toBe(fares.cheapest?.[chosen]);
    expect(fares.getCheapestForDirection('inward')).toBe(fares.cheapest?.inboundSingle);
  });

  it('is undefined without fares', () => {
    const fares = new Fares();
    expect(fares.getCheapestForDirection('outward')).toBeUndefined();
    expect(fares.getCheapestSinglesPrice()).toBeUndefined();
    expect(fares.getCheapestFare()).toBeUndefined();
  });
});

// The unpriced "a" ranks as infinitely dear and gives way to "b" at 900; "c" costs the same but
// comes later, so "b" stays.
it('finds the cheapest fare: the first of equal ones, and one without a price last', () => {
  const fares = new Fares({
    singles: [aFare({ id: 'a', totalPrice: undefined }), aFare({ id: 'b', totalPrice: 900 })],
    returns: [aFare({ id: 'c', totalPrice: 900 }), aFare({ id: 'd', totalPrice: 1000 })],
  });
  expect(fares.getCheapestFare()?.id).toBe('b');
  // A list with nothing but an unpriced fare still yields that fare.
  expect(Fares.getCheapestFromList(fares.singles.slice(0, 1))?.id).toBe('a');
});

describe('a fare', () => {
  it('counts the passengers and railcards of its tickets', () => {
    const tickets = [
      { adults: 2, children: 0, railcard: { code: 'TST' } },
      { adults: 1, children: 0 },
      { adults: 0, children: 3, railcard: { code: 'FAM' } },
    ];
    const fare = aFare({ tickets });
    expect([fare.adults(), fare.children()]).toEqual([3, 3]);
    expect(fare.railcardCodes()).toEqual(['TST', 'FAM']);
    // The same tickets hold three adults, but a flexi ticket type overrides the sum.
    expect(aFare({ tickets, ticketType: { isFlexi: true } }).adults()).toBe(1);
  });

  it.each([
    [{ months: 1, days: 0 }, 'P1M'],
    [{ months: 0, days: 7 }, 'P7D'],
    [{ months: 1, days: 7 }, 'P1M7D'],
  ])('is valid for %j, that is %s', (period, duration) => {
    expect(aFare({ outwardValidity: { period } }).duration()).toBe(duration);
  });

  it('is described by its ticket type', () => {
    const fare = aReturnFare();
    expect([fare.isReturn(), fare.isSeason(), fare.fareClass()]).toEqual([true, false, 'standard']);
    expect(aFare({ ticketType: { isFirstClass: true } }).fareClass()).toBe('first-class');
    expect(aFare({ ticketType: { code: 'HE7' } }).isRoversRangers()).toBe(true);
    expect(aFare({ ticketType: { code: 'SDP' } }).isDayPass()).toBe(true);
    // A ticket type of null must be as harmless as one with another code.
    expect([aFare().isRoversRangers(), aFare({ ticketType: null }).isDayPass()]).toEqual([
      false,
      false,
    ]);
  });
});
