import { MIXPANEL_FLOW_STEP } from '@/config/productAnalyticsNames';
import type { OrderExtras } from '@/features/delivery/deliveryParameters';
import type { FormatMessage } from '@/i18n/formatMessage';
import type { FareOrder } from '@/model/order/FareOrder';
import type { Order } from '@/model/order/Order';
import { getPriceUtil } from '@/model/price';

const getTicketType = (fare: FareOrder) => {
  if (fare.isFlexi()) {
    return 'flexi';
  }
  return fare.isSeason() ? 'season' : 'singleReturn';
};

const getTimes = (fare: FareOrder) => {
  const { outwardJourney, returnJourney } = fare;
  return fare.isSeason()
    ? [outwardJourney?.validFrom, outwardJourney?.validTo]
    : [fare.getDepartureTime(), returnJourney?.getDepartureTime()];
};

const describeTickets = (fare: FareOrder, order: Order, formatMessage: FormatMessage) => {
  const [outward, inward] = getTimes(fare);
  return fare.tickets.map(({ price, discountCode, railcard, adults, children }) => ({
    price: getPriceUtil(price),
    collection_method: order.delivery?.displayName,
    discount_code: discountCode,
    railcards: railcard?.name ?? null,
    railcard_applied: Boolean(railcard?.name),
    fare: fare.ticketTypeCode?.name,
    adult: adults,
    child: children,
    class: fare.fareClass(),
    ticket_type: formatMessage(`planScreen.paymentConfirmation.mixpanel.${getTicketType(fare)}`),
    validity_period: fare.outwardJourney?.validityPeriod ?? null,
    outbound_datetime: outward?.formatISOForAPI(),
    return_datetime: inward?.formatISOForAPI() ?? null,
  }));
};

/** What product analytics learns of a purchase. */
export const describePurchase = (
  order: Order,
  extras: Partial<OrderExtras>,
  formatMessage: FormatMessage,
) => {
  const fares = order.trips.flatMap((trip) => trip.getJourneyFares());
  const basket = fares.flatMap((fare) => describeTickets(fare, order, formatMessage));
  return {
    order_id: order.id,
    revenue: getPriceUtil(order.totalPrice),
    ticket_count: basket.length,
    flow_step: MIXPANEL_FLOW_STEP.PURCHASE,
    reward_code: order.rewardName ?? null,
    basket,
    added_journey_alert: Boolean(extras.isJourneyAlertAdded),
    timetable_alert_selected: Boolean(extras.isTimetableAlertSelected),
    added_passenger_assist: Boolean(extras.isPassengerAssistAdded),
  };
};
