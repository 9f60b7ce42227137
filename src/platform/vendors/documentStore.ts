import { Config } from '@/config/Config';
import { httpClient } from '@/platform/httpClient';

export type StoredDocument = Readonly<Record<string, unknown>>;

/**
 * Documents in the cloud, which customers see on all their phones. A phone build puts its SDK
 * behind this type in `documentStore.native.ts`.
 */
export interface DocumentStore {
  /** Resolves with null if the document does not exist. */
  readonly get: (collection: string, id: string) => Promise<StoredDocument | null>;
  /** Replaces the whole document. Undefined fields are left out. */
  readonly set: (collection: string, id: string, content: StoredDocument) => Promise<void>;
}

const TIMEOUT_MS = 10_000;

/** Stored by the local back end, which only development builds have. */
const getAddress = (collection: string, id: string) => {
  if (Config.environmentType !== 'DEV') {
    throw new Error('This build has no document store.');
  }
  const path = [collection, id].map(encodeURIComponent).join('/');
  return `${Config.apiUrl}/outside/documents/${path}`;
};

export const documentStore: DocumentStore = {
  get: async (collection, id) => {
    const { data } = await httpClient.get<StoredDocument | null>(getAddress(collection, id), {
      timeout: TIMEOUT_MS,
    });
    return data;
  },
  set: async (collection, id, data) => {
    await httpClient.put(getAddress(collection, id), data, { timeout: TIMEOUT_MS });
  },
};
