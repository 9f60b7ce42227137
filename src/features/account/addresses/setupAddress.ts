import { APIErrorMessage } from '@/config/apiErrors';
import { confirmChange } from '@/services/gateway/confirmChange';
import { VandroError } from '@/services/gateway/VandroError';
import type { CustomerAddress } from '@/services/session/customerProfile';
import { updateCustomerInfo } from '@/services/session/updateSession';
import { dispatch } from '@/store/handle';
import { getAddresses, postCustomerAddresses } from './requests';

const lines = ['line1', 'line2', 'line3', 'town', 'postCode'] as const;

/** Adds an address to the account. Rejects with the error code "address-setup". */
export const setupAddress = async (address: CustomerAddress, customerId: number) => {
  const isSame = (other: CustomerAddress) =>
    lines.every((line) => (other[line] ?? '') === (address[line] ?? ''));
  try {
    await confirmChange(() => postCustomerAddresses(customerId, address), {
      read: () => getAddresses(customerId),
      isDone: (addresses) => addresses.some(isSame),
      key: ['address', customerId, address],
    });
  } catch {
    throw new VandroError(APIErrorMessage.ADDRESS_SETUP);
  }
  // The forms list the addresses of the profile; without an answer they stay as they were.
  dispatch(updateCustomerInfo()).catch(() => {});
};
