import { longhand } from './shorthand';
import { tell } from './tell';
import type { Told } from './told';
import { sentencesOf } from './words';

export type * from './told';

/** Whatever is longer tells its story before. */
const LONGEST = 3000;

/**
 * Reads English as people write it, in whole sentences or in pieces: who is named, and what happens in which order. `names`
 * are somebody's, whatever else a dictionary has by them.
 */
export const toldIn = (text: string, names: readonly string[] = []): Told => {
  const read = longhand(text.slice(0, LONGEST));
  return tell(read, sentencesOf(read, new Set(names.flatMap(name => name.toLowerCase().split(' ')))));
};
