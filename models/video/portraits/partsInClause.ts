/*
 * Finds which movable parts of a picture a clause of a prompt is about and returns their indices
 * in the given list. Words are put into the singular and compared with the parts' names. The main
 * search tries its clues in order and stops at the first that finds something: an object let go,
 * blinking eyes, the first part named, a related noun, then a pronoun. A simpler search accepts a
 * name anywhere in a text, and a last check tells whether parts serve as a location.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { MovablePart } from '../../../art/lib/movableParts';
import { hypernymsOfNoun } from '../../language/hypernyms';

export type MovableParts = readonly MovablePart[];

export const BLINKING_PATTERN = /\b(?:blink|wink)\w*/i;

const SINGULARS = new Map([
  ['men', 'man'],
  ['women', 'woman'],
  ['feet', 'foot'],
  ['children', 'child'],
  ['leaves', 'leaf'],
  ['wolves', 'wolf'],
  ['knives', 'knife'],
  ['mice', 'mouse'],
  ['geese', 'goose'],
  ['teeth', 'tooth'],
  ['cookies', 'cookie'],
  ['zombies', 'zombie'],
  ['thieves', 'thief'],
]);
/**
 * The replacements run in order: "parties" becomes "party" and "boxes" becomes "box", but "glass"
 * and "bus" keep their s. The listed exceptions are lower case, so callers lower the text first.
 */
export const toSingularNoun = (word: string) =>
  SINGULARS.get(word) ??
  word
    .replace(/(?<=\w{3})ies$/, 'y')
    .replace(/(?<=x|ch|sh|ss)es$/, '')
    .replace(/(?<=[^su])s$/, '');

const ONLY_OBJECT_MOVES = /\b(?:lets?|drops?|throws?|loses?|releases?) (?=(?:the|his|her|its|their|an?) )/i;

/** If there are several parts of a kind, all are returned. */
export function findPicturePartsInClause(clause: string, all: MovableParts): number[] {
  const lets = ONLY_OBJECT_MOVES.exec(clause);
  // For "he drops the cup", the search restarts with "the cup". If that finds nothing, the whole
  // clause is searched.
  const dropped = lets ? findPicturePartsInClause(clause.slice(lets.index + lets[0].length), all) : [];
  if (dropped.length) return dropped;
  const eyes = BLINKING_PATTERN.test(clause) ? all.flatMap(({ names }, i) => (names.includes('eye') ? [i] : [])) : [];
  if (eyes.length) return eyes;
  const said = clause.toLowerCase().match(/\p{L}{2,}/gu) ?? [];
  const words = said.map(toSingularNoun);
  const those = (is: (name: string, word: string) => boolean) =>
    all.flatMap(({ names }, i) => (names.some(name => words.some(word => is(name, word))) ? [i] : []));
  // The subject of a clause is the first part that it names: "The eye looks at the station".
  const isName = (word?: string) => all.some(({ names }) => names.includes(word ?? ''));
  // A name directly before another name counts as its modifier: "beard man" gives "man". The
  // second must already be singular, so in "man waves" a part called "wave" does not displace the
  // man.
  const first = words.find((word, i) => isName(word) && !(isName(words[i + 1]) && said[i + 1] === words[i + 1]));
  const called = those(name => name === first);
  // Words that select one of several people, as in "the person with the umbrella".
  const [, text = ''] = /\b(?:with|in|wearing|under|holding) ((?:\p{L}+ ?){1,3})/iu.exec(clause) ?? [];
  const theirs = text.toLowerCase().split(' ').map(toSingularNoun);
  const one = called.filter(i => all[i]!.names.some(name => theirs.includes(name)));
  if (called.length) return one.length ? one : called;
  const alike = those((name, word) => hypernymsOfNoun(name).includes(word) || hypernymsOfNoun(word)[0] === name);
  // A pronoun stands for the hero, but only after the nouns have matched nothing.
  return alike.length || !words.some(word => PRONOUN.test(word)) ? alike : those(name => name === 'hero');
}

const PRONOUN = /^(?:he|she|it|him|her|they|them)$/;

export const findPicturePartsNamedInText = (text: string, all: MovableParts) => {
  const words = (text.toLowerCase().match(/\p{L}{2,}/gu) ?? []).map(toSingularNoun);
  return all.flatMap(({ names }, i) => (names.some(name => words.includes(name)) ? [i] : []));
};

/** In "a whale jumps out of the water next to the ship", the ship is only a location. */
export const isPicturePartOnlyLocation = (clause: string, all: MovableParts, parts: readonly number[]) =>
  /^an? /i.test(clause) &&
  parts.every(i =>
    all[i]!.names.some(name => new RegExp(`${WHERE}(?:\\p{L}+ )?${escapeRegExp(name)}`, 'iu').test(clause)),
  );
const WHERE =
  '\\s(?:to|near|over|under|above|below|behind|before|beside|of|at|on|onto|in|into|inside|from|through|across|around|by|past|towards?|with) (?:the |an? |his |her |its |their )';
