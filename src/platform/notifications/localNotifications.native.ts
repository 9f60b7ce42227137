import {
  AndroidImportance,
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getLastNotificationResponse,
  getPermissionsAsync,
  type Notification,
  type NotificationResponse,
  requestPermissionsAsync,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import type { LocalNotifications } from './localNotifications';

/** The data of a push message, or null for a notification that the app created itself. */
export const readPushData = ({ request }: Notification): Record<string, unknown> | null => {
  const { trigger, content } = request;
  const isFromOutside = trigger && 'type' in trigger && trigger.type === 'push';
  return isFromOutside ? (trigger.payload ?? content.data ?? {}) : null;
};

// Push messages that arrive in the foreground are shown by the app itself.
setNotificationHandler({
  handleNotification: async (notification) => {
    const isOurs = !readPushData(notification);
    return {
      shouldShowBanner: isOurs,
      shouldShowList: isOurs,
      shouldPlaySound: isOurs,
      shouldSetBadge: false,
    };
  },
});

let stopListening = () => {};

export const localNotifications: LocalNotifications = {
  requestPermission: async () => {
    await requestPermissionsAsync({ ios: { allowAlert: true, allowSound: true } });
  },
  isAllowed: async () => (await getPermissionsAsync()).granted,
  createChannel: async ({ channelId, channelName }) => {
    await setNotificationChannelAsync(channelId, {
      name: channelName,
      importance: AndroidImportance.HIGH,
    });
  },
  show: async ({ channelId, title, message, userInfo }) => {
    await scheduleNotificationAsync({
      content: { title, body: message, data: { ...userInfo } },
      trigger: { channelId },
    });
  },
  configure: (handler) => {
    const handOver = ({ notification }: NotificationResponse) => {
      clearLastNotificationResponse();
      const data = readPushData(notification) ?? notification.request.content.data ?? {};
      handler({ data, userInteraction: true });
    };
    stopListening();
    const subscription = addNotificationResponseReceivedListener(handOver);
    stopListening = () => subscription.remove();
    const opened = getLastNotificationResponse();
    if (opened) {
      handOver(opened);
    }
  },
};
