import type { Config } from '@/config/Config';
import {
  type LocalNotification,
  localNotifications,
  type NotificationChannel,
} from '@/platform/notifications/localNotifications';
import { generatePushNotificationsConfig } from './notificationHandler';

/** The app works the same if the customer refuses. */
const askPermission = () => localNotifications.requestPermission().catch(() => {});

/**
 * Opens the right screen for each notification that the customer opens. Call it once, when
 * navigation is ready.
 */
export const configNotifications = async (
  switches: Pick<Config, 'enableNativeDR' | 'enableNativeOCDRFeature'>,
) => {
  await askPermission();
  localNotifications.configure(generatePushNotificationsConfig(switches).onNotification);
};

export const createChannels = async (channels: readonly NotificationChannel[]) => {
  await askPermission();
  for (const channel of channels) {
    await localNotifications.createChannel(channel).catch(() => {});
  }
};

export const showLocalNotification = ({ channelId, title, message, userInfo }: LocalNotification) =>
  localNotifications.show({ channelId, title, message, userInfo });
