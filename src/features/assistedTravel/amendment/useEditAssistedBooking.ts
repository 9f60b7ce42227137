import { useState } from 'react';
import { unstable_serialize, useSWRConfig } from 'swr';
import { confirmChange } from '@/services/gateway/confirmChange';
import { useSession } from '@/services/session/useSession';
import { createQueue } from '@/services/tasks/createQueue';
import type { AssistedTravelRequest, UP3Leg } from '../assistanceRecords';
import { toAssistanceFailure, toSignedOutFailure } from '../booking/assistanceFailure';
import { convertAssistedBookingToProfile, isBookingWithProfile } from '../conversions';
import { getStart } from '../journeys/legTimes';
import { getAssistedBooking, putAssistedBooking } from '../requests';
import { getBookingKey } from '../requests/useAssistedBooking';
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

type Change = (booking: AssistedTravelRequest) => AssistedTravelRequest;

const inTurn = createQueue();

export const useEditAssistedBooking = () => {
  const { customerId } = useSession();
  const { cache } = useSWRConfig();
  const holdBooking = useHoldBooking();
  const [loading, setLoading] = useState(false);

  const save = async (shown: AssistedTravelRequest, change: Change) => {
    if (!customerId) {
      throw toSignedOutFailure();
    }
    setLoading(true);
    try {
      const held = cache.get(unstable_serialize(getBookingKey(customerId, shown.sysId)))?.data;
      const changed = change(held ?? shown);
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
  return {
    /**
     * Saves the whole booking, with the changes that were saved since it was shown. Rejects with a
     * `VandroError`.
     */
    editAssistedBooking: (shown: AssistedTravelRequest, change: Change) =>
      inTurn(() => save(shown, change)),
    loading,
  };
};
