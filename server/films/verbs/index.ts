/*
 * Joins the verb lists into one lookup table when the module loads, then answers which reading of
 * a verb fits the words behind it. Rows are split and their patterns compiled once, merged per
 * verb in list order, and after that only read. The first way that fits wins, so the order of the
 * lists and of the rows inside them decides the result.
 */
import { formsOf } from '../clauses';
import { going } from './going';
import { lands } from './lands';
import { people } from './people';
import { things } from './things';
import { tools } from './tools';
import type { Way } from './ways';

export { moods } from './ways';

/**
 * The spread order sets priority between lists: for a verb found in several, the ways from going
 * are tried first and those from lands last. Splitting on one space means a doubled space would
 * add an empty verb, while "slide-by" stays a single key. The wrapping group makes ^ hold for
 * every alternative of "off|away", not just the first. The u flag is needed for \p{L} in some
 * patterns, and without a g flag exec keeps no position between calls. Nothing is added at the
 * end, so a pattern that must stop at a word's edge brings its own \b or lookahead.
 */
const rows = [...going, ...things, ...tools, ...people, ...lands].map(([verbs, ...ways]) => ({
  verbs: verbs.split(' '),
  ways: ways.map(({ after, ...way }) => ({
    ...way,
    after: typeof after === 'string' ? new RegExp(`^ ?(?:${after})`, 'iu') : after,
  })),
}));
const table = new Map<string, (typeof rows)[number]['ways']>();
// Appends instead of replacing, since a verb may stand in several rows. "enter" collects the
// general walking ways, then the cave row, then the catch-all of "arrive enter", so "enter the
// cave" gives enter and "enter the kitchen" gives come.
for (const { verbs, ways } of rows) for (const verb of verbs) table.set(verb, [...(table.get(verb) ?? []), ...ways]);

/**
 * Has to run after the loop above, when the table holds its verbs. The keys are distinct however
 * many rows name a verb, and the iterator passed on can be walked only once.
 */
export const forms = formsOf(table.keys());

/** What a verb means before these words, and how many letters of them belong to it. */
export function wayOf(
  verb: string,
  rest: string,
): (Omit<Way, 'after'> & { taken: RegExpExecArray | null }) | undefined {
  // The verb must equal a key exactly, in lower case as listed; ignoring case applies to the words
  // after it, not to the verb. An unknown verb gives an empty list and so undefined.
  for (const way of table.get(verb) ?? []) {
    // With "run" and " after the dog" the chase way takes " after", six characters with the space,
    // because its lookahead checks " the" without consuming it. The object stays in the rest for
    // the caller.
    const taken = way.after ? way.after.exec(rest) : null;
    // Tests the match array, not its text, because a match may be empty: "greet" with " the king"
    // fits the wave way and takes no letters. A null taken in the result means the way had no
    // condition. The spread makes a new object, so setting a field on the result leaves the table
    // as it was.
    if (taken || !way.after) return { ...way, taken };
  }
  // Also reached by a known verb when each of its ways has a condition and none fits, so callers
  // have to handle undefined for listed verbs too.
  return undefined;
}
