import { baseFormsOfIrregularVerbs, presentParticipleOf } from '../../language/inflect';
import { dictionaryFormsOf, wordClassFrequenciesOf } from '../../language/wordClasses';

/** Whether a word is a finite verb, such as "steals" or "hides". */
export function isFiniteVerb(word: string) {
  const { verb = 0, noun = 0, adjective = 0, adverb = 0 } = wordClassFrequenciesOf(word);
  return verb > noun + adjective + adverb;
}

/** Changes "steals" and "steal" to "stealing". */
export function toGerund(verb: string): string {
  // Participles such as "stuck" and "tied" are returned unchanged.
  if (/(?:ing|ed)$/.test(verb) || baseFormsOfIrregularVerbs.has(verb) || !isFiniteVerb(verb)) return verb;
  const [, ...shorter] = dictionaryFormsOf(verb);
  return presentParticipleOf(shorter.map(([base]) => base).findLast(isFiniteVerb) ?? verb);
}
