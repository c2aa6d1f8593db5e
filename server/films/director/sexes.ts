import { mensNames, womensNames } from '../../../models/language/firstNames';
import type { Named } from '../../../models/language/grammar/told';

/** Whether somebody is a woman or a man, as far as a wish says so. */

/** By what they are called, if nobody says it. */
const sheOf = ({ sex, called = '' }: Named) => {
  const first = called.split(' ')[0]!.toLowerCase();
  if (sex) return sex === 'she';
  return womensNames.has(first) ? true : mensNames.has(first) ? false : undefined;
};

/** "My husband and I": mostly she says so. */
const isHer = (text: string) =>
  /\bmy (?:husband|boyfriend|hubby)\b/i.test(text)
    ? true
    : /\bmy (?:wife|girlfriend|gf)\b/i.test(text)
      ? false
      : undefined;

/** Of whom a text tells that has only one person. */
export const sexIn = (text: string): Named['sex'] => {
  const [she, he] = [/\b(?:she|her|herself)\b/i.test(text), /\b(?:he|his|him|himself)\b/i.test(text)];
  return she === he ? undefined : she ? 'she' : 'he';
};

export const isWoman = (named: Named, text: string): boolean | undefined =>
  sheOf(named) ?? (/^(?:I|me)$/i.test(named.name) ? isHer(text) : undefined);
