import { APIErrorMessage } from '@/config/apiErrors';
import { noteBackEndTime } from '@/model/order/backEndTime';
import { Order } from '@/model/order/Order';
import { apiGateway } from '@/services/gateway/apiGateway';
import type { GatewayError } from '@/services/gateway/gatewayError';
import { VandroError } from '@/services/gateway/VandroError';
import { createPerfTracer } from '@/services/telemetry/performanceTracer';
import { type OrderSelection, serialiseOrder } from './serialiseOrder';
import { serialiseTrip } from './serialiseTrip';
import type { TripSelection } from './serviceSelection';

/** Returns an empty order, without a request, when there is no id. */
export const getOrder = async (orderId?: string | null, deviceToken?: string | null) => {
  if (!orderId) {
    return new Order();
  }
  const { data, headers } = await apiGateway.get(`/orders/${encodeURIComponent(orderId)}`, {
    headers: { 'x-customer-device': deviceToken },
  });
  noteBackEndTime(headers.date);
  return new Order(data.result);
};

const timeAddToBasket = async <Answer>(
  { outboundService, returnService }: TripSelection,
  send: () => Promise<Answer>,
) => {
  const { origin, destination } = outboundService?.journey ?? {};
  const tracer = createPerfTracer('add_to_basket');
  tracer.start({
    origin: origin?.station?.name ?? origin?.station?.crs ?? '',
    destination: destination?.station?.name ?? destination?.station?.crs ?? '',
    season: `${Boolean(outboundService?.isSeason)}`,
    return: `${Boolean(returnService)}`,
  });
  try {
    const answer = await send();
    tracer.stop();
    return answer;
  } catch (failure) {
    tracer.stop('error');
    throw failure;
  }
};

/** Creates an order with its first trip. Rejects with a `GatewayError`. */
export const postOrder = async (selection: OrderSelection) => {
  const body = await serialiseOrder(selection);
  const { data } = await timeAddToBasket(selection, () => apiGateway.post('/orders', body));
  return new Order(data.result);
};

export interface AddedTripSelection extends TripSelection {
  readonly orderId?: string | null;
  readonly deviceToken?: string | null;
}

/** Adds a trip to the open order. Returns the whole order, with the new trip last. */
export const postTrips = async ({ orderId, deviceToken, ...selection }: AddedTripSelection) => {
  if (!orderId || !deviceToken || !selection.outboundService) {
    throw new VandroError(APIErrorMessage.NO_ORDER_ID);
  }
  const body = await serialiseTrip(selection);
  try {
    const { data } = await timeAddToBasket(selection, () =>
      apiGateway.post(`/orders/${encodeURIComponent(orderId)}/trips`, body, {
        headers: { 'x-customer-device': deviceToken },
      }),
    );
    return new Order(data.result);
  } catch (failure) {
    const { response, hasRefreshFailed } = failure as GatewayError;
    throw new VandroError(APIErrorMessage.UNSPECIFIED, hasRefreshFailed ? undefined : response);
  }
};

/** Rejects with a `GatewayError`. */
export const deleteOrder = (orderId: string, deviceToken: string | null) =>
  apiGateway.delete(`/orders/${encodeURIComponent(orderId)}`, {
    headers: { 'x-customer-device': deviceToken },
  });

/** Rejects with a `GatewayError`. The trip's `id` is its path. */
export const deleteOrderTrip = (tripId: string, deviceToken: string | null) =>
  apiGateway.delete(tripId, { headers: { 'x-customer-device': deviceToken } });
