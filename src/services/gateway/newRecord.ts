interface NewRecord<Item> {
  /** Whether the item is like the new one; such items may have been in the list before. */
  readonly isWanted: (item: Item) => boolean;
  readonly getId: (item: Item) => unknown;
  readonly remove: (item: Item) => Promise<unknown>;
}

/**
 * For `confirmChange`, where the change adds a record to a list that keeps every copy, and `read` gives the list:
 * of what a browser has sent twice the first copy in the list stays.
 */
export const proveNewRecord = <Item>({ isWanted, getId, remove }: NewRecord<Item>) => {
  type List = readonly Item[];
  const count = (list: List = []) => list.filter(isWanted).length;
  return {
    isRepeatable: true,
    doubtsRefusal: true,
    isDone: (now: List, before?: List) => count(now) > count(before),
    removeCopies: (now: List, before: List = []) => {
      const known = before.map(getId);
      const [, ...copies] = now.filter((item) => isWanted(item) && !known.includes(getId(item)));
      return Promise.all(copies.map(remove));
    },
  };
};
