import { fields } from '@/model/build';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';
import type { CustomerAddress } from '@/services/session/customerProfile';

type Id = number | string;

const getPath = (customerId: Id, ...addressId: readonly Id[]) =>
  ['/customers', toPathSegment(customerId), 'addresses', ...addressId.map(toPathSegment)].join('/');

export const getAddresses = async (customerId?: Id | null) => {
  if (!customerId) {
    return [];
  }
  const { data } = await apiGateway.get(getPath(customerId));
  return fields.records<CustomerAddress>(data.result);
};

export const postCustomerAddresses = async (customerId: Id, address: CustomerAddress) => {
  const { data } = await apiGateway.post(getPath(customerId), address);
  return data.result;
};

/** What is left out of it stays as it was. */
export const putAddress = async (customerId: Id, address: CustomerAddress, addressId: Id) => {
  const { data } = await apiGateway.put(getPath(customerId, addressId), address);
  return data.result;
};

export const deleteAddress = async (customerId: Id, addressId: Id) => {
  const { data } = await apiGateway.delete(getPath(customerId, addressId));
  return data.result;
};
