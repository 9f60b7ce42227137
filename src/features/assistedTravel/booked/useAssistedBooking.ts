import useSWR from 'swr';
import { getAssistedBooking } from '../requests';

export const getBookingKey = (customerId: number, sysId: string) =>
  ['assisted-booking', customerId, sysId] as const;

/** One booking of the customer; reads nothing without both ids. */
export const useAssistedBooking = (customerId?: number | null, sysId?: string) => {
  const { data, error, mutate } = useSWR(
    customerId && sysId ? getBookingKey(customerId, sysId) : null,
    ([, customer, id]) => getAssistedBooking(customer, id),
  );
  return {
    booking: data,
    isLoading: data === undefined && !error,
    isError: error,
    fetchAssistedBooking: () => mutate(),
  };
};
