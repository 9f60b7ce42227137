import { isRecord } from '@/model/build';
import type { TextStore } from '@/platform/storage/plainStore';

/** A list that outlives the run, kept as JSON text. Neither function rejects. */
export interface StoredList<Item> {
  /** An absent or unreadable list counts as empty. */
  readonly read: () => Promise<readonly Item[]>;
  /**
   * Changes run one after another, so that none is lost. Nothing is written when `edit` returns the list that
   * it was given. Resolves with the new list.
   */
  readonly change: (edit: (held: readonly Item[]) => readonly Item[]) => Promise<readonly Item[]>;
}

/** Create only one for each key. */
export const createStoredList = <Item extends object>(
  store: TextStore,
  key: string,
): StoredList<Item> => {
  let lastChange: Promise<unknown> = Promise.resolve();

  const read = async () => {
    try {
      const list: unknown = JSON.parse((await store.getItem(key)) ?? '[]');
      return Array.isArray(list) ? (list.filter(isRecord) as object[] as Item[]) : [];
    } catch {
      return [];
    }
  };

  const change: StoredList<Item>['change'] = (edit) => {
    const changed = lastChange.then(async () => {
      const held = await read();
      const list = edit(held);
      if (list !== held) {
        await store.setItem(key, JSON.stringify(list)).catch(() => {});
      }
      return list;
    });
    lastChange = changed.catch(() => {});
    return changed;
  };

  return { read, change };
};
