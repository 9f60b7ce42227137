/*
 * Asks the phone whether notifications are allowed, at mount, on focus and on each return to the
 * foreground, as the answer can change in the phone's settings.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { onReturnToForeground } from '@/platform/appState';
import { localNotifications } from '@/platform/notifications/localNotifications';

/** Whether the phone shows the app's notifications. Both are false until the phone has answered. */
export const usePushNotifications = () => {
  // Undefined stands for no answer yet, which a single flag could not tell from a refusal.
  const [isAllowed, setIsAllowed] = useState<boolean>();

  // If the phone fails to answer, the last known state stays.
  const check = useCallback(() => {
    localNotifications
      .isAllowed()
      .then(setIsAllowed)
      .catch(() => {});
  }, []);
  useFocusEffect(check);
  useEffect(() => {
    check();
    return onReturnToForeground(check);
  }, [check]);

  return {
    isPushNotificationsEnabled: isAllowed === true,
    isPushNotificationsDisabled: isAllowed === false,
  };
};
