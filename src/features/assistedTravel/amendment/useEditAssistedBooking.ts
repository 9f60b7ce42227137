import { useState } from 'react';
import { confirmChange } from '@/services/gateway/confirmChange';
import { VandroError } from '@/services/gateway/VandroError';
import { useSession } from '@/services/session/useSession';
import { createQueue } from '@/services/tasks/createQueue';
import type { AssistedTravelRequest, UP3Leg } from '../assistanceRecords';
import { isCancelled } from '../booked/requestStatus';
import { useHoldBooking } from '../booked/useHoldBooking';
import {
  toAssistanceFailure,
  toCancelledFailure,
  toDeletedFailure,
  toSignedOutFailure,
} from '../booking/assistanceFailure';
import { convertAssistedBookingToProfile, isBookingWithProfile } from '../conversions';
import { getStart } from '../journeys/legTimes';
import { getAssistedBooking, putAssistedBooking } from '../requests';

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

type Change = (booking: AssistedTravelRequest) => AssistedTravelRequest;

const inTurn = createQueue();

export const useEditAssistedBooking = () => {
  const { customerId } = useSession();
  const { holdBooking, readAgain } = useHoldBooking();
  const [loading, setLoading] = useState(false);

  const save = async ({ sysId }: AssistedTravelRequest, change: Change) => {
    if (!customerId) {
      throw toSignedOutFailure();
    }
    setLoading(true);
    try {
      const saved = await getAssistedBooking(customerId, sysId);
      if (!saved) {
        throw toDeletedFailure();
      }
      if (isCancelled(saved)) {
        throw toCancelledFailure();
      }
      const changed = change(saved);
      await confirmChange(() => putAssistedBooking(customerId, changed), {
        key: ['editAssistedBooking', customerId, changed],
        read: () => getAssistedBooking(customerId, sysId),
        isDone: (found) => isAmended(found, changed),
      });
      await holdBooking(customerId, changed);
    } catch (failure) {
      readAgain(customerId, sysId);
      throw failure instanceof VandroError ? failure : toAssistanceFailure(failure);
    } finally {
      setLoading(false);
    }
  };
  return {
    /**
     * Sends the whole booking as it is saved by now, or an earlier change could be undone. Rejects with a
     * `VandroError`.
     */
    editAssistedBooking: (shown: AssistedTravelRequest, change: Change) =>
      inTurn(() => save(shown, change)),
    loading,
  };
};
