import { openTexts } from './texts';

/** Keeps texts between runs. */
export interface TextStore {
  readonly getItem: (key: string) => Promise<string | null>;
  readonly setItem: (key: string, text: string) => Promise<void>;
  readonly removeItem: (key: string) => Promise<void>;
}

/** The texts of `plainStore`, for whoever cannot wait. */
export const plainTexts = openTexts('plain');

/** Not encrypted: nothing secret belongs here. A browser keeps it in its local storage. */
export const plainStore: TextStore = {
  getItem: async (key) => plainTexts.get(key),
  setItem: async (key, text) => plainTexts.set(key, text),
  removeItem: async (key) => plainTexts.remove(key),
};
