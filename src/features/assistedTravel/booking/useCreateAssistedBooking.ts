import { useState } from 'react';
import { confirmChange } from '@/services/gateway/confirmChange';
import { useSession } from '@/services/session/useSession';
import type { AssistedBookingForm, AssistedTravelRequest } from '../assistanceRecords';
import { useHoldBooking } from '../booked/useHoldBooking';
import { getAssistedBookings, postAssistedBooking } from '../requests';
import { toAssistanceFailure } from './assistanceFailure';
import { isBookedAs } from './isBookedAs';

/** Books once, even if the answer is lost and the customer tries again. */
const bookOnce = async (customerId: number, form: AssistedBookingForm) => {
  const isBooked = isBookedAs(form);
  const outcome = await confirmChange<
    AssistedTravelRequest | undefined,
    readonly AssistedTravelRequest[]
  >(() => postAssistedBooking(customerId, form), {
    key: ['createAssistedBooking', customerId, form],
    read: () => getAssistedBookings(customerId),
    isDone: (bookings) => bookings.some(isBooked),
  });
  return outcome && 'sysId' in outcome ? outcome : outcome?.find(isBooked);
};

/** Books assistance that does not belong to an order of this app. */
export const useCreateAssistedBooking = () => {
  const { customerId } = useSession();
  const { holdBooking, readAgain } = useHoldBooking();
  const [loading, setLoading] = useState(false);

  /** Rejects with a `VandroError`. A guest's bookings cannot be read, so theirs may have been made then. */
  const createAssistedBooking = async (form: AssistedBookingForm) => {
    setLoading(true);
    try {
      if (!customerId) {
        return await postAssistedBooking(customerId, form);
      }
      const request = await bookOnce(customerId, form);
      await (request ? holdBooking(customerId, request) : readAgain(customerId));
      return request;
    } catch (failure) {
      if (customerId) {
        readAgain(customerId);
      }
      throw toAssistanceFailure(failure);
    } finally {
      setLoading(false);
    }
  };
  return { createAssistedBooking, loading };
};
