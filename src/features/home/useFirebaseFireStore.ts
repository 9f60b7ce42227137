import { useEffect } from 'react';
import { documentStore, type StoredDocument } from '@/platform/vendors/documentStore';
import { createQueue } from '@/services/tasks/createQueue';
import { dispatch, store } from '@/store/handle';
import { applyPreferences, getPreferences } from './preferences';
import { changesSent, ignoreChanges, noteChanges } from './unsentPreferencesSlice';

const COLLECTION = 'preferences';
const WRITE_DELAY_MS = 1000;

/** Deep equality that ignores the order of fields and treats undefined fields as missing. */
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
  const stored = await documentStore.get(COLLECTION, id).catch(() => null);
  if (!isSame(stored, preferences)) {
    await documentStore.set(COLLECTION, id, preferences);
  }
};

const syncPreferences = (id: string) => {
  let isStopped = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let unsubscribe = () => {};
  const inTurn = createQueue();

  const writeLater = (preferences: StoredDocument) => {
    clearTimeout(timer);
    const send = async () => {
      if (isStopped) {
        return;
      }
      await write(id, preferences);
      if (!isStopped && getPreferences(store.getState()) === preferences) {
        dispatch(changesSent());
      }
    };
    timer = setTimeout(() => {
      // In turn, so that a slow write cannot undo a later one. A failed one is made up for by the next
      // change, or when the app starts again.
      inTurn(send).catch(() => {});
    }, WRITE_DELAY_MS);
  };

  const begin = async () => {
    dispatch(noteChanges());
    const stored = await documentStore.get(COLLECTION, id);
    if (isStopped) {
      return;
    }
    if (stored) {
      applyPreferences(stored, store.getState(), dispatch);
    } else {
      await documentStore.set(COLLECTION, id, getPreferences(store.getState()));
    }
    if (isStopped) {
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
  // If the document cannot be read, nothing may overwrite it.
  begin().catch(() => {});

  return () => {
    isStopped = true;
    clearTimeout(timer);
    unsubscribe();
    dispatch(ignoreChanges());
  };
};

/** Keeps the customer's dashboard in sync between their phones. */
export const useFirebaseFireStore = (customerId?: number | null) => {
  useEffect(() => (customerId ? syncPreferences(`${customerId}`) : undefined), [customerId]);
};
