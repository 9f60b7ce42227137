import { compareTrips } from '@/model/order/orderComparisons';
import type { TripOrder } from '@/model/order/TripOrder';
import { ServiceTime } from '@/model/ServiceTime';
import { getCustomerId } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';
import { getLastPaidOrder } from './lastPaidOrder';

const REPEAT_MINUTES = 60;

/** Whether this customer bought the same trips within the last hour. */
export const isDuplicatePurchase = (trips: readonly TripOrder[]) => {
  try {
    const last = getLastPaidOrder();
    if (last?.paidBy !== getCustomerId(store.getState())) {
      return false;
    }
    const minutes = last && ServiceTime.now().diff(last.savedTime, 'minutes').minutes;
    return Boolean(minutes && minutes <= REPEAT_MINUTES && compareTrips(last.order.trips, trips));
  } catch {
    // An unreadable record must not stop the payment.
    return false;
  }
};
