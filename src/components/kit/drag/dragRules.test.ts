/*
 * Pins down the arithmetic of row dragging with fixed sizes: where a row lands, how its neighbours
 * shift, how far the list scrolls at its edges and which rows are rendered.
 */
import { computeDragScrollStep, findDroppedRowIndex, findVisibleRowRange, getRowShiftDuringDrag } from './dragRules';

test.each([
  [2, 31, 2],
  [2, 33, 3],
  [2, -500, 0],
  [2, 5000, 9],
])('a row dragged from index %i by %i pixels is dropped at index %i', (from, way, place) => {
  expect(findDroppedRowIndex(from, way, 64, 10)).toBe(place);
});

test('shifts the rows between the old and the new position of the dragged row', () => {
  const room = (from: number, to: number) => [0, 1, 2, 3, 4].map(place => getRowShiftDuringDrag({ from, to }, place));
  expect(room(1, 3)).toEqual([0, 0, -1, -1, 0]);
  expect(room(3, 1)).toEqual([0, 1, 1, 0, 0]);
});

test('scrolls while a row is dragged to the edge, and renders only rows near the visible ones', () => {
  // With a height of 800 the lower edge zone starts at 728, so 790 is 62 pixels deep and 62 / 72 *
  // 14 rounds to 12.
  expect([400, 790, 5000, 36, -50].map(y => Math.round(computeDragScrollStep(y, 800)))).toEqual([0, 12, 14, -7, -14]);
  expect(findVisibleRowRange(-300, 800, 60, 200)).toEqual({ first: 0, end: 19 });
  expect(findVisibleRowRange(6000, 800, 60, 200)).toEqual({ first: 90, end: 124 });
  expect(findVisibleRowRange(0, 800, 60, 3)).toEqual({ first: 0, end: 3 });
});
