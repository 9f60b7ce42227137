import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { updateCustomerInfo } from '@/services/session/updateSession';
import { useSession } from '@/services/session/useSession';
import { dispatch } from '@/store/handle';

/** Reads the account's addresses again. After a restart only their number is known until then. */
export const useFreshAddresses = () => {
  const [isLoading, setIsLoading] = useState(true);
  useFocusEffect(
    useCallback(() => {
      dispatch(updateCustomerInfo())
        .catch(() => {})
        .finally(() => setIsLoading(false));
    }, []),
  );
  const { addresses = [] } = useSession();
  const known = addresses.filter(({ postCode }) => postCode);
  return { addresses: known, isLoading: isLoading && known.length < addresses.length };
};
