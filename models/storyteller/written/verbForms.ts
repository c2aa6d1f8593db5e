/*
 * Reduces inflected verbs to other forms by cutting endings and letting the inflection or verb
 * lookup pick among the candidates.
 */
import { thirdPersonSingularOf } from '../../language/inflect';
import { isVerb } from '../reading';

export const isThirdPerson = (word: string) =>
  /^(?:can|has|is|was|had|will|does)$/i.test(word) || (/[^su]s$/i.test(word) && isVerb(word.toLowerCase()));

export function secondPersonOf(verb: string): string {
  const irregular = { is: 'are', was: 'were', has: 'have' }[verb];
  if (irregular) return irregular;
  const bases = [verb.slice(0, -2), verb.slice(0, -1), verb.replace(/ies$/, 'y')];
  // Re-inflecting must give the input back, so "replies" rejects a wrong cut like "repli".
  const found = bases.filter(base => base !== verb && thirdPersonSingularOf(base) === verb);
  return found.find(isVerb) ?? found.at(-1) ?? verb;
}

export function baseOfIngForm(verb: string): string {
  const stem = verb.replace(/ing$/, '');
  // Tries "run" before "runn" for "running"; an unrecognized stem is returned as cut.
  return [stem.replace(/(\p{L})\1$/u, '$1'), stem, `${stem}e`].find(isVerb) ?? stem;
}
