import { useSWRConfig } from 'swr';
import type { AssistedTravelRequest } from '../assistanceRecords';
import { getBookingKey } from './useAssistedBooking';
import { getBookingsKey, withBooking } from './useAssistedBookings';

type Held = readonly AssistedTravelRequest[] | undefined;

/** Keeps the booking and the list as they are in the back end. Nothing here rejects. */
export const useHoldBooking = () => {
  const { mutate } = useSWRConfig();

  /** For a change that may have been made, or not: reads again what is on the screens. */
  const readAgain = async (customerId: number, sysId = '') => {
    for (const key of [getBookingKey(customerId, sysId), getBookingsKey(customerId)]) {
      await mutate(key).catch(() => {});
    }
  };
  /** For a change that was accepted: shows it even if nothing can be read again. */
  const holdBooking = async (customerId: number, booking: AssistedTravelRequest) => {
    const hold = { revalidate: false };
    await mutate(getBookingKey(customerId, booking.sysId), booking, hold);
    await mutate(getBookingsKey(customerId), (held: Held) => withBooking(held, booking), hold);
    await readAgain(customerId, booking.sysId);
  };
  return { holdBooking, readAgain };
};
