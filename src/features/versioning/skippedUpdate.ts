/*
 * Keeps one record of the skipped update and compares its version with the installed one, so
 * nothing has to clear it after an installation.
 */
import { StoredItem } from '@/config/storageKeys';
import { isRecord } from '@/model/build';
import { applicationVersion } from '@/platform/installation';
import { getItem, setItem } from '@/services/storage';

/** The update stays skipped until another version is installed. */
export const skipUpdate = () =>
  setItem(
    StoredItem.FORCE_UPDATE_SKIPPED,
    JSON.stringify({ date: new Date(), versionInstalled: applicationVersion }),
  );

export const isUpdateSkipped = async () => {
  try {
    // A missing record is read as null and counts as not skipped.
    const skipped: unknown = JSON.parse((await getItem(StoredItem.FORCE_UPDATE_SKIPPED)) ?? 'null');
    return isRecord(skipped) && skipped.versionInstalled === applicationVersion;
  } catch {
    // Text that is not JSON must not suppress the prompt.
    return false;
  }
};
