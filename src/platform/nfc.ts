/** What the module for smartcards tells; the other fields depend on the name, one of `NativeEvents`. */
export interface NfcEvent {
  readonly name?: string;
  readonly [field: string]: unknown;
}

/** Answers how to stop. A phone without the module tells nothing. */
export type SubscribeToNfc = (listener: (event: NfcEvent) => void) => () => void;

const listeners = new Set<(event: NfcEvent) => void>();

export const subscribeToNfc: SubscribeToNfc = (listener) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** A browser has no card reader: whoever plays its part tells the app what happens. */
export const tellNfcEvent = (event: NfcEvent) => {
  for (const listener of listeners) {
    listener(event);
  }
};
