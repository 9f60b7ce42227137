/*
 * Checks the drag arithmetic on unequal heights, so that confusing the dragged item's height with
 * a neighbour's changes the results.
 */
import { findPlace, getShift, moveItem } from './dragPlaces';

const heights = [50, 100, 50, 50];

// From place 0, a move of 126 spends 100 on the first neighbour and leaves 26, more than half of
// the next 50, hence place 2.
test.each([
  [0, 49, 0],
  [0, 51, 1],
  [0, 126, 2],
  [0, 1000, 3],
  [3, -24, 3],
  [3, -26, 2],
  [3, -1000, 0],
])('item %i moved by %i lands at %i', (from, moved, to) => {
  expect(findPlace(heights, from, moved)).toBe(to);
});

test('the items between make room for the dragged one', () => {
  const shifts = (from: number, to: number) =>
    heights.map((_, index) => getShift(heights, from, to, index));
  expect(shifts(1, 3)).toEqual([0, 0, -100, -100]);
  expect(shifts(3, 1)).toEqual([0, 50, 50, 0]);
  expect(moveItem(['a', 'b', 'c', 'd'], 3, 1)).toEqual(['a', 'd', 'b', 'c']);
});
