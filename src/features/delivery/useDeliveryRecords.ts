import { useEffect, useEffectEvent } from 'react';
import { FareClass } from '@/config/journeyPlanner';
import { OrderDeliveryType } from '@/config/orders';
import { MIXPANEL_FLOW_STEP, MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import type { FareOrder } from '@/model/order/FareOrder';
import type { Order } from '@/model/order/Order';
import { getPriceUtil } from '@/model/price';
import { useSession } from '@/services/session/useSession';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { usePerfTracing } from '@/services/telemetry/usePerfTracing';
import type { JudgedOptions } from './deliveryRules';

const getOutwardTime = (fare: FareOrder) => {
  const { outwardJourney } = fare;
  return fare.isSeason()
    ? outwardJourney?.validFrom && `${outwardJourney.validFrom.formatDate()}T00:00:00`
    : outwardJourney?.getDepartureTime()?.formatISOForAPI();
};

const describeTickets = (fare: FareOrder) =>
  fare.tickets.map((ticket) => ({
    price: getPriceUtil(ticket.price ?? 0),
    discount_code: ticket.discountCode ?? null,
    railcards: ticket.railcard?.name ?? null,
    railcard_applied: Boolean(ticket.railcard),
    fare: fare.ticketTypeCode?.name,
    class: fare.isFirstClass() ? FareClass.FIRST_CLASS : FareClass.STANDARD,
    adult: ticket.adults,
    child: ticket.children,
    outbound_datetime: getOutwardTime(fare) ?? null,
    return_datetime: fare.returnJourney?.getDepartureTime()?.formatISOForAPI() ?? null,
  }));

const describeOptions = (judged: JudgedOptions, isSmartcardAvailable: boolean) => [
  ...(isSmartcardAvailable ? [OrderDeliveryType.SMARTCARD] : []),
  ...(judged.station ? [OrderDeliveryType.STATION] : []),
  ...(judged.eTicket ? [OrderDeliveryType.ETICKET] : []),
  ...(judged.isQorbUsable ? [OrderDeliveryType.QORB] : []),
];

/** Measures how long the screen loads, and reports what it then shows. */
export const useDeliveryRecords = (
  { isLoading, isReady }: { readonly isLoading: boolean; readonly isReady: boolean },
  order: Order | undefined,
  judged: JudgedOptions,
  isSmartcardAvailable: boolean,
) => {
  const { isAuthenticated } = useSession();
  const { mixpanelTrackEvent, mixpanelTimeEvent } = useMixpanel();
  const tracer = usePerfTracing('delivery');

  const endTrace = useEffectEvent(() =>
    tracer.stop(isAuthenticated ? 'success,user' : 'success,guest'),
  );
  useEffect(() => {
    if (!isLoading) {
      return undefined;
    }
    tracer.start();
    return () => endTrace();
  }, [isLoading, tracer]);

  const report = useEffectEvent(() => {
    mixpanelTrackEvent(MIXPANEL_PROPERTY.TICKET_ADDED_TO_BASKET, {
      order_id: order?.id,
      flow_step: MIXPANEL_FLOW_STEP.ADDED_TO_BASKET,
      ticket: order?.trips.flatMap((trip) => trip.getJourneyFares().flatMap(describeTickets)),
    });
    mixpanelTimeEvent(MIXPANEL_PROPERTY.DELIVERY_OPTIONS_SELECTED);
    mixpanelTrackEvent(MIXPANEL_PROPERTY.DELIVERY_OPTIONS_PAGE_VIEWED, {
      collection_options: describeOptions(judged, isSmartcardAvailable),
      flow_step: MIXPANEL_FLOW_STEP.DELIVERY_RESULTS,
      collection_options_available: judged.hasUsableOption,
    });
  });
  const shownOrderId = isReady ? order?.id : undefined;
  useEffect(() => {
    if (shownOrderId) report();
  }, [shownOrderId]);
};
