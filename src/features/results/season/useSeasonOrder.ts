import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { getFailureText } from '@/features/order/additionFailure';
import { addToOrder } from '@/features/order/addToOrder';
import { orderOnce } from '@/features/order/orderOnce';
import type { PlanParameters } from '@/features/planner/planParameters';
import { SelectedService } from '@/model/journeyPlan/SelectedService';
import { openInFreeTabs } from '@/services/openForms';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { recordFare } from '../fares/basketRecords';
import type { SeasonTicket } from './SeasonTicket';

const orderSeason = (season: SeasonTicket) => {
  const { id, origin, destination } = season;
  return addToOrder({
    outboundService: new SelectedService({
      fare: { id },
      journey: { origin: { station: origin }, destination: { station: destination } },
      isSeason: true,
    }),
    offeredFare: season,
    trigger: AnalyticsPurchaseTrigger.SEASON_FLEXI,
  });
};

/** The event for the social network. */
const getTicketRecord = ({
  origin,
  destination,
  ticketType,
  totalPrice,
  tickets,
  outwardValidity,
}: SeasonTicket) => {
  const [ticket] = tickets ?? [];
  const [length] = Object.entries(outwardValidity?.period ?? {});
  return {
    origin: origin?.name,
    destination: destination?.name,
    ticketType: ticketType?.name,
    value: totalPrice,
    adults: ticket?.adults,
    children: ticket?.children,
    departureDate: outwardValidity?.from,
    seasonTicketLength: length?.join(' ') ?? '',
    ...(ticket?.railcard && { railcard: ticket.railcard.name }),
  };
};

/** Orders a season ticket and then opens the delivery step. `isOver` says whether the fares must not be sold any more. */
export const useSeasonOrder = (isOver: () => boolean) => {
  const navigation = useNavigation<NavigationProp<PlanParameters>>();
  const { logFBEventAddTicketToBasket } = useAnalytics();
  const { mixpanelTrackEvent } = useMixpanel();
  const [isOrdering, setIsOrdering] = useState(false);
  const [failure, setFailure] = useState<string>();

  // The events describe the standard fare on the card even if first class is bought.
  const handleAddToBasket = (fare: SeasonTicket, index: number, isFirstClass: boolean) =>
    orderOnce(async () => {
      if (isOver()) {
        return;
      }
      mixpanelTrackEvent(MIXPANEL_PROPERTY.SEASON_FARE_SELECTED, {
        fare: fare.ticketType?.name,
        list_position: index + 1,
      });
      logFBEventAddTicketToBasket(getTicketRecord(fare));
      setIsOrdering(true);
      const { order, failure: refusal } = await orderSeason(
        (isFirstClass && fare.ticketToCompareWith) || fare,
      );
      setIsOrdering(false);
      if (refusal) {
        setFailure(getFailureText(refusal));
      } else if (order) {
        recordFare(fare, order.id);
        const { id: orderId, deviceToken } = order;
        openInFreeTabs(() => navigation.navigate(Routes.PLAN_DELIVERY, { orderId, deviceToken }));
      }
    });

  return { isOrdering, failure, forgetFailure: () => setFailure(undefined), handleAddToBasket };
};
