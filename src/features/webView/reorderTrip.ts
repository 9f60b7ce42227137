import { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import { Routes } from '@/config/routes';
import { postOrder } from '@/features/order/requests';
import { setOrderAndLogAnalyticsEvent } from '@/features/order/setOrderAndLogAnalyticsEvent';
import { type BackEndRecord, isRecord } from '@/model/build';
import { SelectedService } from '@/model/journeyPlan/SelectedService';
import { navigate } from '@/services/navigation';
import { getSession } from '@/services/session/sessionSlice';
import type { useAnalytics } from '@/services/telemetry/useAnalytics';
import { dispatch, store } from '@/store/handle';

type SendAddToCart = ReturnType<typeof useAnalytics>['sendAddToCart'];

const asRecord = (value: unknown): BackEndRecord => (isRecord(value) ? value : {});

/** Orders the trip in a page's message again and opens the delivery step. */
export const reorderTrip = async (data: BackEndRecord, sendAddToCart: SendAddToCart) => {
  const { season, fareOnly } = asRecord(asRecord(asRecord(data.params).trip).fares);
  const { id } = asRecord(season ?? fareOnly);
  if (!id) {
    return;
  }
  const { customerId, email } = getSession(store.getState());
  const {
    id: orderId,
    deviceToken,
    totalPrice,
    trips,
  } = await postOrder({
    outboundService: new SelectedService(season ? { fare: { id }, isSeason: true } : {}),
    fareOnly: `${id}`,
    customerId,
    email,
  });
  await dispatch(
    setOrderAndLogAnalyticsEvent(
      { id: orderId, deviceToken, totalPrice, trips },
      sendAddToCart,
      AnalyticsPurchaseTrigger.REORDER_WEB_VIEW,
    ),
  );
  navigate(Routes.PLAN, { screen: Routes.PLAN_DELIVERY });
};
