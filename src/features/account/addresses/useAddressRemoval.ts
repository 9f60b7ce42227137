import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { APIErrorMessage } from '@/config/apiErrors';
import { isSameId } from '@/model/build';
import { confirmChange } from '@/services/gateway/confirmChange';
import type { CustomerAddress } from '@/services/session/customerProfile';
import { updateCustomerInfo } from '@/services/session/updateSession';
import { dispatch } from '@/store/handle';
import { deleteRepaySubscribe } from '../preferences/requests';
import { deleteAddress, getAddresses } from './requests';

/** One Click Delay Repay pays to the default address, so it ends when that goes. */
const remove = async (customerId: number, address: CustomerAddress) => {
  if (address.default) {
    await deleteRepaySubscribe(customerId);
  }
  try {
    await confirmChange(() => deleteAddress(customerId, address.id ?? ''), {
      read: () => getAddresses(customerId),
      isDone: (left) => left.every(({ id }) => !isSameId(id, address.id)),
      doubtsRefusal: true,
      key: ['deleteAddress', customerId, address.id],
    });
  } finally {
    // Claims and One Click Delay Repay offer the addresses of the profile.
    dispatch(updateCustomerInfo()).catch(() => {});
  }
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
    await mutateAddresses();
    if (!isRemoved) {
      showFailure(APIErrorMessage.UNKNOWN);
    }
  };
};
