import { shallowEqual, useDispatch, useSelector } from '@/store/hooks';
import { getViewedAlertsIds, setViewedAlertsIds } from './alertsSlice';
import type { ReceivedAlert } from './records';

/** Which of the received alerts the customer has opened. */
export const useViewedAlerts = (receivedAlerts: readonly ReceivedAlert[]) => {
  const dispatch = useDispatch();
  const viewedAlertsIds = useSelector(getViewedAlertsIds, shallowEqual);

  /** Forgets alerts that are no longer there. */
  const markViewed = (alertId: number) => {
    const kept = viewedAlertsIds.filter((id) => receivedAlerts.some((alert) => alert.id === id));
    dispatch(setViewedAlertsIds(kept.includes(alertId) ? kept : [...kept, alertId]));
  };
  return { viewedAlertsIds, markViewed };
};
