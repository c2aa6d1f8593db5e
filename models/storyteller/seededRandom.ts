import { createHash } from 'node:crypto';

/** Creates a random generator with a seed, so that retelling a turn gives the same results. */
export function createSeededRandom(...seeds: (string | number)[]) {
  let state = createHash('sha256').update(seeds.join('\u0000')).digest().readUInt32LE(0) || 1;
  const next = () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
  return {
    below: (count: number) => Math.floor(next() * count),
    die: (faces: number) => 1 + Math.floor(next() * faces),
    likely: (share: number) => next() < share,
    pick: <T>(list: readonly T[]): T => list[Math.floor(next() * list.length)]!,
  };
}

export type SeededRandom = ReturnType<typeof createSeededRandom>;
