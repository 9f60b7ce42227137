import { JourneyAlertPreference } from '@/config/journeyAlerts';
import type { MessageId } from '@/i18n/dictionary';
import type { NotificationPreference } from './records';

const { APP_NOTIFICATIONS, EMAIL, APP_NOTIFICATIONS_AND_EMAIL } = JourneyAlertPreference;

/** Undefined if neither channel is on. */
export const getPreference = ({
  isCloudMessageNotification,
  isEmailNotification,
}: NotificationPreference = {}) => {
  if (isCloudMessageNotification) {
    return isEmailNotification ? APP_NOTIFICATIONS_AND_EMAIL : APP_NOTIFICATIONS;
  }
  return isEmailNotification ? EMAIL : undefined;
};

export const getChannels = (preference?: JourneyAlertPreference) => ({
  isCloudMessageNotification:
    preference === APP_NOTIFICATIONS || preference === APP_NOTIFICATIONS_AND_EMAIL,
  isEmailNotification: preference === EMAIL || preference === APP_NOTIFICATIONS_AND_EMAIL,
});

export const preferenceTexts: Readonly<Record<JourneyAlertPreference, MessageId>> = {
  [APP_NOTIFICATIONS]: 'createAlert.summary.preference.appNotifications',
  [EMAIL]: 'createAlert.summary.preference.email',
  [APP_NOTIFICATIONS_AND_EMAIL]: 'createAlert.summary.preference.appNotificationsAndEmail',
};
