import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { APIErrorMessage } from '@/config/apiErrors';
import { optOut } from '@/features/oneClickDelayRepay/setUp/subscription';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isSameId } from '@/model/build';
import { showSystemAlert } from '@/platform/systemAlert';
import { confirmChange } from '@/services/gateway/confirmChange';
import type { CustomerAddress } from '@/services/session/customerProfile';
import { getSession } from '@/services/session/sessionSlice';
import { updateCustomerInfo } from '@/services/session/updateSession';
import { dispatch, store } from '@/store/handle';
import { deleteAddress, getAddresses } from './requests';

/** One Click Delay Repay pays to the default address, so it ends when that goes. */
const remove = async (customerId: number, address: CustomerAddress) => {
  if (address.default) {
    await optOut(customerId);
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

const isOptedIn = () => getSession(store.getState()).autoDrOptedIn === true;

export const useAddressRemoval = (
  customerId: number | null,
  mutateAddresses: () => Promise<readonly CustomerAddress[] | undefined>,
) => {
  const formatMessage = useFormatMessage();
  const showFailure = useFailureAlert();
  const signInAgain = useSignInAgain();

  return async (address: CustomerAddress) => {
    if (!customerId) {
      return;
    }
    const wasOptedIn = isOptedIn();
    const isRemoved = await remove(customerId, address).then(
      () => true,
      () => false,
    );
    await mutateAddresses();
    if (isRemoved || (await signInAgain())) {
      return;
    }
    if (wasOptedIn && !isOptedIn()) {
      showSystemAlert(
        formatMessage('api.error.title'),
        formatMessage('account.address.delete.optedOut'),
      );
    } else {
      showFailure(APIErrorMessage.UNKNOWN);
    }
  };
};
