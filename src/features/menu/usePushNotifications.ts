import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { onReturnToForeground } from '@/platform/appState';
import { localNotifications } from '@/platform/notifications/localNotifications';

/** Whether the phone shows the app's notifications; false until the phone has answered. */
export const usePushNotifications = () => {
  const [isPushNotificationsEnabled, setIsPushNotificationsEnabled] = useState(false);

  const check = useCallback(() => {
    localNotifications
      .isAllowed()
      .then(setIsPushNotificationsEnabled)
      .catch(() => {});
  }, []);
  useFocusEffect(check);
  useEffect(() => {
    check();
    return onReturnToForeground(check);
  }, [check]);

  return { isPushNotificationsEnabled };
};
