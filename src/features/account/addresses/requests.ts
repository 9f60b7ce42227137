import { fields } from '@/model/build';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';
import type { CustomerAddress } from '@/services/session/customerProfile';
import { isNothingStored } from '../isNothingStored';

type Id = number | string;

const getPath = (customerId: Id, ...addressId: readonly Id[]) =>
  ['/customers', toPathSegment(customerId), 'addresses', ...addressId.map(toPathSegment)].join('/');

export const getAddresses = async (customerId?: Id | null): Promise<readonly CustomerAddress[]> => {
  if (!customerId) {
    return [];
  }
  try {
    const { data } = await apiGateway.get(getPath(customerId));
    return fields.records<CustomerAddress>(data.result);
  } catch (failure) {
    if (isNothingStored(failure)) {
      return [];
    }
    throw failure;
  }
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
