import { createMMKV } from 'react-native-mmkv';
import type { TextStore } from './plainStore';

const texts = createMMKV({ id: 'secure' });

/** For tokens and whatever else must not be read by others. A browser, which has no such place, keeps it in the clear. */
export const secureStore: TextStore = {
  getItem: async (key) => texts.getString(key) ?? null,
  setItem: async (key, text) => {
    texts.set(key, text);
  },
  removeItem: async (key) => {
    texts.remove(key);
  },
};
