import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { setHasJustAddedToBasket } from '@/features/order/basketSlice';
import { getOrderDetails } from '@/features/order/openOrder';
import { EmptyOrderError } from '@/features/order/ordering';
import { orderOnce } from '@/features/order/orderOnce';
import { postOrder, postTrips } from '@/features/order/requests';
import { setOrderAndLogAnalyticsEvent } from '@/features/order/setOrderAndLogAnalyticsEvent';
import type { PlanParameters } from '@/features/planner/planParameters';
import { isRecord } from '@/model/build';
import { ApiErrorResponse } from '@/model/journeyPlan/ApiErrorResponse';
import { SelectedService } from '@/model/journeyPlan/SelectedService';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useDispatch } from '@/store/hooks';
import { recordFare } from '../fares/basketRecords';
import { getLastErrorMessageId } from '../OrderModal';
import type { SeasonTicket } from './SeasonTicket';

/** Adds the season ticket to the open order, or creates a new one. */
const orderSeason = async ({ id, origin, destination }: SeasonTicket) => {
  const outboundService = new SelectedService({
    fare: { id },
    journey: { origin: { station: origin }, destination: { station: destination } },
    isSeason: true,
  });
  const { orderId, deviceToken, customerId, email } = getOrderDetails();
  const order = await (orderId
    ? postTrips({ outboundService, orderId, deviceToken })
    : postOrder({ outboundService, customerId, email }));
  if (!order.id || order.trips.length === 0) {
    throw new EmptyOrderError('The order was answered without the season.');
  }
  return order;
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

/** The message id of the reason why the order failed, or the back end's own text. */
const getFailureText = (reason: unknown) => {
  const response = isRecord(reason) && isRecord(reason.response) ? reason.response : undefined;
  if (!response && !(reason instanceof EmptyOrderError)) {
    return 'api.error.network-fail';
  }
  const text = getLastErrorMessageId(new ApiErrorResponse(response?.data as object));
  // That message says that the basket was emptied, which is not the case here.
  return text === 'planScreen.results.orderModal.error.body' ? 'api.error.unknown' : text;
};

/** Orders a season ticket and then opens the delivery step. */
export const useSeasonOrder = () => {
  const navigation = useNavigation<NavigationProp<PlanParameters>>();
  const dispatch = useDispatch();
  const { logFBEventAddTicketToBasket, sendAddToCart } = useAnalytics();
  const { mixpanelTrackEvent } = useMixpanel();
  const [isOrdering, setIsOrdering] = useState(false);
  const [failure, setFailure] = useState<string>();

  // The events describe the standard fare on the card even if first class is bought.
  const handleAddToBasket = (fare: SeasonTicket, index: number, isFirstClass: boolean) =>
    orderOnce(async () => {
      mixpanelTrackEvent(MIXPANEL_PROPERTY.SEASON_FARE_SELECTED, {
        fare: fare.ticketType?.name,
        list_position: index + 1,
      });
      logFBEventAddTicketToBasket(getTicketRecord(fare));
      setIsOrdering(true);
      const order = await orderSeason((isFirstClass && fare.ticketToCompareWith) || fare).catch(
        (reason: unknown) => setFailure(getFailureText(reason)),
      );
      setIsOrdering(false);
      if (!order) {
        return;
      }
      const { id, deviceToken, totalPrice, trips, promotionalDiscount } = order;
      await dispatch(
        setOrderAndLogAnalyticsEvent(
          { id, deviceToken, totalPrice, trips, promotionalDiscount },
          sendAddToCart,
          AnalyticsPurchaseTrigger.SEASON_FLEXI,
        ),
      );
      recordFare(fare, id);
      dispatch(setHasJustAddedToBasket(true));
      navigation.navigate(Routes.PLAN_DELIVERY, { orderId: id, deviceToken });
    });

  return { isOrdering, failure, forgetFailure: () => setFailure(undefined), handleAddToBasket };
};
