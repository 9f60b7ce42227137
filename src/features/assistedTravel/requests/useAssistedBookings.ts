import useSWR from 'swr';
import { getAssistedBookings } from '../requests';

export const useAssistedBookings = (customerId?: number | null) => {
  const { data, error, mutate } = useSWR(
    customerId ? (['assisted-bookings', customerId] as const) : null,
    ([, id]) => getAssistedBookings(id),
  );
  return {
    bookings: data,
    isLoading: !data && !error,
    isError: error,
    fetchAssistedBookings: () => mutate(),
  };
};
