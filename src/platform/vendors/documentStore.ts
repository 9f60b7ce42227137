import { Config } from '@/config/Config';
import { sendRequest } from '@/platform/http';

export type StoredDocument = Readonly<Record<string, unknown>>;

/** Documents in the cloud, which follow the customer from phone to phone. A phone build puts its SDK behind this type in `documentStore.native.ts`. */
export interface DocumentStore {
  /** Null where there is none. */
  readonly get: (collection: string, id: string) => Promise<StoredDocument | null>;
  /** Replaces the whole content. Fields without a value are left out. */
  readonly set: (collection: string, id: string, content: StoredDocument) => Promise<void>;
}

const TIMEOUT_MS = 10_000;

/** The local back end keeps them, which no other build than a development build has. */
const getAddress = (collection: string, id: string) => {
  if (Config.environmentType !== 'DEV') {
    throw new Error('This build has no document store.');
  }
  const path = [collection, id].map(encodeURIComponent).join('/');
  return `${Config.apiUrl}/outside/documents/${path}`;
};

export const documentStore: DocumentStore = {
  get: async (collection, id) => {
    const { data } = await sendRequest<StoredDocument | null>({
      url: getAddress(collection, id),
      timeout: TIMEOUT_MS,
    });
    return data;
  },
  set: async (collection, id, data) => {
    await sendRequest({
      method: 'put',
      url: getAddress(collection, id),
      data,
      timeout: TIMEOUT_MS,
    });
  },
};
