import type { TextStore } from './plainStore';
import { openTexts } from './texts';

const texts = openTexts('secure');

/** For tokens and whatever else must not be read by others. A browser, which has no such place, keeps it in the clear. */
export const secureStore: TextStore = {
  getItem: async (key) => texts.get(key),
  setItem: async (key, text) => texts.set(key, text),
  removeItem: async (key) => texts.remove(key),
};
