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

/** The installation's id. All who ask at once wait for the same read, so that only one is ever made. */
export const useUId = () => {
  reading ??= readOrMake().finally(() => {
    reading = undefined;
  });
  return reading;
};

/** Tells the back end which installation asks; "android" stands in it on every phone. */
export const useTraceToken = async () => `${Config.bundleIdentifier}/android/${await useUId()}`;
