import { Config } from '@/config/Config';
import type { NFCModes } from '@/config/nfc';
import { createCardReader } from './cardReader/cardReader';
import type { SmartcardProduct } from './cardReader/SmartcardProduct';

/** An event of the native smartcard module. */
export interface NFCEvent {
  /** One of `NativeEvents`. */
  readonly name?: string;
  /** With ON_READ_ERROR: what went wrong, in the module's words. */
  readonly error?: string;
  /** With ON_LOG. */
  readonly message?: string;
  readonly extra?: unknown;
  /** With ON_ISRN_READ: the card's number. */
  readonly isrn?: string;
  /** With ON_ISRN_READ: "true" or "false". */
  readonly isBlocked?: string;
  /** With ON_VIEW_AND_LOAD_COMPLETE: what was on the card before. */
  readonly oldProducts?: readonly SmartcardProduct[];
  /** What was loaded now, or with ON_FLEXI_COMPLETE all that is on the card. */
  readonly products?: readonly SmartcardProduct[];
  /** With ON_FLEXI_COMPLETE: not empty if the activation failed. */
  readonly lastError?: string;
}

/** The native module. It has only the functions of its phone, and answers with `NFCEvent`s alone. */
export interface NFCModule {
  /** Android: scans in the given mode. iPhones take no arguments and view the card. */
  readonly startNFC?: (...android: [callerTag: string, mode: NFCModes] | []) => void;
  /** Android. On iPhones a scan ends by itself. */
  readonly stopNFC?: (callerTag: string) => void;
  /** iPhones: once before the first scan. */
  readonly initNFC?: () => void;
  /** iPhones: loads waiting tickets, or with "3" activates a flexi pass. */
  readonly loadProducts?: (purpose: '' | '3') => void;
  /** iPhones. */
  readonly viewAndLoadProducts?: (argument: '') => void;
}

/** Returns a function that unsubscribes. Phones without the module send no events. */
export type SubscribeToNfc = (listener: (event: NFCEvent) => void) => () => void;

const listeners = new Set<(event: NFCEvent) => void>();

/** The state of the card reader. */
export const subscribeToNfc: SubscribeToNfc = (listener) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** What comes of a scan; on iPhones another module sends it. */
export const subscribeToScans = subscribeToNfc;

/** Browsers have no card reader, so its local version and tests send its events with this function. */
export const tellNfcEvent = (event: NFCEvent) => {
  for (const listener of listeners) {
    listener(event);
  }
};

export const nfcModule: NFCModule | undefined =
  Config.environmentType === 'DEV' ? createCardReader(tellNfcEvent) : undefined;

/** Whether the card reader is switched on in the phone's settings. */
export type IsNfcEnabled = () => Promise<boolean>;

export const isNfcEnabled: IsNfcEnabled = async () => true;
