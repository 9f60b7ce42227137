import { apiGateway } from '@/services/gateway/apiGateway';
import type { CustomerDRC } from './railcardRecords';

type Id = number | string;

/** Every railcard of the customer, whatever its state. */
export const getCustomerDRC = async (customerId: Id): Promise<readonly CustomerDRC[]> => {
  const path = `/digital-railcards/${encodeURIComponent(customerId)}/railcards`;
  const { data } = await apiGateway.get(path);
  return data;
};
