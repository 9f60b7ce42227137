/*
 * Connects the app to push messages with three effects that depend on `isEnabled`. The first
 * registers the phone for the customer and follows token changes, the second creates the channels,
 * and the third receives messages. Updates in received messages are run at once, and a message
 * with a title becomes a local notification, whose tap goes to the handler set by
 * `configNotifications`.
 */
import { useEffect } from 'react';
import { useConfig } from '@/config/Config';
import { onReturnToForeground } from '@/platform/appState';
import { type PushMessage, push } from '@/platform/notifications/push';
import { openUrl } from '@/services/links';
import { useSession } from '@/services/session/useSession';
import { createQueue } from '@/services/tasks/createQueue';
import { registerDevice, renewRegistration } from './deviceRegistration';
import { generatePushNotificationsConfig, isUpdate } from './notificationHandler';
import { createChannels, showLocalNotification } from './notifications';

/** Lets the phone receive the signed-in customer's push messages while `isEnabled` is true. */
export const useFirebasePushNotification = (isEnabled = false) => {
  const config = useConfig();
  const { channels } = config;
  const { customerId } = useSession();

  useEffect(() => {
    if (!isEnabled || !customerId) {
      return;
    }
    let isSignedIn = true;
    let isRegistered = false;
    // A registration and a renewal at the same time could both write the stored record, so they
    // run one after another.
    const inTurn = createQueue();
    const register = async () => {
      const token = isRegistered ? null : await push.getToken();
      // The customer may have signed out while the token was awaited, and the phone must not be
      // registered after that.
      if (isSignedIn && token) {
        isRegistered = await registerDevice(customerId, token);
      }
    };
    const renew = async (token: string) => {
      // Reset first, so that if the renewal throws, the next return to the app registers the phone
      // again.
      isRegistered = false;
      isRegistered = await renewRegistration(customerId, token);
    };
    // The app works without push messages, and tries again whenever the customer comes back to it.
    const tryToRegister = () => {
      inTurn(register).catch(() => {});
    };
    tryToRegister();
    const subscriptions = [
      onReturnToForeground(tryToRegister),
      push.subscribeToTokens((token) => {
        inTurn(() => renew(token)).catch(() => {});
      }),
    ];
    return () => {
      isSignedIn = false;
      for (const unsubscribe of subscriptions) {
        unsubscribe();
      }
    };
  }, [isEnabled, customerId]);

  useEffect(() => {
    if (isEnabled) {
      createChannels(channels);
    }
  }, [isEnabled, channels]);

  useEffect(() => {
    if (!isEnabled) {
      return;
    }
    const { onNotification } = generatePushNotificationsConfig(config);
    const receive = ({ notification, data = {} }: PushMessage) => {
      if (isUpdate(data)) {
        onNotification({ data, userInteraction: false });
      }
      // Notifications go to the first configured channel; without one, nothing is shown.
      const channelId = channels[0]?.channelId;
      if (notification?.title && channelId) {
        // Keeps the data with the notification, so that the action can still be found when it is
        // tapped.
        showLocalNotification({
          channelId,
          title: notification.title,
          message: notification.body,
          userInfo: { ...notification.userInfo, ...data },
        }).catch(() => {});
      }
    };
    // Messages opened through this subscription lead to their `deeplink`; their action is not read
    // here.
    const subscriptions = [
      push.subscribeToMessages(receive),
      push.subscribeToOpenings(({ data }) => openUrl(data?.deeplink)),
    ];
    return () => {
      for (const unsubscribe of subscriptions) {
        unsubscribe();
      }
    };
  }, [isEnabled, config, channels]);
};
