/*
 * Checks for an update, downloads it and reloads the app, with separate time limits for the check
 * and the download. Failures of these steps end here, so the caller can go on starting the app.
 */
import { useCallback, useState } from 'react';
import { useNetworkAlerts } from '@/components/status/useNetworkAlerts';
import { updates } from '@/platform/updates';
import { withTimeout } from '@/platform/withTimeout';
import { UpdateScreen } from './UpdateScreen';

/**
 * Becomes the message of the timeout error, by which the catch block recognises it.
 */
const DOWNLOAD_TIMEOUT = 'EAS_UPDATE_DOWNLOAD_TIMEOUT';

export const useInitialEASUpdateSync = () => {
  const { showCheckYourNetworkAlert } = useNetworkAlerts();
  const [isUpdating, setIsUpdating] = useState(false);

  /**
   * Reloads the app if there is an update. Otherwise, or if that fails, the app continues
   * unchanged.
   */
  const checkForUpdateAndSyncEASUpdate = useCallback(
    async (checkTimeout: number, downloadTimeout: number) => {
      try {
        if (await withTimeout(updates.checkForUpdate(), checkTimeout)) {
          setIsUpdating(true);
          await withTimeout(updates.downloadUpdate(), downloadTimeout, DOWNLOAD_TIMEOUT);
          await updates.reload();
        }
      } catch (error) {
        // Only a download that takes too long raises the alert; a slow check passes silently.
        if (error instanceof Error && error.message === DOWNLOAD_TIMEOUT) {
          showCheckYourNetworkAlert();
        }
        // Removes the cover after a failed download or reload, which would otherwise block the
        // app.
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
