import { Config } from '@/config/Config';
import { httpClient } from '@/platform/httpClient';
import type { DocumentStore, StoredDocument } from '../documentStore';

const TIMEOUT_MS = 10_000;

/** Stored by the local back end, which only development builds have. */
const getAddress = (collection: string, id: string) => {
  if (Config.environmentType !== 'DEV') {
    throw new Error('This build has no document store.');
  }
  const path = [collection, id].map(encodeURIComponent).join('/');
  return `${Config.apiUrl}/outside/documents/${path}`;
};

export const localDocumentStore: DocumentStore = {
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
