import { apiGateway } from '@/services/gateway/apiGateway';
import type { DeviceInfo } from '@/services/useDeviceInfo';
import type { CustomerDRC } from './railcardRecords';

type Id = number | string;

/** Every railcard of the customer, whatever its state. */
export const getCustomerDRC = async (customerId: Id): Promise<readonly CustomerDRC[]> => {
  const path = `/digital-railcards/${encodeURIComponent(customerId)}/railcards`;
  const { data } = await apiGateway.get(path);
  return data;
};

/** Puts a device into one of the railcard's two places, from which it drives out any other. */
export const putDRCDevice = async (
  customerId: Id,
  railcardId: Id,
  slot: 1 | 2,
  device: DeviceInfo,
): Promise<unknown> => {
  const path = `/digital-railcards/${encodeURIComponent(customerId)}/railcards/${encodeURIComponent(railcardId)}/device`;
  const { data } = await apiGateway.put(path, { [`device${slot}`]: device });
  return data;
};
