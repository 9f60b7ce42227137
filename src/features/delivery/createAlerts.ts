import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import {
  postJourneyAlert,
  postTimetableAlert,
  putNotificationPreference,
} from '@/features/journeyAlerts/requests';
import type { Order } from '@/model/order/Order';
import { mixpanelSendIncrementProperty } from '@/services/telemetry/useMixpanel';
import { type AlertCustomer, getAlertRecords } from './alertRecords';
import type { AlertChoice } from './deliveryParameters';

/**
 * Creates the alerts for the order's journeys and saves the customer's channels. The order does not depend
 * on them, so a failure ends it without a word.
 */
export const createAlerts = async (order: Order, choice: AlertChoice, customer: AlertCustomer) => {
  try {
    const { journeyCount, disruptionAlerts, timetableAlerts } = getAlertRecords(
      order,
      choice,
      customer,
    );
    if (journeyCount > 0) {
      mixpanelSendIncrementProperty(MIXPANEL_PROPERTY.CREATED_ONE_OFF_ALERTS, journeyCount);
    }
    await Promise.all([
      ...disruptionAlerts.map(postJourneyAlert),
      ...timetableAlerts.map(postTimetableAlert),
    ]);
    if (customer.customerId) {
      await putNotificationPreference(customer.customerId, {
        isEmailNotification: choice.preferences.includes('email'),
        isCloudMessageNotification: choice.preferences.includes('app'),
      });
    }
  } catch {
    // The order is in place, and the customer can create alerts at any time.
  }
};
