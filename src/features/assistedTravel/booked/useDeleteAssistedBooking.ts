import { useState } from 'react';
import { AssistRequestStatus } from '@/config/assistedTravel';
import { confirmChange } from '@/services/gateway/confirmChange';
import { useSession } from '@/services/session/useSession';
import type { AssistedTravelRequest } from '../assistanceRecords';
import { toAssistanceFailure, toSignedOutFailure } from '../booking/assistanceFailure';
import { deleteAssistedBooking, getAssistedBooking } from '../requests';
import { isCancelled } from './requestStatus';
import { useHoldBooking } from './useHoldBooking';

const cancel = (request: AssistedTravelRequest): AssistedTravelRequest => ({
  ...request,
  journeyDetails: {
    ...request.journeyDetails,
    outwardJourneyState: AssistRequestStatus.CANCELLED,
    returnJourneyState: AssistRequestStatus.CANCELLED,
  },
});

export const useDeleteAssistedBooking = () => {
  const { customerId } = useSession();
  const { holdBooking, readAgain } = useHoldBooking();
  const [loading, setLoading] = useState(false);

  /** Cancels the booking. Rejects with a `VandroError`. */
  const removeAssistedBooking = async (request: AssistedTravelRequest) => {
    if (!customerId) {
      throw toSignedOutFailure();
    }
    const { sysId } = request;
    setLoading(true);
    try {
      await confirmChange(() => deleteAssistedBooking(customerId, sysId), {
        key: ['cancelAssistedBooking', customerId, sysId],
        read: () => getAssistedBooking(customerId, sysId),
        isDone: isCancelled,
      });
      await holdBooking(customerId, cancel(request));
    } catch (failure) {
      readAgain(customerId, sysId);
      throw toAssistanceFailure(failure);
    } finally {
      setLoading(false);
    }
  };
  return { removeAssistedBooking, loading };
};
