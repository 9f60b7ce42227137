import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  getDevicePushTokenAsync,
  type Notification,
} from 'expo-notifications';
import { readPushData } from './localNotifications.native';
import type { PushMessage, PushMessaging } from './push';
import { createTokenMemory } from './tokenMemory';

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

const tokens = createTokenMemory();

export const push: PushMessaging = {
  getToken: async () => {
    const { data } = await getDevicePushTokenAsync();
    return tokens.remember(data);
  },
  subscribeToTokens: (listener) => {
    const subscription = addPushTokenListener(({ data }) => {
      if (tokens.isNew(data)) {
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
