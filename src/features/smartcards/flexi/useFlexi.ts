import { useSyncExternalStore } from 'react';
import { store } from '@/store/handle';
import { useDispatch } from '@/store/hooks';
import { getSmartcard, setLastActivatedProduct } from '../smartcardSlice';
import { type FlexiPass, postFlexiActivate } from './postFlexiActivate';

/** One for all tickets on the screen, as each activation uses up a paid pass. */
let running: Promise<void> | undefined;
const listeners = new Set<() => void>();

const setRunning = (activation?: Promise<void>) => {
  running = activation;
  for (const listener of listeners) {
    listener();
  }
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const useFlexi = () => {
  const dispatch = useDispatch();
  const loading = useSyncExternalStore(subscribe, () => running !== undefined);

  const activate = async (pass: FlexiPass) => {
    const { isrn, productIdentifier } = pass;
    dispatch(setLastActivatedProduct({ isrn, productIdentifier }));
    try {
      await postFlexiActivate(pass);
    } catch {
      // The service may have done it all the same: the card tells when it is held to the phone.
      dispatch(setLastActivatedProduct({ isrn, productIdentifier, hasFailed: true }));
    }
  };

  /**
   * Never rejects. While an activation is running, this waits for it and sends nothing. Nor does it after a card was
   * held to the phone, until one has been read to its end: the pass may be on it.
   */
  const activatePass = async (pass: FlexiPass) => {
    const { lastActivatedProduct } = getSmartcard(store.getState());
    if (!running && !lastActivatedProduct?.isCardUnread) {
      setRunning(activate(pass).finally(() => setRunning()));
    }
    await running;
  };

  return { activatePass, loading };
};
