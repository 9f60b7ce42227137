import { APIErrorMessage } from '@/config/apiErrors';
import { Config } from '@/config/Config';
import { readOpenOrder } from '@/features/order/requests';
import type { Order } from '@/model/order/Order';
import { apiGateway } from '@/services/gateway/apiGateway';
import { VandroError } from '@/services/gateway/VandroError';
import { type ChosenDelivery, getDeliveryBody } from './deliveryBody';
import { Photocard } from './Photocard';

interface OpenOrderKey {
  readonly orderId: string;
  readonly deviceToken: string;
}

const withDevice = (deviceToken: string | null) => ({
  headers: { 'x-customer-device': deviceToken },
});

/** The ways in which the order can be delivered, as the back end's answer holds them. */
export const getDeliveryOptions = async (
  orderId: string | null,
  deviceToken: string | null,
): Promise<{ readonly result?: readonly object[] }> => {
  const query = Config.enableSmartcardEnforcement ? '?isEnforcementApplicable=true' : '';
  try {
    const { data } = await apiGateway.get(
      `/delivery/options/${encodeURIComponent(orderId ?? '')}${query}`,
      withDevice(deviceToken),
    );
    return data;
  } catch {
    throw new VandroError(APIErrorMessage.UNSPECIFIED);
  }
};

const getPhotocards = async (
  customerId: number | string,
): Promise<{ readonly result?: readonly object[] }> => {
  const { data } = await apiGateway.get(`/customers/${encodeURIComponent(customerId)}/photocards`);
  return data;
};

/** The photocards saved in the customer's account. */
export const fetchPhotocardsTemp = async (customerId: number | string) => {
  const { result } = await getPhotocards(customerId);
  return (result ?? []).map((record) => new Photocard(record));
};

let lastDelivery: (ChosenDelivery & OpenOrderKey) | undefined;

/**
 * Sets the order's delivery. Returns the order with it, to be taken over by `takeOverOrder`.
 * Rejects with a `GatewayError`.
 */
export const putOrder = async (delivery: ChosenDelivery & OpenOrderKey) => {
  const { orderId, deviceToken, ...chosen } = delivery;
  const answer = await apiGateway.put(
    `/orders/${encodeURIComponent(orderId)}`,
    getDeliveryBody(chosen),
    withDevice(deviceToken),
  );
  lastDelivery = delivery;
  return readOpenOrder(answer, deviceToken);
};

/**
 * Gives a guest's order to the customer who has signed in since, by setting its delivery again.
 * Returns the order as it is if its delivery was not set in this run.
 */
export const putOrderForCustomer = async (
  order: Order,
  customer: Pick<ChosenDelivery, 'customerId' | 'email'>,
) =>
  lastDelivery?.orderId === order.id
    ? putOrder({ ...lastDelivery, ...customer, trips: order.trips })
    : order;
