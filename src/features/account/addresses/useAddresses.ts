import { useReadInFront } from '../useReadInFront';
import { getAddresses } from './requests';

/** The customer's saved addresses, read each time the caller's screen comes to the front. */
export const useAddresses = (customerId: number | null | undefined, isFocused: boolean) => {
  const { data, error, isLoading, mutate } = useReadInFront(
    'customers-addresses',
    customerId,
    isFocused,
    getAddresses,
  );
  return { addresses: data, isLoading, isError: error, mutateAddresses: () => mutate() };
};
