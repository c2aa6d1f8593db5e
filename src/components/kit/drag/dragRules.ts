/** A row on its way: where it lay, and where it would lie now. */
export interface Held {
  from: number;
  to: number;
}

const clamp = (value: number, max: number) => Math.max(0, Math.min(value, max));

/** The place of a row that was carried down so far, in a list of so many. */
export const placeAfter = (from: number, way: number, rowHeight: number, count: number) =>
  clamp(from + Math.round(way / rowHeight), count - 1);

/** By how many places a row makes room for the one that is held. */
export function roomFor({ from, to }: Held, place: number) {
  if (place > from && place <= to) return -1;
  return place < from && place >= to ? 1 : 0;
}

const EDGE = 72;
const FASTEST = 14;

/** How far the list scrolls at a time while a row is held so far below its upper edge. */
export function scrollStep(y: number, height: number) {
  const depth = y < EDGE ? y - EDGE : Math.max(0, y - (height - EDGE));
  return Math.max(-1, Math.min(depth / EDGE, 1)) * FASTEST;
}

const SPARE = 10;

/** The rows that show, and some on both sides. */
export const rowsNear = (scrolled: number, height: number, rowHeight: number, count: number) => ({
  first: clamp(Math.floor(scrolled / rowHeight) - SPARE, count),
  end: clamp(Math.ceil((scrolled + height) / rowHeight) + SPARE, count),
});
