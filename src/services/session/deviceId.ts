import { Config } from '@/config/Config';
import { SecuredItem } from '@/config/storageKeys';
import { secureStore } from '@/platform/storage/secureStore';

/** On a phone whose secure store fails, the id holds until the app is closed. */
const readOrMake = async () => {
  const made = crypto.randomUUID();
  try {
    const kept = await secureStore.getItem(SecuredItem.UUID);
    if (kept) {
      return kept;
    }
    await secureStore.setItem(SecuredItem.UUID, made);
  } catch {
    // Every request needs an id, stored or not.
  }
  return made;
};

let id: Promise<string> | undefined;

/** Returns the installation's id, the same for as long as the app runs. */
export const useUId = () => {
  id ??= readOrMake();
  return id;
};

/** Identifies the installation to the back end, which expects "android" on every phone. */
export const useTraceToken = async () => `${Config.bundleIdentifier}/android/${await useUId()}`;
