import { APIErrorMessage } from '@/config/apiErrors';
import { noteBackEndTime } from '@/model/order/backEndTime';
import { Order } from '@/model/order/Order';
import { apiGateway, type GatewayResponse } from '@/services/gateway/apiGateway';
import type { GatewayError } from '@/services/gateway/gatewayError';
import { VandroError } from '@/services/gateway/VandroError';
import { createPerfTracer } from '@/services/telemetry/performanceTracer';
import { type OrderSelection, serialiseOrder } from './serialiseOrder';
import { serialiseTrip } from './serialiseTrip';
import type { TripSelection } from './serviceSelection';

/** The back end may tell an order's device token only once, when it makes the order. */
export const readOpenOrder = ({ data, headers }: GatewayResponse, deviceToken?: string | null) => {
  noteBackEndTime(headers.date);
  return new Order({ ...data.result, deviceToken: data.result?.deviceToken ?? deviceToken });
};

/** Returns an empty order, without a request, when there is no id. */
export const getOrder = async (orderId?: string | null, deviceToken?: string | null) => {
  if (!orderId) {
    return new Order();
  }
  const answer = await apiGateway.get(`/orders/${encodeURIComponent(orderId)}`, {
    headers: { 'x-customer-device': deviceToken },
  });
  return readOpenOrder(answer, deviceToken);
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
  return readOpenOrder(await timeAddToBasket(selection, () => apiGateway.post('/orders', body)));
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
    const answer = await timeAddToBasket(selection, () =>
      apiGateway.post(`/orders/${encodeURIComponent(orderId)}/trips`, body, {
        headers: { 'x-customer-device': deviceToken },
      }),
    );
    return readOpenOrder(answer, deviceToken);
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
