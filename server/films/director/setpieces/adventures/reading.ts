import type { Reading } from '../reading';

/** Whoever does it, and nobody in a crowd. */
export const people = (reading: Reading, ids: readonly number[]) =>
  reading.members(ids).filter(one => one.isAlive && one.named.kind !== 'part');
