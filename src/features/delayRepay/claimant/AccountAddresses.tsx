import { useIsFocused } from '@react-navigation/native';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { ScreenError } from '@/components/status/ScreenError';
import { useReadInFront } from '@/features/account/useReadInFront';
import type { CustomerAddress } from '@/services/session/customerProfile';
import { updateCustomerInfo } from '@/services/session/updateSession';
import { useSession } from '@/services/session/useSession';
import { dispatch } from '@/store/handle';
import { AddressItem, getAddressLines } from './AddressItem';

const readProfile = async () => {
  await dispatch(updateCustomerInfo());
  return true;
};

/** The account's addresses to choose from. After a restart only their number is known until they are read. */
export const AccountAddresses = ({ onPress }: { onPress: (address: CustomerAddress) => void }) => {
  const { customerId, addresses = [] } = useSession();
  const { error, mutate } = useReadInFront('profile', customerId, useIsFocused(), readProfile);
  const known = addresses.filter(({ postCode }) => postCode);
  if (known.length < addresses.length) {
    return error ? <ScreenError onRetry={mutate} /> : <LoadingIndicator />;
  }
  // An account may hold the same address more than once.
  const different = new Map(known.map((address) => [getAddressLines(address).join(), address]));
  return [...different].map(([text, address]) => (
    <AddressItem key={text} address={address} onPress={onPress} />
  ));
};
