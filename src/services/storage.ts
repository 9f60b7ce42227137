import { plainStore } from '@/platform/storage/plainStore';

/** Returns the stored text or null. Like the other two functions, it never rejects. */
export const getItem = async (key: string) => {
  try {
    return await plainStore.getItem(key);
  } catch {
    return null;
  }
};

/** Stores the value as text. Null and undefined leave the earlier value unchanged. */
export const setItem = async (key: string, value: string | number | boolean | null | undefined) => {
  try {
    if (value !== null && value !== undefined) {
      await plainStore.setItem(key, `${value}`);
    }
  } catch {
    // The earlier value stays.
  }
};

export const deleteItem = async (key: string) => {
  try {
    await plainStore.removeItem(key);
  } catch {
    // The value stays.
  }
};
