/*
 * Puts the verb of a prompt into its -ing form for messages, but returns words ending in "ing" or
 * "ed", words listed in baseFormsOfIrregularVerbs and words not mainly used as verbs unchanged.
 */
import { baseFormsOfIrregularVerbs, presentParticipleOf } from '../../language/inflect';
import { dictionaryFormsOf, wordClassFrequenciesOf } from '../../language/wordClasses';

export function isFiniteVerb(word: string) {
  const { verb = 0, noun = 0, adjective = 0, adverb = 0 } = wordClassFrequenciesOf(word);
  return verb > noun + adjective + adverb;
}

export function toGerund(verb: string): string {
  if (/(?:ing|ed)$/.test(verb) || baseFormsOfIrregularVerbs.has(verb) || !isFiniteVerb(verb)) return verb;
  const [, ...shorter] = dictionaryFormsOf(verb);
  return presentParticipleOf(shorter.map(([base]) => base).findLast(isFiniteVerb) ?? verb);
}
