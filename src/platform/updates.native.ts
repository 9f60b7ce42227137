import { checkForUpdateAsync, fetchUpdateAsync, reloadAsync, useUpdates } from 'expo-updates';
import type { UpdateStatus, Updates } from './updates';

export const useUpdateStatus = (): UpdateStatus => useUpdates();

/**
 * Accepts only signed code: see `updates` in `app.config.js`. Development builds get no updates.
 */
export const updates: Updates = {
  checkForUpdate: async () => {
    const { isAvailable, isRollBackToEmbedded } = await checkForUpdateAsync();
    return isAvailable || isRollBackToEmbedded;
  },
  downloadUpdate: async () => {
    const { isNew, isRollBackToEmbedded } = await fetchUpdateAsync();
    if (!isNew && !isRollBackToEmbedded) {
      throw new Error('The update service has nothing newer any more.');
    }
  },
  reload: () => reloadAsync(),
};
