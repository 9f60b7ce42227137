import { openTexts } from './texts';

/** Keeps texts between runs. */
export interface TextStore {
  readonly getItem: (key: string) => Promise<string | null>;
  readonly setItem: (key: string, text: string) => Promise<void>;
  readonly removeItem: (key: string) => Promise<void>;
}

const texts = openTexts('plain');

/** Not encrypted: nothing secret belongs here. A browser keeps it in its local storage. */
export const plainStore: TextStore = {
  getItem: async (key) => texts.get(key),
  setItem: async (key, text) => texts.set(key, text),
  removeItem: async (key) => texts.remove(key),
};
