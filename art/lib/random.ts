/**
 * Creates a repeatable random source: the same seed gives the same sequence, and since every call
 * advances one shared state, adding or reordering calls changes all later values.
 */
export function createDrawingRandom(seed: number) {
  let state = (seed * 2654435761) >>> 0 || 1;
  const next = () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let t = state;
    t = Math.imul(t ^ (t >>> 15), t | 1);
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
  return {
    next,
    between: (low: number, high: number) => low + next() * (high - low),
    pick: <T>(list: readonly T[]): T => list[Math.floor(next() * list.length)]!,
  };
}
export type DrawingRandom = ReturnType<typeof createDrawingRandom>;
