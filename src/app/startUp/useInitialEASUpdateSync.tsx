import { useCallback, useState } from 'react';
import { lazyLayer } from '@/components/lazyLayer';
import { updates } from '@/platform/updates';
import { useNetworkAlerts } from './useNetworkAlerts';
import { withTimeout } from './withTimeout';

const UpdateScreen = lazyLayer(async () => (await import('./UpdateScreen')).UpdateScreen);

const DOWNLOAD_TIMEOUT = 'EAS_UPDATE_DOWNLOAD_TIMEOUT';

export const useInitialEASUpdateSync = () => {
  const { showCheckYourNetworkAlert } = useNetworkAlerts();
  const [isUpdating, setIsUpdating] = useState(false);

  /** With an update it ends in the app's reload; without one, or when that fails, the app goes on as it is. */
  const checkForUpdateAndSyncEASUpdate = useCallback(
    async (checkTimeout: number, downloadTimeout: number) => {
      try {
        if (await withTimeout(updates.checkForUpdate(), checkTimeout)) {
          setIsUpdating(true);
          await withTimeout(updates.downloadUpdate(), downloadTimeout, DOWNLOAD_TIMEOUT);
          await updates.reload();
        }
      } catch (error) {
        if (error instanceof Error && error.message === DOWNLOAD_TIMEOUT) {
          showCheckYourNetworkAlert();
        }
        setIsUpdating(false);
      }
    },
    [showCheckYourNetworkAlert],
  );

  return {
    checkForUpdateAndSyncEASUpdate,
    easUpdateRequiredUpdateNode: isUpdating ? <UpdateScreen /> : null,
  };
};
