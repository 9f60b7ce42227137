import { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import { Routes } from '@/config/routes';
import { type BackEndRecord, isRecord } from '@/model/build';
import { SelectedService } from '@/model/journeyPlan/SelectedService';
import { navigate } from '@/services/navigation';
import { getSession } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import { connections, type WebViewConnections } from './connections';

type SendAddToCart = Parameters<WebViewConnections['setOrderAndLogAnalyticsEvent']>[1];

const asRecord = (value: unknown): BackEndRecord => (isRecord(value) ? value : {});

/** Buys the trip of a page's message again, as far as the delivery step. */
export const reorderTrip = async (data: BackEndRecord, sendAddToCart: SendAddToCart) => {
  const { season, fareOnly } = asRecord(asRecord(asRecord(data.params).trip).fares);
  const { id } = asRecord(season ?? fareOnly);
  if (!id) {
    return;
  }
  const { customerId, email } = getSession(store.getState());
  const order = await connections.postOrder({
    outboundService: new SelectedService(season ? { fare: { id }, isSeason: true } : {}),
    fareOnly: `${id}`,
    customerId,
    email,
  });
  const { deviceToken, totalPrice, trips } = order;
  await dispatch(
    connections.setOrderAndLogAnalyticsEvent(
      { id: order.id, deviceToken, totalPrice, trips },
      sendAddToCart,
      AnalyticsPurchaseTrigger.REORDER_WEB_VIEW,
    ),
  );
  navigate(Routes.PLAN, { screen: Routes.PLAN_DELIVERY });
};
