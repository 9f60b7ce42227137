import { createMMKV } from 'react-native-mmkv';
import type { TextStore } from './plainStore';

const texts = createMMKV({ id: 'secure' });

/**
 * For tokens and other secrets. Browsers have no secure storage, so there they are stored
 * unencrypted.
 */
export const secureStore: TextStore = {
  getItem: async (key) => texts.getString(key) ?? null,
  setItem: async (key, text) => texts.set(key, text),
  removeItem: async (key) => {
    texts.remove(key);
  },
};
