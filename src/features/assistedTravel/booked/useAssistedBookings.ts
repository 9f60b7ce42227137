import useSWR from 'swr';
import type { AssistedTravelRequest } from '../assistanceRecords';
import { getAssistedBookings } from '../requests';

export const getBookingsKey = (customerId: number) => ['assisted-bookings', customerId] as const;

/** The list with the booking in it, as it is now. */
export const withBooking = (
  held: readonly AssistedTravelRequest[] | undefined,
  booking: AssistedTravelRequest,
) => {
  const isHeld = held?.some(({ sysId }) => sysId === booking.sysId);
  return isHeld
    ? held?.map((one) => (one.sysId === booking.sysId ? booking : one))
    : held && [...held, booking];
};

export const useAssistedBookings = (customerId?: number | null) => {
  const { data, error, mutate } = useSWR(customerId ? getBookingsKey(customerId) : null, ([, id]) =>
    getAssistedBookings(id),
  );
  return {
    bookings: data,
    isLoading: !data && !error,
    isError: error,
    fetchAssistedBookings: () => mutate(),
  };
};
