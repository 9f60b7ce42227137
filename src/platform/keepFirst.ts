import { plainStore } from './storage/plainStore';

/** Returns the stored text, or makes and stores it on the first call. */
export const keepFirst = async (key: string, make: () => string) => {
  const kept = await plainStore.getItem(key);
  if (kept) {
    return kept;
  }
  const made = make();
  await plainStore.setItem(key, made);
  return made;
};
