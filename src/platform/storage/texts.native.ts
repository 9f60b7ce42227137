import { createMMKV } from 'react-native-mmkv';
import type { OpenTexts } from './texts';

export const openTexts: OpenTexts = (name) => {
  const texts = createMMKV({ id: name });
  return {
    get: (key) => texts.getString(key) ?? null,
    set: (key, text) => texts.set(key, text),
    remove: (key) => {
      texts.remove(key);
    },
  };
};
