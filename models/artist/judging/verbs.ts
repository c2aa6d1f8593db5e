import { bases, doingOf } from '../../language/inflect';
import { basesOf, usesOf } from '../../language/wordClasses';

/** Whether a word is a finite verb, such as "steals" or "hides". */
export function isVerb(word: string) {
  const { verb = 0, noun = 0, adjective = 0, adverb = 0 } = usesOf(word);
  return verb > noun + adjective + adverb;
}

/** Changes "steals" and "steal" to "stealing". */
export function gerundOf(verb: string): string {
  // Passive forms stay as they are, such as "stuck in a door" or "tied with a ribbon".
  if (/(?:ing|ed)$/.test(verb) || bases.has(verb) || !isVerb(verb)) return verb;
  const [, ...shorter] = basesOf(verb);
  return doingOf(shorter.map(([base]) => base).findLast(isVerb) ?? verb);
}
