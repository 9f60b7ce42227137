import { plainStore } from '@/platform/storage/plainStore';

/** The text kept under the key, or null. Like the other two, it never fails. */
export const getItem = async (key: string) => {
  try {
    return await plainStore.getItem(key);
  } catch {
    return null;
  }
};

/** Keeps the value's text; without a value the earlier one stays. */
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
