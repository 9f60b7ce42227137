import { isRecord } from '@/model/build';
import type { TextStore } from '@/platform/storage/plainStore';
import { createQueue } from '@/services/tasks/createQueue';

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
  const inTurn = createQueue();

  const read = async () => {
    try {
      const list: unknown = JSON.parse((await store.getItem(key)) ?? '[]');
      return Array.isArray(list) ? (list.filter(isRecord) as object[] as Item[]) : [];
    } catch {
      return [];
    }
  };

  const change: StoredList<Item>['change'] = (edit) =>
    inTurn(async () => {
      const held = await read();
      const list = edit(held);
      if (list !== held) {
        await store.setItem(key, JSON.stringify(list)).catch(() => {});
      }
      return list;
    });

  return { read, change };
};
