import { Config } from '@/config/Config';
import type { FareOrder } from '@/model/order/FareOrder';
import type { Order } from '@/model/order/Order';
import type { TicketOrder } from '@/model/order/TicketOrder';
import { getPriceUtil } from '@/model/price';
import type { AttributionContentItem } from '@/platform/vendors/attribution';
import { sendBranchPurchaseEvent } from '@/services/telemetry/attributionEvents';

const CURRENCY = 'GBP';

const getName = ({ ticketTypeCode, origin, destination, routeCode }: FareOrder) =>
  [ticketTypeCode?.name, origin?.name, destination?.name, routeCode?.description].join(' - ');

const describeFare = (fare: FareOrder, order: Order, appTenant: string) => {
  const adults = fare.adults();
  const children = fare.children();
  return {
    Price: order.totalPrice,
    Name: getName(fare),
    Quantity: [adults, children].filter(Boolean).join(','),
    Variant: [adults > 0 && 'adult', children > 0 && 'child'].filter(Boolean).join(','),
    Setter: appTenant,
    'Origin CRS': fare.origin?.crs,
    Origin: fare.origin?.name,
    'Destination CRS': fare.destination?.crs,
    Destination: fare.destination?.name,
    Category: fare.ticketTypeCode?.name,
    Delivery: order.delivery?.displayName,
  };
};

const describeTicket = (
  { id, price, adults, children, railcard }: TicketOrder,
  fare: FareOrder,
  order: Order,
  appTenant: string,
): AttributionContentItem => ({
  canonicalIdentifier: `item/${id}`,
  canonicalUrl: `${Config.branchURL}/item/${id}`,
  title: fare.ticketTypeCode?.name,
  contentDescription: fare.routeCode?.description,
  contentMetadata: {
    productVariant: fare.ticketTypeCode?.code,
    contentSchema: 'COMMERCE_PRODUCT',
    productName: getName(fare),
    price,
    quantity: adults + children,
    currency: CURRENCY,
    customMetadata: {
      Origin: fare.origin?.name,
      ...(railcard?.name && { Railcard: railcard.name }),
      'Destination CRS': fare.destination?.crs,
      Destination: fare.destination?.name,
      Variant: adults > 0 ? 'adult' : 'child',
      Delivery: order.delivery?.displayName,
      Setter: appTenant,
      outbound_datetime: fare.getDepartureTime()?.formatISOForAPI() ?? '',
      return_datetime: fare.getArrivalTime()?.formatISOForAPI() ?? '',
    },
  },
});

/** Reports the purchase to the attribution service. */
export const logBranchEvent = (order: Order, appTenant: string) => {
  const fares = order.trips.flatMap((trip) => trip.getJourneyFares());
  const [firstFare] = fares;
  sendBranchPurchaseEvent(
    {
      transactionID: order.id,
      currency: CURRENCY,
      revenue: getPriceUtil(order.totalPrice),
      coupon: order.promotionalDiscount?.discountCode,
      customData: firstFare && describeFare(firstFare, order, appTenant),
    },
    fares.flatMap((fare) =>
      fare.tickets.map((ticket) => describeTicket(ticket, fare, order, appTenant)),
    ),
  );
};
