/** Keeps texts between runs and reads them at once, without waiting. Not encrypted. */
export interface Texts {
  readonly get: (key: string) => string | null;
  readonly set: (key: string, text: string) => void;
  readonly remove: (key: string) => void;
}

/** Texts of another name are kept apart. */
export type OpenTexts = (name: string) => Texts;

/** A browser may refuse the page its storage. */
const findStorage = () => {
  try {
    return window.localStorage;
  } catch {
    return null;
  }
};

const openMemory = (): Texts => {
  const texts = new Map<string, string>();
  return {
    get: (key) => texts.get(key) ?? null,
    set: (key, text) => {
      texts.set(key, text);
    },
    remove: (key) => {
      texts.delete(key);
    },
  };
};

export const openTexts: OpenTexts = (name) => {
  const storage = findStorage();
  if (!storage) {
    return openMemory();
  }
  const inFull = (key: string) => `${name}\\${key}`;
  return {
    get: (key) => storage.getItem(inFull(key)),
    set: (key, text) => storage.setItem(inFull(key), text),
    remove: (key) => storage.removeItem(inFull(key)),
  };
};
