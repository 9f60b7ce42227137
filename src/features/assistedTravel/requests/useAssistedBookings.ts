import useSWR from 'swr';
import type { AssistedTravelRequest } from '../assistanceRecords';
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
    /** Adds a booking that was just made to the list, should that not be readable now. */
    holdBooking: (made: AssistedTravelRequest) =>
      mutate((held) => held && [...held, made], { revalidate: false }),
  };
};
