import { plainStore } from './storage/plainStore';

/** The text made first stays for as long as the installation. */
export const keepFirst = async (key: string, make: () => string) => {
  const kept = await plainStore.getItem(key);
  if (kept) {
    return kept;
  }
  const made = make();
  await plainStore.setItem(key, made);
  return made;
};
