/*
 * Turns trips and orders into the payloads of the ticket events. Each ticket of each fare becomes
 * one item through productFromTicket, productsFromTrip gathers the items of a trip, and
 * getItemsFromOrder those of an order. The event builders add totals and event-specific fields,
 * and orNothing makes them return undefined when incomplete input throws. Triggers, keyed by
 * ticket id, travel down the same path to give an item its list name. Everything exported here
 * also becomes a member of ecommerceAnalytics.
 */
import type { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import { FulfilmentType } from '@/config/orders';
import type { FareOrder } from '@/model/order/FareOrder';
import type { Order } from '@/model/order/Order';
import type { TicketOrder } from '@/model/order/TicketOrder';
import type { TripOrder } from '@/model/order/TripOrder';
import type { TicketTriggers } from '@/services/telemetry/analyticsSlice';
import { CURRENCY, orNothing, toPounds } from './ecommerceAmounts';

/** The value that analytics expects for a missing property. */
const NONE = 'none';

/** The names of the fare's train operators. */
export const getTocs = ({ outwardJourney, returnJourney }: FareOrder) => {
  const legs = [...(outwardJourney?.legs ?? []), ...(returnJourney?.legs ?? [])];
  // flatMap drops the empty array, so a leg without a named operator leaves no gap in the list.
  const names = legs.flatMap(({ toc }) => toc?.name || []);
  // Duplicates are removed and the names sorted, so the text does not depend on the order of the
  // legs.
  return [...new Set(names)].sort().join(', ');
};

const describeStation = (role: 'origin' | 'destination', station: FareOrder['origin']) => ({
  [`item_${role}_name`]: station?.name,
  [`item_${role}_nlc`]: station?.nlc,
  [`item_${role}_crs`]: station?.crs || NONE,
});

/**
 * The || turns false into 'none' as well, so a flag is sent as true or 'none', but not as false.
 */
const describeTicketType = (type: NonNullable<FareOrder['ticketTypeCode']>) => ({
  item_ticket_type_name: type.name || NONE,
  item_ticket_type_code: type.code || NONE,
  item_validity_code: type.validityCode || NONE,
  item_is_return: type.isReturn || NONE,
  item_is_season: type.isSeason || NONE,
  item_is_advance: type.isAdvance || NONE,
  item_is_first_class: type.isFirstClass || NONE,
  item_is_day_pass: type.isDayPass() || NONE,
  item_is_flexi: type.isFlexi || NONE,
});

/**
 * The code of the discount object takes precedence over the ticket's own discountCode. The two
 * numbers fall back to 0 instead of 'none', so they stay numeric.
 */
const describeDiscounts = ({ railcard, discount, discountCode, discountAmount }: TicketOrder) => ({
  item_railcard_code: railcard?.code || NONE,
  item_railcard_name: railcard?.name || NONE,
  item_discount_code: discount?.code || discountCode || NONE,
  item_discount_name: discount?.name || NONE,
  item_discount_percentage: discount?.percentage || 0,
  item_discount_amount: discountAmount || 0,
});

/** Undefined for a fare that lacks its type or its stations. */
export const productFromTicket = (
  fare: FareOrder,
  ticket: TicketOrder,
  listName?: AnalyticsPurchaseTrigger,
) => {
  const { origin, destination, routeCode: route, ticketTypeCode: type } = fare;
  if (!origin || !destination || !route || !type) {
    return undefined;
  }
  // The price is for one unit, in pounds, and must be multiplied by the quantity for a total. A
  // flexi fare is one product however many adults its ticket holds. Otherwise 0 adults falls
  // through to the children, so a ticket for one child has quantity 1. The list fields are left
  // out entirely when there is no list name.
  return {
    item_id: [origin.nlc, destination.nlc, route.code, type.code].join('-'),
    item_name: [type.name, origin.name, destination.name, route.description].join(' - '),
    price: toPounds(ticket.price),
    quantity: fare.isFlexi() ? 1 : ticket.adults || ticket.children,
    item_variant: ticket.children ? 'child' : 'adult',
    item_brand: getTocs(fare),
    item_category: type.name,
    ...describeStation('origin', origin),
    ...describeStation('destination', destination),
    item_route_code: route.code,
    ...describeTicketType(type),
    item_restriction_code: fare.restrictionCode || NONE,
    item_is_cross_london: fare.crossLondon ?? false,
    item_departure_time: fare.getDepartureTime()?.formatISOForAPI() ?? NONE,
    item_return_departure_time: fare.returnJourney?.getDepartureTime()?.formatISOForAPI() ?? NONE,
    ...describeDiscounts(ticket),
    ...(listName && { item_list_name: listName, item_list_id: listName }),
  };
};

/**
 * A ticket that productFromTicket cannot describe is dropped, so there may be fewer items than
 * tickets.
 */
export const productsFromTrip = (trip: TripOrder, triggers?: TicketTriggers | null) =>
  trip
    .getJourneyFares()
    .flatMap((fare) =>
      fare.tickets.flatMap(
        (ticket) => productFromTicket(fare, ticket, triggers?.[ticket.id ?? '']) ?? [],
      ),
    );

export const getItemsFromOrder = (
  { trips }: Pick<Order, 'trips'>,
  triggers?: TicketTriggers | null,
) => trips.flatMap((trip) => productsFromTrip(trip, triggers));

export const ticketsFromTrip = (trip: TripOrder) => trip.getTickets();

/**
 * Leaves out tickets without an id, since they could not be keyed in the triggers.
 */
export const ticketsIdsFromTrip = (trip: TripOrder) =>
  ticketsFromTrip(trip).flatMap(({ id }) => id ?? []);

/**
 * Gives every ticket of the trip the same trigger, in the form that productsFromTrip looks up by
 * id.
 */
export const mapOderTicketsIdsToTrigger = (
  trip: TripOrder,
  trigger: AnalyticsPurchaseTrigger,
): TicketTriggers => Object.fromEntries(ticketsIdsFromTrip(trip).map((id) => [id, trigger]));

const shippingTiers: Readonly<Record<string, string>> = {
  [FulfilmentType.SMARTCARD]: 'the-vexo-smartcard',
  [FulfilmentType.E_TICKET]: 'e-ticket',
  [FulfilmentType.COLLECTION]: 'collect-from-station',
};

/**
 * The value is the order's own total, not a sum over the items, so it still counts tickets that
 * were dropped from them.
 */
const describeOrder = (order: Order, triggers?: TicketTriggers | null) => ({
  currency: CURRENCY,
  items: getItemsFromOrder(order, triggers),
  value: toPounds(order.totalPrice),
});

export const addToCart = orNothing((trip: TripOrder, triggers?: TicketTriggers | null) => {
  const items = productsFromTrip(trip, triggers);
  // The prices are already in pounds here, so toPounds must not be applied again. A quantity of 0
  // or undefined counts as 1, which keeps the sum from losing the price or becoming NaN.
  const value = items.reduce((total, { price, quantity }) => total + price * (quantity || 1), 0);
  return { currency: CURRENCY, items, value };
});

export const beginCheckout = orNothing(describeOrder);

/**
 * No triggers are passed on, so these items carry no list name. A missing delivery or a method
 * without a tier gives 'none'.
 */
export const addShippingInfo = orNothing((order: Order) => ({
  ...describeOrder(order),
  shipping_tier: shippingTiers[order.delivery?.fulfilmentMethod ?? ''] ?? NONE,
}));

export const addPaymentInfo = orNothing((order: Order, paymentType?: string | null) => ({
  ...describeOrder(order),
  payment_type: paymentType || NONE,
}));

/**
 * An order without a delivery is reported with shipping of 0.
 */
export const purchase = orNothing(
  (transactionId: string, order: Order, triggers?: TicketTriggers | null) => ({
    ...describeOrder(order, triggers),
    affiliation: order.brand,
    shipping: toPounds(order.delivery?.price ?? 0),
    tax: 0,
    transaction_id: transactionId,
  }),
);
