/** The heights of a list's items, each with the gap below it. */
type Heights = readonly number[];

/** Where an item lands that was moved so far from its place: past each neighbour that it covers by half. */
export const findPlace = (heights: Heights, from: number, moved: number) => {
  const step = Math.sign(moved);
  let to = from;
  let left = Math.abs(moved);
  for (;;) {
    const next = heights[to + step];
    if (step === 0 || next === undefined || left <= next / 2) {
      return to;
    }
    left -= next;
    to += step;
  }
};

/** How far another item makes room for the dragged one. */
export const getShift = (heights: Heights, from: number, to: number, index: number) => {
  const height = heights[from] ?? 0;
  if (index > from && index <= to) {
    return -height;
  }
  return index >= to && index < from ? height : 0;
};

export const moveItem = <Item>(items: readonly Item[], from: number, to: number) => {
  const moved = [...items];
  moved.splice(to, 0, ...moved.splice(from, 1));
  return moved;
};
