import { table } from '../../kit/table';
import { thirdPersonSingularOf } from './inflect';

export type Gender = 'she' | 'he' | 'they';

const forms: Record<Gender, Record<string, string>> = {
  she: { she: 'she', her: 'her', them: 'her', hers: 'hers', self: 'herself' },
  he: { she: 'he', her: 'his', them: 'him', hers: 'his', self: 'himself' },
  they: { she: 'they', her: 'their', them: 'them', hers: 'theirs', self: 'themself' },
};

const SPOKEN_OF: Readonly<Record<string, 'she' | 'he'>> = table({
  she: 'she',
  her: 'she',
  hers: 'she',
  he: 'he',
  him: 'he',
  his: 'he',
});

export function findFirstPronoun(text: string): 'she' | 'he' | undefined {
  const [word = ''] = /\b(?:she|hers?|he|him|his)\b/i.exec(text) ?? [];
  return SPOKEN_OF[word.toLowerCase()];
}

const words = (list: string) => new Set(list.split(' '));
const nounsByGender: readonly (readonly [Gender, ReadonlySet<string>])[] = [
  ['they', words('non-binary nonbinary enby agender genderfluid androgynous they/them')],
  [
    'she',
    words(
      'female woman girl lady queen princess duchess countess witch sorceress priestess nun actress waitress heiress huntress goddess widow wife mother mum sister daughter aunt grandmother governess noblewoman ballerina saleswoman businesswoman empress enchantress cowgirl swordswoman fisherwoman policewoman mermaid she/her',
    ),
  ],
  [
    'he',
    words(
      'male man boy guy gentleman king prince duke count wizard sorcerer monk waiter widower husband father dad brother son uncle grandfather nobleman baron businessman salesman emperor cowboy swordsman conman fisherman policeman he/him',
    ),
  ],
];

export const genderImpliedByWords = (said: readonly string[]): Gender | undefined =>
  nounsByGender.find(([, known]) => said.some(word => known.has(word)))?.[0];

const irregular: Record<string, [one: string, many: string]> = table({ be: ['is', 'are'], have: ['has', 'have'] });

export const upperFirst = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
export const lowerFirst = (text: string) => text.charAt(0).toLowerCase() + text.slice(1);

export const chooseIndefiniteArticle = (noun: string) =>
  /^(?!uni(?![mn])|us[eu]|eu|one\b)(?:[aeiou]|hones|honou?r|heir|hour)/i.test(noun) ? 'an' : 'a';

export const addIndefiniteArticle = (noun: string) => `${chooseIndefiniteArticle(noun)} ${noun}`;

/** Fills the placeholders {she}, {her}, {them}, {hers} and {self}, and {verb:go} after {she}. */
export const fillPronounPlaceholders = (text: string, gender: Gender) =>
  text
    .replace(/\{verb:(\w+)\}/g, (_, verb: string) => {
      const [one, many] = irregular[verb] ?? [thirdPersonSingularOf(verb), verb];
      return gender === 'they' ? many : one;
    })
    .replace(/\{(\w+)\}/g, (gap, name: string) => {
      const word = forms[gender][name.toLowerCase()];
      if (!word) return gap;
      return name === name.toLowerCase() ? word : upperFirst(word);
    });
