import { useSyncExternalStore } from 'react';

export type LaterCode = typeof import('./laterCode');

let laterCode: LaterCode | undefined;
const listeners = new Set<() => void>();

/** Rejects in a browser that has lost the network; the next call asks again. */
export const loadLaterCode = async () => {
  if (!laterCode) {
    laterCode = await import('./laterCode');
    for (const tell of listeners) {
      tell();
    }
  }
  return laterCode;
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** Undefined until somebody has loaded it. */
export const useLaterCode = () => useSyncExternalStore(subscribe, () => laterCode);
