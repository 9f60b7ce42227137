import type { Config } from '@/config/Config';
import {
  type LocalNotification,
  localNotifications,
  type NotificationChannel,
} from '@/platform/notifications/localNotifications';
import { generatePushNotificationsConfig } from './notificationHandler';

/** Whatever the customer answers, the app goes on. */
const askPermission = () => localNotifications.requestPermission().catch(() => {});

/** Called once, when the navigation tree is ready: from then on opened notifications lead to their screens. */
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
