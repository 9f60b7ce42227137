import { useRef } from 'react';
import { Routes } from '@/config/routes';
import { useCreateJourneyAlert } from '@/features/journeyAlerts/useAlertChanges';
import { useNotificationPreference } from '@/features/journeyAlerts/useAlerts';
import { useSaveFailure } from '@/features/journeyAlerts/useSaveFailure';
import type { Order } from '@/model/order/Order';
import type { TripOrder } from '@/model/order/TripOrder';
import { navigate } from '@/services/navigation';
import { useSession } from '@/services/session/useSession';
import { useTask } from '@/services/tasks/useTask';
import { describeTripAlerts } from './tripAlerts';

/** Creates alerts for the trip's trains and shows them among the others. */
export const useTripAlerts = (order: Order, trip: TripOrder) => {
  const { customerId, email } = useSession();
  const { notificationPreference: preference } = useNotificationPreference(customerId);
  const { createJourneyAlert } = useCreateJourneyAlert();
  const showFailure = useSaveFailure();
  /** The trains that have their alert although another one of the trip failed. */
  const created = useRef(new Set<string>());

  /** The customer makes alerts for tickets without trains, or without a way to get alerts, in their own screen. */
  const describe = () => {
    const hasChannel = preference?.isCloudMessageNotification || preference?.isEmailNotification;
    return hasChannel && !trip.isSeason() && !trip.isFareOnly()
      ? describeTripAlerts(trip, { orderId: order.id, customerId, email, preference })
      : [];
  };

  const createMissing = async () => {
    const outcomes = await Promise.allSettled(
      describe().map(async (alert) => {
        const trains = JSON.stringify(alert.legs);
        if (!created.current.has(trains)) {
          await createJourneyAlert(alert);
          created.current.add(trains);
        }
      }),
    );
    const failed = outcomes.find((outcome) => outcome.status === 'rejected');
    if (failed) {
      throw failed.reason;
    }
    created.current.clear();
  };

  const { run: createAlerts, isRunning: isCreating } = useTask(createMissing, {
    isStep: true,
    onDone: () => navigate(Routes.HOME, { screen: Routes.JOURNEY_ALERTS }),
    onFailed: showFailure,
  });
  return { createAlerts, isCreating };
};
