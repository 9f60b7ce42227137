import { fields } from '@/model/build';

interface NewRecord<Item extends object> {
  /** Whether the item is like the new one; such items may have been in the list before. */
  readonly isWanted: (item: Item) => boolean;
  readonly getId: (item: Item) => unknown;
  readonly remove: (item: Item) => Promise<unknown>;
}

/**
 * For `confirmChange`, where the change adds a record to a list that keeps every copy, and `read` gives the list:
 * of what a browser has sent twice the first copy in the list stays.
 */
export const proveNewRecord = <Item extends object>({
  isWanted,
  getId,
  remove,
}: NewRecord<Item>) => {
  /** An empty list may come as null, or not at all. */
  type List = readonly Item[] | null | undefined;
  const findWanted = (list: List) => fields.records<Item>(list).filter(isWanted);
  return {
    isRepeatable: true,
    doubtsRefusal: true,
    isDone: (now: List, before?: List) => findWanted(now).length > findWanted(before).length,
    removeCopies: async (now: List, before?: List) => {
      // Without a look before the change, an older record could be taken for a copy.
      if (before) {
        const known = before.map(getId);
        const [, ...copies] = findWanted(now).filter((item) => !known.includes(getId(item)));
        await Promise.all(copies.map(remove));
      }
    },
  };
};
