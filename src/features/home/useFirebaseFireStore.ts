import { useEffect } from 'react';
import { documentStore, type StoredDocument } from '@/platform/vendors/documentStore';
import { dispatch, store } from '@/store/handle';
import { applyPreferences, getPreferences } from './preferences';

const COLLECTION = 'preferences';
const WRITE_DELAY_MS = 1000;

/** Whatever order their fields are in; what has no value counts as missing. */
const isSame = (a: unknown, b: unknown): boolean => {
  const write = (value: unknown) =>
    JSON.stringify(value, (_name, part: unknown) =>
      part && typeof part === 'object' && !Array.isArray(part)
        ? Object.fromEntries(Object.entries(part).sort(([one], [other]) => (one < other ? -1 : 1)))
        : part,
    );
  return write(a) === write(b);
};

const write = async (id: string, preferences: StoredDocument) => {
  const kept = await documentStore.get(COLLECTION, id).catch(() => null);
  if (!isSame(kept, preferences)) {
    await documentStore.set(COLLECTION, id, preferences);
  }
};

const follow = (id: string) => {
  let isOver = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let unsubscribe = () => {};

  const writeLater = (preferences: StoredDocument) => {
    clearTimeout(timer);
    // What could not be written goes along with the next change.
    timer = setTimeout(() => write(id, preferences).catch(() => {}), WRITE_DELAY_MS);
  };

  const begin = async () => {
    const kept = await documentStore.get(COLLECTION, id);
    if (isOver) {
      return;
    }
    if (kept) {
      applyPreferences(kept, dispatch);
    } else {
      await documentStore.set(COLLECTION, id, getPreferences(store.getState()));
    }
    if (isOver) {
      return;
    }
    let last = getPreferences(store.getState());
    writeLater(last);
    unsubscribe = store.subscribe(() => {
      const preferences = getPreferences(store.getState());
      if (preferences !== last) {
        last = preferences;
        writeLater(preferences);
      }
    });
  };
  // Nothing is written over a document that could not be read.
  begin().catch(() => {});

  return () => {
    isOver = true;
    clearTimeout(timer);
    unsubscribe();
  };
};

/** Keeps the signed-in customer's dashboard the same on all their phones. */
export const useFirebaseFireStore = (customerId?: number | null) => {
  useEffect(() => (customerId ? follow(`${customerId}`) : undefined), [customerId]);
};
