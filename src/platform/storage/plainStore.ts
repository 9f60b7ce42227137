import { createMMKV } from 'react-native-mmkv';

export interface TextStore {
  readonly getItem: (key: string) => Promise<string | null>;
  readonly setItem: (key: string, text: string) => Promise<void>;
  readonly removeItem: (key: string) => Promise<void>;
}

/** Synchronous access to the data of `plainStore`. */
export const plainTexts = createMMKV({ id: 'plain' });

/** Not encrypted, so nothing secret belongs here. Browsers use their local storage. */
export const plainStore: TextStore = {
  getItem: async (key) => plainTexts.getString(key) ?? null,
  setItem: async (key, text) => plainTexts.set(key, text),
  removeItem: async (key) => {
    plainTexts.remove(key);
  },
};
