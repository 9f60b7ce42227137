import { useSWRConfig } from 'swr';
import { isSameId } from '@/model/build';
import { confirmChange } from '@/services/gateway/confirmChange';
import type { CustomerAddress } from '@/services/session/customerProfile';
import { updateCustomerInfo } from '@/services/session/updateSession';
import { createQueue } from '@/services/tasks/createQueue';
import { dispatch } from '@/store/handle';
import { getAddresses, putAddress } from './requests';
import { isSameAddress } from './setupAddress';

/** Of two changes the later one holds, however slow the first is. */
const inTurn = createQueue();

/** Returns a function that changes a saved address, also where it is shown by the time of the answer. */
export const useAddressChange = () => {
  const { mutate } = useSWRConfig();

  return async (customerId: number, changed: CustomerAddress, addressId: string) => {
    const key = ['customers-addresses', customerId];
    const isMeant = ({ id }: CustomerAddress) => isSameId(id, addressId);
    try {
      await inTurn(() =>
        confirmChange(() => putAddress(customerId, changed, addressId), {
          read: () => getAddresses(customerId),
          isDone: (addresses) =>
            addresses.some((one) => isMeant(one) && isSameAddress(one, changed)),
          key: ['changeAddress', customerId, addressId, changed],
        }),
      );
      await mutate<readonly CustomerAddress[]>(
        key,
        (known) => known?.map((one) => (isMeant(one) ? { ...one, ...changed } : one)),
        { revalidate: false },
      );
    } finally {
      mutate(key).catch(() => {});
      // Claims offer the addresses of the profile.
      dispatch(updateCustomerInfo()).catch(() => {});
    }
  };
};
