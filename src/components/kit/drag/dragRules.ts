/**
 * Pure arithmetic for reordering a list of equally high rows: pixels become row indexes, shifts
 * and scroll steps, and clamping keeps the indexes within the list.
 */
export interface DraggedRow {
  from: number;
  to: number;
}

const clamp = (value: number, max: number) => Math.max(0, Math.min(value, max));

export const findDroppedRowIndex = (from: number, draggedPixels: number, rowHeight: number, count: number) =>
  clamp(from + Math.round(draggedPixels / rowHeight), count - 1);

/**
 * Answers in rows, not pixels: with `from` 1 and `to` 3, rows 2 and 3 move up by one (-1) to fill
 * the gap.
 */
export function getRowShiftDuringDrag({ from, to }: DraggedRow, place: number) {
  if (place > from && place <= to) return -1;
  return place < from && place >= to ? 1 : 0;
}

const EDGE = 72;
const FASTEST = 14;

/** Distance in pixels that the list scrolls per step while a row is dragged near its upper or lower edge. */
export function computeDragScrollStep(y: number, height: number) {
  const depth = y < EDGE ? y - EDGE : Math.max(0, y - (height - EDGE));
  return Math.max(-1, Math.min(depth / EDGE, 1)) * FASTEST;
}

const SPARE = 10;

/**
 * `end` is exclusive: with 3 rows it is at most 3.
 */
export const findVisibleRowRange = (scrolled: number, height: number, rowHeight: number, count: number) => ({
  first: clamp(Math.floor(scrolled / rowHeight) - SPARE, count),
  end: clamp(Math.ceil((scrolled + height) / rowHeight) + SPARE, count),
});
