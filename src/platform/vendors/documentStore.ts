import { localDocumentStore } from './local/documentStore';

export type StoredDocument = Readonly<Record<string, unknown>>;

/**
 * Documents in the cloud, which customers see on all their phones.
 */
export interface DocumentStore {
  /** Resolves with null if the document does not exist. */
  readonly get: (collection: string, id: string) => Promise<StoredDocument | null>;
  /** Replaces the whole document. Undefined fields are left out. */
  readonly set: (collection: string, id: string, content: StoredDocument) => Promise<void>;
}

export const documentStore: DocumentStore = localDocumentStore;
