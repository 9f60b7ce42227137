import useSWR from 'swr';
import { getQorbsImageChanges } from './requests';

/** The customer's new photos that wait for their approval. */
export const useQorbsImageChanges = (customerId?: number | null) => {
  const { data, error, mutate } = useSWR(
    customerId ? (['customers-qorb-photo-changes', customerId] as const) : null,
    ([, id]) => getQorbsImageChanges(id),
  );
  return {
    changes: data ?? [],
    isLoading: !data && !error,
    isError: error,
    mutateImageChanges: () => mutate(),
  };
};
