import { useSession } from '@/services/session/useSession';
import type { NotificationPreference } from '../records';
import { useNotificationPreference } from '../useAlerts';

/**
 * The channels for all alerts as they are now. What the form was opened with may be older, and only counts while they
 * cannot be read.
 */
export const useChannelsOfAll = (opened: {
  readonly notificationPreference?: NotificationPreference;
}) => {
  const { customerId } = useSession();
  const { notificationPreference } = useNotificationPreference(customerId);
  return notificationPreference ?? opened.notificationPreference;
};
