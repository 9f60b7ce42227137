/*
 * Checks the payloads of the e-commerce events against fixture orders, trips and railcards. Small
 * builders put the fields of each case into one outward single fare, so a case names just what
 * differs from the fixtures. The ticket cases go through productsFromTrip directly or through the
 * cart and order events built on it, and the railcard cases check how length and price are chosen.
 */
import type { CustomerDRC, DRCToBuy } from '@/features/digitalRailcards/railcardRecords';
import { aFare, aJourney, anOrder, aTicket, aTrip } from '@/model/order/orderFixtures';
import { ecommerceAnalytics } from './ecommerceAnalytics';

const route = { code: '00000', description: 'Any permitted' };
/**
 * The route comes before the spread fields, so a case can override it, even with null. Without a
 * route productFromTicket returns undefined.
 */
const fare = (fields = {}) => aFare({ routeCode: route, ...fields });
const trip = (fields = {}) => aTrip({ outwardSingle: fare(fields) });
/**
 * An undefined name gives a leg without an operator, which getTocs has to skip.
 */
const legOf = (...names: (string | undefined)[]) =>
  names.map((name) => ({ toc: name && { name } }));

it('describes a ticket', () => {
  const journey = aJourney('2026-07-01T10:00:00', '2026-07-01T10:38:00');
  const bought = trip({ outwardJourney: journey, tickets: [aTicket({ adults: 2 })] });
  // The trigger is keyed by the ticket's id and ends up as the list name. The price is for one
  // ticket and the value for the line: 12.5 × 2 = 25.
  expect(ecommerceAnalytics.addToCart(bought, { 1: 'Journey planner' })).toEqual({
    currency: 'gbp',
    value: 25,
    items: [
      {
        item_id: '5631-5598-00000-SDS',
        item_name: 'Anytime Day Single - Guildford - London Waterloo - Any permitted',
        price: 12.5,
        quantity: 2,
        item_variant: 'adult',
        item_brand: '',
        item_category: 'Anytime Day Single',
        item_origin_name: 'Guildford',
        item_origin_nlc: '5631',
        item_origin_crs: 'GLD',
        item_destination_name: 'London Waterloo',
        item_destination_nlc: '5598',
        item_destination_crs: 'WAT',
        item_route_code: '00000',
        item_ticket_type_name: 'Anytime Day Single',
        item_ticket_type_code: 'SDS',
        item_validity_code: 'none',
        item_is_return: 'none',
        item_is_season: 'none',
        item_is_advance: 'none',
        item_is_first_class: 'none',
        item_is_day_pass: 'none',
        item_is_flexi: 'none',
        item_restriction_code: 'none',
        item_is_cross_london: false,
        item_departure_time: '2026-07-01T10:00:00',
        item_return_departure_time: 'none',
        item_railcard_code: 'none',
        item_railcard_name: 'none',
        item_discount_code: 'none',
        item_discount_name: 'none',
        item_discount_percentage: 0,
        item_discount_amount: 0,
        item_list_name: 'Journey planner',
        item_list_id: 'Journey planner',
      },
    ],
  });
});

// With no adults the quantity falls back to the children. A flexi fare counts as 1, though its
// ticket has 8 adults. Operators of both directions are merged, 'b' appears once, and 'C' comes
// first because the default sort puts capitals before small letters.
it.each([
  [{ tickets: [aTicket({ adults: 0, children: 1 })] }, { item_variant: 'child', quantity: 1 }],
  [
    { ticketTypeCode: { code: 'FL1', isFlexi: true }, tickets: [aTicket({ adults: 8 })] },
    { item_is_flexi: true, quantity: 1 },
  ],
  [
    {
      outwardJourney: { legs: legOf('b', 'a', 'b', undefined) },
      returnJourney: { legs: legOf('C') },
    },
    { item_brand: 'C, a, b' },
  ],
])('a fare with %j', (fields, expected) => {
  expect(ecommerceAnalytics.productsFromTrip(trip(fields))).toMatchObject([expected]);
});

it('leaves out a ticket whose fare does not say what it is', () => {
  expect(ecommerceAnalytics.productsFromTrip(trip({ routeCode: null }))).toEqual([]);
});

// The last method has no entry in shippingTiers, so it falls back to 'none'.
it.each([
  ['00001', 'the-vexo-smartcard'],
  ['00006', 'e-ticket'],
  ['00005', 'collect-from-station'],
  ['00007', 'none'],
])('delivery by %s ships as %s', (fulfilmentMethod, shipping_tier) => {
  const order = anOrder({ trips: [trip()], delivery: { fulfilmentMethod, price: 0 }, brand: 'KV' });
  const { addShippingInfo, purchase, addPaymentInfo } = ecommerceAnalytics;
  expect(addShippingInfo(order)).toMatchObject({ shipping_tier, value: 12.5 });
  expect(addPaymentInfo(order)).toMatchObject({ payment_type: 'none' });
  expect(purchase('12', order)).toMatchObject({
    affiliation: 'KV',
    shipping: 0,
    transaction_id: '12',
    items: [{ price: 12.5 }],
  });
});

/**
 * The cast allows a partial offer. It has no discounted one-year price, so that case falls back to
 * 3000 pence.
 */
const offer = {
  railcardCode: 'YNG',
  railcardName: '16-25',
  oneYearPrice: 3000,
  threeYearPrice: 7000,
  threeYearPriceDiscounted: 6500,
} as DRCToBuy;

it.each([
  ['1Y' as const, 'YNG-1', 30],
  ['3Y' as const, 'YNG-3', 65],
  [undefined, 'YNG-0', 0],
])('a railcard for %s', (expiration, item_id, price) => {
  expect(ecommerceAnalytics.drcAddToCart({ railcard: offer, expiration })).toMatchObject({
    items: [{ item_id, price, item_brand: 'Kelvora' }],
    value: price,
  });
});

it('a railcard that is paid', () => {
  const railcard = {
    railcardCode: 'YNG',
    railcardName: '16-25',
    railcardExpirationLength: '3Y',
  } as CustomerDRC;
  // The numeric order id must come out as a string, and 6500 pence as 65 pounds.
  expect(ecommerceAnalytics.drcPurchase(77, railcard, 6500)).toMatchObject({
    transaction_id: '77',
    items: [{ item_id: 'YNG-3' }],
    value: 65,
  });
});
