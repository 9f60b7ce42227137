import useSWR from 'swr';
import { useSession } from '@/services/session/useSession';
import { getSmartcard } from './requests';

/** Loads the smartcard of a signed-in customer who has one or has applied for it. */
export const useSmartcard = () => {
  const { customerId, smartcardRegistered } = useSession();
  const { data, error, isLoading, mutate } = useSWR(
    customerId && smartcardRegistered ? (['getSmartcard', customerId] as const) : null,
    ([, id]) => getSmartcard(id),
  );
  return { smartcard: data, loading: isLoading && !error, error, fetchSmartcard: mutate };
};
