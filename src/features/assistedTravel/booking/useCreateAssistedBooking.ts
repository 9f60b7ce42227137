import { useState } from 'react';
import { useSession } from '@/services/session/useSession';
import type { AssistedBookingForm } from '../assistanceRecords';
import { postAssistedBooking } from '../requests';
import { useAssistedBookings } from '../requests/useAssistedBookings';
import { toAssistanceFailure } from './assistanceFailure';

/** Books assistance that does not belong to an order of this app. */
export const useCreateAssistedBooking = () => {
  const { customerId } = useSession();
  const { fetchAssistedBookings, holdBooking } = useAssistedBookings(customerId);
  const [loading, setLoading] = useState(false);

  /** Rejects with a `VandroError`. */
  const createAssistedBooking = async (form: AssistedBookingForm) => {
    setLoading(true);
    try {
      const request = await postAssistedBooking(customerId, form);
      if (customerId) {
        await holdBooking(request);
        await fetchAssistedBookings();
      }
      return request;
    } catch (failure) {
      throw toAssistanceFailure(failure);
    } finally {
      setLoading(false);
    }
  };
  return { createAssistedBooking, loading };
};
