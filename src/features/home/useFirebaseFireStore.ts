import { useEffect } from 'react';
import { onReturnToForeground } from '@/platform/appState';
import { onReconnect } from '@/platform/networkState';
import { documentStore, type StoredDocument } from '@/platform/vendors/documentStore';
import { getOwnerId } from '@/services/session/sessionSlice';
import { createQueue } from '@/services/tasks/createQueue';
import { dispatch, store } from '@/store/handle';
import { applyPreferences, getPreferences } from './preferences';
import { changesSent, getUnsentParts, ignoreChanges, noteChanges } from './unsentPreferencesSlice';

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

const syncPreferences = (id: string) => {
  let isStopped = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let unsubscribe: (() => void) | undefined;
  /** The document as this phone has read or written it last. */
  let seen: StoredDocument | null = null;
  const inTurn = createQueue();

  const takeOver = (stored: StoredDocument) => {
    applyPreferences(stored, store.getState(), dispatch);
    seen = stored;
  };
  const write = async (preferences: StoredDocument) => {
    await documentStore.set(COLLECTION, id, preferences);
    seen = preferences;
  };

  /** Without having read what another phone may have written, nothing is written. */
  const send = async () => {
    const stored = isStopped ? null : await documentStore.get(COLLECTION, id);
    if (isStopped) {
      return;
    }
    if (stored && !isSame(stored, seen)) {
      takeOver(stored);
    }
    const preferences = getPreferences(store.getState());
    if (!isSame(stored, preferences)) {
      await write(preferences);
    }
    if (!isStopped && getPreferences(store.getState()) === preferences) {
      dispatch(changesSent());
    }
  };
  const sendLater = () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      // In turn, so that a slow write cannot undo a later one. A failed one is made up for by the next
      // change, or when the customer or the connection is back.
      inTurn(send).catch(() => {});
    }, WRITE_DELAY_MS);
  };

  const begin = async () => {
    const stored = await documentStore.get(COLLECTION, id);
    if (isStopped) {
      return;
    }
    if (stored) {
      takeOver(stored);
    } else {
      await write(getPreferences(store.getState()));
    }
    if (isStopped) {
      return;
    }
    // Before, the phone may have lacked most of what the customer has pinned, and would replace it.
    dispatch(noteChanges());
    let last = getPreferences(store.getState());
    sendLater();
    unsubscribe = store.subscribe(() => {
      const preferences = getPreferences(store.getState());
      if (preferences !== last) {
        last = preferences;
        sendLater();
      }
    });
  };
  const catchUp = async () => {
    if (!unsubscribe && !isStopped) {
      await begin();
    } else if (getUnsentParts(store.getState()).length > 0) {
      await send();
    }
  };
  // Until the document has been read once, nothing may overwrite it.
  const goOn = () => {
    inTurn(catchUp).catch(() => {});
  };
  goOn();
  const stops = [onReconnect(goOn), onReturnToForeground(goOn)];

  return () => {
    isStopped = true;
    clearTimeout(timer);
    unsubscribe?.();
    for (const stop of stops) {
      stop();
    }
    // What is changed while the customer's sign-in has expired is still the customer's.
    if (getOwnerId(store.getState()) === null) {
      dispatch(ignoreChanges());
    }
  };
};

/** Keeps the customer's dashboard in sync between their phones. */
export const useFirebaseFireStore = (customerId?: number | null) => {
  useEffect(() => (customerId ? syncPreferences(`${customerId}`) : undefined), [customerId]);
};
