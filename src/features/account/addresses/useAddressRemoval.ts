import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { APIErrorMessage } from '@/config/apiErrors';
import type { CustomerAddress } from '@/services/session/customerProfile';
import { updateCustomerInfo } from '@/services/session/updateSession';
import { dispatch } from '@/store/handle';
import { deleteRepaySubscribe } from '../preferences/requests';
import { deleteAddress } from './requests';

/** One Click Delay Repay pays to the default address, so it ends when that goes. */
const remove = async (customerId: number, address: CustomerAddress) => {
  if (address.default) {
    await deleteRepaySubscribe(customerId);
    dispatch(updateCustomerInfo()).catch(() => {});
  }
  await deleteAddress(customerId, address.id ?? '');
};

export const useAddressRemoval = (
  customerId: number | null,
  mutateAddresses: () => Promise<readonly CustomerAddress[] | undefined>,
) => {
  const showFailure = useFailureAlert();

  return async (address: CustomerAddress) => {
    if (!customerId) {
      return;
    }
    const isRemoved = await remove(customerId, address).then(
      () => true,
      () => false,
    );
    const left = await mutateAddresses();
    // Even without an answer the address may be gone.
    if (!isRemoved && left?.some(({ id }) => id === address.id) !== false) {
      showFailure(APIErrorMessage.UNKNOWN);
    }
  };
};
