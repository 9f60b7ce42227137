import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  getDevicePushTokenAsync,
  type Notification,
} from 'expo-notifications';
import { readPushData } from './localNotifications.native';
import type { PushMessage, PushMessaging } from './push';

/** Undefined for notifications that the app created itself. */
const readMessage = (notification: Notification): PushMessage | undefined => {
  const data = readPushData(notification);
  const { title, body } = notification.request.content;
  return data
    ? {
        notification:
          title || body ? { title: title ?? undefined, body: body ?? undefined } : undefined,
        data: data as PushMessage['data'],
      }
    : undefined;
};

/** The listener also runs when the token is merely read, so only changes are passed on. */
let lastToken: string | undefined;

export const push: PushMessaging = {
  getToken: async () => {
    const { data } = await getDevicePushTokenAsync();
    lastToken = data;
    return data;
  },
  subscribeToTokens: (listener) => {
    const subscription = addPushTokenListener(({ data }) => {
      const isChanged = lastToken !== undefined && lastToken !== data;
      lastToken = data;
      if (isChanged) {
        listener(data);
      }
    });
    return () => subscription.remove();
  },
  subscribeToMessages: (listener) => {
    const subscription = addNotificationReceivedListener((notification) => {
      const message = readMessage(notification);
      if (message) {
        listener(message);
      }
    });
    return () => subscription.remove();
  },
  subscribeToOpenings: (listener) => {
    const subscription = addNotificationResponseReceivedListener(({ notification }) => {
      const message = readMessage(notification);
      if (message) {
        listener(message);
      }
    });
    return () => subscription.remove();
  },
};
