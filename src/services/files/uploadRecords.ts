import { SecuredItem } from '@/config/storageKeys';
import { secureStore } from '@/platform/storage/secureStore';
import { createQueue } from '@/services/tasks/createQueue';

export type UploadKind = 'faultReport' | 'prioritySeat';

/** A file that was promised to the back end and has not been accepted yet. */
export interface Upload {
  readonly id: string;
  readonly kind: UploadKind;
  /** What the file belongs to; empty if the back end did not say. */
  readonly caseId: string;
  /** Who sent it; null for a guest. */
  readonly ownerId: number | null;
  readonly name: string;
  readonly type: string;
  /** Its place in the form, from 1. */
  readonly place: number;
  /** Opens the copy of the file. */
  readonly key: string;
  readonly since: number;
  readonly failures: number;
  /**
   * - `missing`: the app has given up, and the customer decides.
   * - `lost`: there is nothing left to send.
   * - `tooLarge`, `otherKind`: the back end will never take it.
   */
  readonly state: 'waiting' | 'missing' | 'lost' | 'tooLarge' | 'otherKind';
}

const inTurn = createQueue();
const listeners = new Set<() => void>();

/** Calls the listener after each change. Returns how to stop. */
export const subscribeToUploads = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

const read = async (): Promise<readonly Upload[]> => {
  const text = await secureStore.getItem(SecuredItem.UPLOADS);
  return text ? JSON.parse(text) : [];
};

export const readUploads = () => inTurn(read);

/** Names of files say something about their owner, and the keys open them: the records are secret. */
export const changeUploads = (change: (uploads: readonly Upload[]) => readonly Upload[]) =>
  inTurn(async () => {
    const uploads = change(await read());
    await (uploads.length > 0
      ? secureStore.setItem(SecuredItem.UPLOADS, JSON.stringify(uploads))
      : secureStore.removeItem(SecuredItem.UPLOADS));
    for (const listener of listeners) {
      listener();
    }
  });
