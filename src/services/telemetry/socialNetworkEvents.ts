import { EventsFB } from '@/config/analyticsNames';
import { appEvents } from '@/platform/vendors/appEvents';
import { failForThoseWhoWait } from './sending';
import { isFacebookTrackingAllowed, isTrackingAllowed } from './trackingSwitches';

const CURRENCY = 'GBP';

const log = async (event: EventsFB, parameters: object, value: unknown = 0) => {
  if (!isFacebookTrackingAllowed()) {
    return;
  }
  if (isTrackingAllowed()) {
    appEvents.logEvent(event, parameters);
  } else {
    appEvents.logAggregatedEvent(event, Number(value) || 0, CURRENCY, parameters);
  }
};

export const logFBEventJourneySearch = (parameters: object) =>
  failForThoseWhoWait(log(EventsFB.JOURNEY_PLAN_SEARCH, parameters));

export const logFBEventAddTicketToBasket = (parameters: { readonly value?: number | string }) =>
  failForThoseWhoWait(log(EventsFB.ADD_TICKET_TO_BASKET, parameters, parameters.value));

export const logFBEventOrderPurchase = (parameters: {
  readonly totalOrderAmount?: number | string;
}) => failForThoseWhoWait(log(EventsFB.ORDER_PURCHASE, parameters, parameters.totalOrderAmount));
