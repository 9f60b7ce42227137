import { createMMKV } from 'react-native-mmkv';

const texts = createMMKV({ id: 'fast' });

/** Texts that are kept and read at once, without waiting. Not encrypted. */
export const fastStore = {
  get: (key: string) => texts.getString(key) ?? null,
  set: (key: string, text: string) => {
    texts.set(key, text);
  },
  remove: (key: string) => {
    texts.remove(key);
  },
};
