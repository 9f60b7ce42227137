import { APIErrorMessage } from '@/config/apiErrors';
import { confirmChange } from '@/services/gateway/confirmChange';
import { VandroError } from '@/services/gateway/VandroError';
import type { CustomerAddress } from '@/services/session/customerProfile';
import { updateCustomerInfo } from '@/services/session/updateSession';
import { dispatch } from '@/store/handle';
import { getAddresses, postCustomerAddresses } from './requests';

const lines = ['line1', 'line2', 'line3', 'town', 'postCode'] as const;

export const isSameAddress = (one: CustomerAddress, other: CustomerAddress) =>
  lines.every((line) => (one[line] ?? '') === (other[line] ?? ''));

/** Adds an address to the account. Rejects with the error code "address-setup". */
export const setupAddress = async (address: CustomerAddress, customerId: number) => {
  try {
    await confirmChange(() => postCustomerAddresses(customerId, address), {
      read: () => getAddresses(customerId),
      isDone: (addresses) => addresses.some((known) => isSameAddress(known, address)),
      key: ['address', customerId, address],
    });
  } catch {
    throw new VandroError(APIErrorMessage.ADDRESS_SETUP);
  }
  // The forms list the addresses of the profile; without an answer they stay as they were.
  dispatch(updateCustomerInfo()).catch(() => {});
};
