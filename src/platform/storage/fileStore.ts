/** Keeps files until the app deletes them, also over a restart. */
export interface FileStore {
  readonly write: (name: string, bytes: Uint8Array) => Promise<void>;
  /** Undefined if there is no such file. */
  readonly read: (name: string) => Promise<Uint8Array | undefined>;
  readonly remove: (name: string) => Promise<void>;
}

const STORE = 'files';

const settle = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

const open = () => {
  const request = indexedDB.open(STORE);
  request.onupgradeneeded = () => request.result.createObjectStore(STORE);
  return settle(request);
};

const use = async <Result>(
  mode: IDBTransactionMode,
  act: (files: IDBObjectStore) => IDBRequest<Result>,
) => {
  const database = await open();
  try {
    return await settle(act(database.transaction(STORE, mode).objectStore(STORE)));
  } finally {
    database.close();
  }
};

const inBrowser: FileStore = {
  write: async (name, bytes) => {
    await use('readwrite', (files) => files.put(bytes, name));
  },
  read: (name) => use('readonly', (files) => files.get(name)),
  remove: (name) => use('readwrite', (files) => files.delete(name)),
};

const inMemory = (): FileStore => {
  const files = new Map<string, Uint8Array>();
  return {
    write: async (name, bytes) => void files.set(name, bytes),
    read: async (name) => files.get(name),
    remove: async (name) => void files.delete(name),
  };
};

/** Not encrypted: see `sealedFiles`. */
export const fileStore = 'indexedDB' in globalThis ? inBrowser : inMemory();
