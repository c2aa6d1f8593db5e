import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { upperFirst } from '../../language/pronouns';
import { isLivingBeing, isNoun } from '../reading';

const name = String.raw`\p{Lu}[\p{L}’]+(?: (?:of |the |de |la |von )?\p{Lu}[\p{L}’]+){0,3}`;
const plain = String.raw`(?:\p{Ll}[\p{L}’-]* ){0,4}?`;

/**
 * Returns the name of a thing in the story: "Chez Mireille, a small restaurant", "the old Hotel Marlowe", "a ship
 * called the Crow".
 */
export function findNameOfThing(noun: string, written: string): string | undefined {
  const thing = escapeRegExp(noun);
  const ways = [
    new RegExp(`(${name}), (?:an?|the|your|my|our) ${plain}${thing}\\b`, 'u'),
    new RegExp(`\\b${thing},? (?:called|named) (?:the )?(${name})`, 'u'),
    new RegExp(`\\b(?:the|an?|your|her|his|their|my|old) ${plain}${thing} (${name})`, 'u'),
    new RegExp(`\\b(?:the|an?|old|in|at) ((?:${escapeRegExp(upperFirst(noun))}) ${name})`, 'u'),
  ];
  return ways.map(way => way.exec(written)?.[1]).find(Boolean);
}

/** Describes a minor character: "the famous food critic Auguste Pell", "Viktor Hahn, a famous pianist". */
export function describeMinorCharacter(called: string, written: string): string | undefined {
  const who = escapeRegExp(called);
  const before = new RegExp(
    `\\b((?:the|an?|her|his|your|their) ${plain}\\p{Ll}+) (?:${name} )?${who}(?!\\p{L})`,
    'iu',
  ).exec(written)?.[1];
  const after = new RegExp(`${who}(?: ${name})?, ((?:an?|the|her|his|your) [^,.;]{3,60})(?=[,.;])`, 'iu').exec(
    written,
  )?.[1];
  // Example: "Letters from a woman called Ilse, his first love"
  const isCut = before !== undefined && /(?:^| )(?:called|named|an?|the|of|from|with|and|in|to|by|for)$/.test(before);
  const found = (isCut ? undefined : before) ?? after;
  return found && /\p{Ll}/u.test(found) ? found : undefined;
}

/** Returns the names of animals and things: "her doll Annabel", "the horse Thunder". */
export function petNamesIn(written: string, cast: readonly string[]): ReadonlyMap<string, string> {
  const found = new Map<string, string>();
  for (const [, noun = '', called = ''] of written.matchAll(
    /\b(?:the|an?|her|his|their|my|your) (\p{Ll}+)(?:,? (?:called|named))? (\p{Lu}\p{Ll}{2,})(?!\p{L}|’s| \p{Lu})/gu,
  ))
    if (isNoun(noun) && !isLivingBeing(noun) && !cast.some(one => one.includes(called))) found.set(called, noun);
  return found;
}
