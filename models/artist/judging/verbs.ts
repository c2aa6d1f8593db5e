import { bases, doingOf } from '../../language/inflect';
import { basesOf, usesOf } from '../../language/wordClasses';

/** "Steals", "hides", "plays": as one does it, or several. */
export function isVerb(word: string) {
  const { verb = 0, noun = 0, adjective = 0, adverb = 0 } = usesOf(word);
  return verb > noun + adjective + adverb;
}

/** "Steals" and "steal" as "stealing". */
export function gerundOf(verb: string): string {
  // "Stuck in a door", "tied with a ribbon": that was done to somebody.
  if (/(?:ing|ed)$/.test(verb) || bases.has(verb) || !isVerb(verb)) return verb;
  const [, ...shorter] = basesOf(verb);
  return doingOf(shorter.map(([base]) => base).findLast(isVerb) ?? verb);
}
