import useSWR from 'swr';

/**
 * Reads something of the customer's each time the screen comes to the front. Meanwhile it keeps what was
 * read last.
 */
export const useReadInFront = <Data>(
  name: string,
  customerId: number | null | undefined,
  isFocused: boolean,
  read: (customerId: number) => Promise<Data>,
) => {
  const { data, error, mutate } = useSWR(
    customerId && isFocused ? ([name, customerId] as const) : null,
    ([, id]) => read(id),
    // Another screen may have changed it a moment ago.
    { keepPreviousData: true, dedupingInterval: 0 },
  );
  return { data: customerId ? data : undefined, error, isLoading: !data && !error, mutate };
};
