import { useReadInFront } from '../useReadInFront';
import { getNotificationSettings } from './requests';

/** By which channels One Click Delay Repay tells of new claims, read as `useAddresses` does. */
export const useNotificationSettings = (
  customerId: number | null | undefined,
  isFocused: boolean,
) => {
  const { data, error, isLoading, mutate } = useReadInFront(
    'notification-settings',
    customerId,
    isFocused,
    getNotificationSettings,
  );
  return {
    notificationSettings: data,
    isLoading,
    isError: error,
    mutateNotificationSettings: () => mutate(),
  };
};
