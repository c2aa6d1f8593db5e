/*
 * Infers "he" or "she" for a noun phrase, first from its words as a whole, then from its last noun
 * and the parts of its name.
 */
import { mensNames, womensNames } from '../firstNames';
import { genderImpliedByWords } from '../pronouns';
import type { NounPhrase } from './tree';

/** Returns undefined if neither the nouns nor the name show the gender. */
export function impliedGenderOf({ words, called }: Pick<NounPhrase, 'words' | 'called'>): 'he' | 'she' | undefined {
  const gender = genderImpliedByWords(words);
  // A result of "they" doesn't settle the gender, so the lists below still get a chance.
  if (gender && gender !== 'they') return gender;
  const last = words.at(-1) ?? '';
  const names = called?.toLowerCase().split(' ') ?? [];
  // The women's lists are tested first, so a name found in both lists gives "she".
  if (WOMEN.has(last) || names.some(name => womensNames.has(name) || TITLES.she.has(name))) return 'she';
  if (MEN.has(last) || names.some(name => mensNames.has(name) || TITLES.he.has(name))) return 'he';
  return undefined;
}

const set = (words: string) => new Set(words.split(' '));
const TITLES = { she: set('miss mrs mrs. ms ms. lady dame'), he: set('mr mr. sir lord') };
const WOMEN = set('grandma granny gran granddaughter mom bride maiden maid midwife ballerina schoolgirl cheerleader');
const MEN = set(
  'grandson grandpa guy dad groom viking knight priest sheriff vicar butler pharaoh samurai ronin lad lord monk blacksmith',
);
