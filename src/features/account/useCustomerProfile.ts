import useSWR from 'swr';
import { getProfile } from '@/services/session/requests';

/** The signed-in customer's profile. After a change `mutate` reads it again, for all who show it. */
export const useCustomerProfile = (customerId?: number | null, shouldFetch = true) => {
  const { data, error, mutate } = useSWR(
    shouldFetch && customerId ? (['getProfile', customerId] as const) : null,
    ([, id]) => getProfile(id),
  );
  return { customerProfile: data, loading: !data && !error, error, mutate };
};
