import { useState } from 'react';
import { confirmChange } from '@/services/gateway/confirmChange';
import { useSession } from '@/services/session/useSession';
import type { AssistedTravelRequest, UP3Leg } from '../assistanceRecords';
import { toAssistanceFailure, toSignedOutFailure } from '../booking/assistanceFailure';
import { convertAssistedBookingToProfile, isBookingWithProfile } from '../conversions';
import { getStart } from '../journeys/legTimes';
import { getAssistedBooking, putAssistedBooking } from '../requests';
import { useHoldBooking } from '../requests/useHoldBooking';

const describeTrains = (legs?: readonly UP3Leg[] | null) =>
  (legs ?? []).map((leg) => [leg.trainUid, getStart([leg]).time?.getTimestamp()]).join();

/** Whether the back end holds what was sent. */
export const isAmended = (found: AssistedTravelRequest | null, sent: AssistedTravelRequest) => {
  if (!found) {
    return false;
  }
  const [held, wanted] = [found.journeyDetails, sent.journeyDetails];
  return (
    isBookingWithProfile(convertAssistedBookingToProfile(sent), found) &&
    Boolean(held.pushNotify) === Boolean(wanted.pushNotify) &&
    describeTrains(held.outwardJourney) === describeTrains(wanted.outwardJourney) &&
    describeTrains(held.returnJourney) === describeTrains(wanted.returnJourney)
  );
};

export const useEditAssistedBooking = () => {
  const { customerId } = useSession();
  const holdBooking = useHoldBooking();
  const [loading, setLoading] = useState(false);

  /** Saves the whole booking. Rejects with a `VandroError`. */
  const editAssistedBooking = async (changed: AssistedTravelRequest) => {
    if (!customerId) {
      throw toSignedOutFailure();
    }
    setLoading(true);
    try {
      await confirmChange(() => putAssistedBooking(customerId, changed), {
        key: ['editAssistedBooking', customerId, changed],
        read: () => getAssistedBooking(customerId, changed.sysId),
        isDone: (found) => isAmended(found, changed),
      });
      await holdBooking(customerId, changed);
    } catch (failure) {
      throw toAssistanceFailure(failure);
    } finally {
      setLoading(false);
    }
  };
  return { editAssistedBooking, loading };
};
