import { useSWRConfig } from 'swr';
import type { AssistedTravelRequest } from '../assistanceRecords';
import { getBookingKey } from './useAssistedBooking';
import { getBookingsKey, withBooking } from './useAssistedBookings';

type Held = readonly AssistedTravelRequest[] | undefined;

/**
 * For a change that the back end has accepted: shows it in the booking and in the list, even if neither can
 * be read again. Never rejects.
 */
export const useHoldBooking = () => {
  const { mutate } = useSWRConfig();
  return async (customerId: number, booking: AssistedTravelRequest) => {
    const [bookingKey, listKey] = [
      getBookingKey(customerId, booking.sysId),
      getBookingsKey(customerId),
    ];
    const hold = { revalidate: false };
    await mutate(bookingKey, booking, hold);
    await mutate(listKey, (held: Held) => withBooking(held, booking), hold);
    for (const key of [bookingKey, listKey]) {
      await mutate(key).catch(() => {});
    }
  };
};
