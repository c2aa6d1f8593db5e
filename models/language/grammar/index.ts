import { longhand } from './shorthand';
import { tell } from './tell';
import type { Told } from './told';
import { sentencesOf } from './words';

export type * from './told';

/** Maximum characters to parse. */
const LONGEST = 3000;

/**
 * Parses English text, also incomplete sentences: who and what is mentioned, and which events happen in which order.
 * Words in `names` are always names.
 */
export const toldIn = (text: string, names: readonly string[] = []): Told => {
  const read = longhand(text.slice(0, LONGEST));
  return tell(read, sentencesOf(read, new Set(names.flatMap(name => name.toLowerCase().split(' ')))));
};
