import { APIErrorMessage } from '@/config/apiErrors';
import { isSameId } from '@/model/build';
import { confirmChange } from '@/services/gateway/confirmChange';
import { proveNewRecord } from '@/services/gateway/newRecord';
import { VandroError } from '@/services/gateway/VandroError';
import type { CustomerAddress } from '@/services/session/customerProfile';
import { updateCustomerInfo } from '@/services/session/updateSession';
import { dispatch } from '@/store/handle';
import { deleteAddress, getAddresses, postCustomerAddresses, putAddress } from './requests';

const lines = ['line1', 'line2', 'line3', 'town', 'postCode'] as const;

export const isSameAddress = (one: CustomerAddress, other: CustomerAddress) =>
  lines.every((line) => (one[line] ?? '') === (other[line] ?? ''));

/** Makes an address of the account the one that One Click Delay Repay writes to. */
export const makeDefaultAddress = (customerId: number, address: CustomerAddress) =>
  confirmChange(() => putAddress(customerId, { ...address, default: true }, address.id ?? ''), {
    read: () => getAddresses(customerId),
    isDone: (addresses) =>
      addresses.some((known) => isSameId(known.id, address.id) && known.default === true),
    key: ['selectAddress', customerId, address.id],
  });

/** Of two copies the first one stays, which has to be the default address if one of them is. */
const readDefaultFirst = async (customerId: number) => {
  const addresses = await getAddresses(customerId);
  return [...addresses.filter((one) => one.default), ...addresses.filter((one) => !one.default)];
};

/**
 * Adds a default address to the account, or makes it the default one if the account has it. Rejects with the
 * error code "address-setup".
 */
export const setupAddress = async (address: CustomerAddress, customerId: number) => {
  const isWanted = (known: CustomerAddress) => isSameAddress(known, address);
  const add = (before: readonly CustomerAddress[] = []): Promise<unknown> => {
    const known = before.find(isWanted);
    return known
      ? makeDefaultAddress(customerId, known)
      : postCustomerAddresses(customerId, address);
  };
  try {
    await confirmChange(add, {
      read: () => readDefaultFirst(customerId),
      ...proveNewRecord<CustomerAddress>({
        isWanted,
        getId: ({ id }) => id,
        remove: ({ id = '' }) => deleteAddress(customerId, id),
      }),
      key: ['address', customerId, address],
    });
  } catch {
    throw new VandroError(APIErrorMessage.ADDRESS_SETUP);
  }
  // The forms list the addresses of the profile; without an answer they stay as they were.
  dispatch(updateCustomerInfo()).catch(() => {});
};
