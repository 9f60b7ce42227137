/**
 * An event of the native smartcard module. The other fields depend on `name`, one of
 * `NativeEvents`.
 */
export interface NfcEvent {
  readonly name?: string;
  readonly [field: string]: unknown;
}

/** Returns a function that unsubscribes. Phones without the module send no events. */
export type SubscribeToNfc = (listener: (event: NfcEvent) => void) => () => void;

const listeners = new Set<(event: NfcEvent) => void>();

export const subscribeToNfc: SubscribeToNfc = (listener) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** Browsers have no card reader, so tests and developers send its events with this function. */
export const tellNfcEvent = (event: NfcEvent) => {
  for (const listener of listeners) {
    listener(event);
  }
};
