import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { createAlert } from '@/features/journeyAlerts/alertChanges';
import {
  getChosenChannels,
  postTimetableAlert,
  putNotificationPreference,
} from '@/features/journeyAlerts/requests';
import { getBasket, noteMadeAlert } from '@/features/order/basketSlice';
import type { Order } from '@/model/order/Order';
import { mixpanelSendIncrementProperty } from '@/services/telemetry/useMixpanel';
import { dispatch, store } from '@/store/handle';
import { withChannels } from './alertChannels';
import { type AlertCustomer, getAlertRecords } from './alertRecords';
import type { AlertChoice } from './deliveryParameters';

/** Each alert once for the order, however often the customer comes back from the payment. */
const getMissingAlerts = (
  { id: orderId }: Order,
  { disruptionAlerts, timetableAlerts }: ReturnType<typeof getAlertRecords>,
  { customerId = null }: AlertCustomer,
) => {
  const { madeAlerts } = getBasket(store.getState());
  const name = (kind: string, legs: unknown) => JSON.stringify([orderId, customerId, kind, legs]);
  const all = new Map([
    ...disruptionAlerts.map(
      (alert) => [name('disruption', alert.legs), () => createAlert(customerId, alert)] as const,
    ),
    ...timetableAlerts.map(
      (alert) => [name('timetable', alert.legs), () => postTimetableAlert(alert)] as const,
    ),
  ]);
  return [...all].filter(([alert]) => !madeAlerts.includes(alert));
};

/** Their reading may have failed when the choice was made. */
const readChannels = async (choice: AlertChoice, customerId: number) =>
  choice.channelSource
    ? choice
    : withChannels(choice, await getChosenChannels(customerId).catch(() => undefined));

/**
 * Creates the alerts for the order's journeys and saves the customer's channels. The order does not depend
 * on them, so a failure ends it without a word.
 */
export const createAlerts = async (order: Order, wish: AlertChoice, customer: AlertCustomer) => {
  try {
    const { customerId } = customer;
    const choice = customerId ? await readChannels(wish, customerId) : wish;
    const records = getAlertRecords(order, choice, customer);
    const missing = getMissingAlerts(order, records, customer);
    if (records.journeyCount > 0 && getBasket(store.getState()).madeAlerts.length === 0) {
      mixpanelSendIncrementProperty(MIXPANEL_PROPERTY.CREATED_ONE_OFF_ALERTS, records.journeyCount);
    }
    await Promise.all(
      missing.map(async ([name, create]) => {
        await create();
        dispatch(noteMadeAlert(name));
      }),
    );
    if (customerId && choice.channelSource) {
      await putNotificationPreference(customerId, {
        isEmailNotification: choice.preferences.includes('email'),
        isCloudMessageNotification: choice.preferences.includes('app'),
      });
    }
  } catch {
    // The order is in place, and the customer can create alerts at any time.
  }
};
