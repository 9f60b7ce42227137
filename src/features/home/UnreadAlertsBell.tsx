import { getViewedAlertsIds } from '@/features/journeyAlerts/alertsSlice';
import { useReceivedJourneyAlerts } from '@/features/journeyAlerts/useAlerts';
import { useSession } from '@/services/session/useSession';
import { useSelector } from '@/store/hooks';
import { AlertsBell } from './AlertsBell';

/** Counts the alerts that the customer has received and not yet opened. */
export const UnreadAlertsBell = () => {
  const { customerId } = useSession();
  const { receivedAlerts = [] } = useReceivedJourneyAlerts(customerId);
  const viewedIds = useSelector(getViewedAlertsIds);
  return <AlertsBell unread={receivedAlerts.filter(({ id }) => !viewedIds.includes(id)).length} />;
};
