import { Config } from '@/config/Config';
import { SecuredItem } from '@/config/storageKeys';
import { secureStore } from '@/platform/storage/secureStore';

const readOrMake = async () => {
  const kept = await secureStore.getItem(SecuredItem.UUID);
  if (kept) {
    return kept;
  }
  const made = crypto.randomUUID();
  await secureStore.setItem(SecuredItem.UUID, made);
  return made;
};

let reading: Promise<string> | undefined;

/**
 * Returns the installation's id. Simultaneous calls share one read, so that only one id is ever
 * created.
 */
export const useUId = () => {
  reading ??= readOrMake().finally(() => {
    reading = undefined;
  });
  return reading;
};

/** Identifies the installation to the back end, which expects "android" on every phone. */
export const useTraceToken = async () => `${Config.bundleIdentifier}/android/${await useUId()}`;
