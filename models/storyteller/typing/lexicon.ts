/*
 * Builds the word statistics that corrections are scored with, from the strings in the English
 * stories. textsIn walks the nested story data and hands each text to lexiconOf, which counts
 * words and neighbouring pairs and then indexes the words by letter and by sound. getLexicon
 * builds this once and returns the same object from then on.
 */
import { completeSampleStories as stories } from '../../../world/stories/completeStories';
import { mensNames, womensNames } from '../../language/firstNames';
import { lowercaseWordsOf } from './letters';
import { phoneticFormOf } from './typingErrorCost';

export interface Lexicon {
  counts: ReadonlyMap<string, number>;
  /** Words by their first or second letter. */
  byLetter: ReadonlyMap<string, string[]>;
  bySound: ReadonlyMap<string, string[]>;
  /** Returns how often one word follows another. */
  together(first: string, next: string): number;
}

const WEIGHT_OF_PLAYER_PHRASES = 4;

function textsIn(value: unknown, found: (text: string, times: number) => void) {
  if (typeof value === 'string') found(value, 1);
  else if (Array.isArray(value)) for (const one of value) textsIn(one, found);
  else if (value && typeof value === 'object')
    for (const [key, one] of Object.entries(value)) {
      // Keys with a space or "|" are phrases, with "|" between alternatives; other keys are only
      // property names and aren't counted.
      if (key.includes(' ') || key.includes('|'))
        for (const wording of key.split('|')) found(wording, WEIGHT_OF_PLAYER_PHRASES);
      textsIn(one, found);
    }
}

/** Size of the hash table for word pairs: small enough for a phone, large enough for few collisions. */
const PLACES = 2 ** 22;

function lexiconOf(texts: unknown): Lexicon {
  const counts = new Map<string, number>();
  const numbers = new Map<string, number>();
  const pairs = new Uint8Array(PLACES);
  const placeOf = (first: number, next: number) =>
    ((Math.imul(first, 0x9e3779b1) ^ Math.imul(next, 0x85ebca6b)) >>> 0) % PLACES;
  textsIn(texts, (text, times) => {
    // Starts anew for each text, so that no pair spans two texts.
    let last: number | undefined;
    for (const word of lowercaseWordsOf(text)) {
      counts.set(word, (counts.get(word) ?? 0) + times);
      // Numbers start at 1, because together tests them for truth.
      const own = numbers.get(word) ?? numbers.size + 1;
      numbers.set(word, own);
      if (last !== undefined) {
        const place = placeOf(last, own);
        // A byte would wrap past 255: 254 + 4 would be stored as 2.
        pairs[place] = Math.min(255, pairs[place]! + times);
      }
      last = own;
    }
  });
  // Must come before the indexes are filled, so that first names can be found there too. Names
  // added here have no number and thus no pairs.
  for (const name of [...mensNames, ...womensNames]) if (!counts.has(name)) counts.set(name, 1);
  const [byLetter, bySound] = [new Map<string, string[]>(), new Map<string, string[]>()];
  const add = (to: Map<string, string[]>, key: string, word: string) => {
    const known = to.get(key);
    if (known) known.push(word);
    else to.set(key, [word]);
  };
  for (const word of counts.keys()) {
    for (const letter of new Set(word.slice(0, 2))) add(byLetter, letter, word);
    add(bySound, phoneticFormOf(word), word);
  }
  const together = (first: string, next: string) => {
    const [one, other] = [numbers.get(first), numbers.get(next)];
    return one && other ? pairs[placeOf(one, other)]! : 0;
  };
  return { counts, byLetter, bySound, together };
}

let known: Lexicon | undefined;
/** Built on first use, because reading all stories takes a moment. */
export const getLexicon = () => {
  known ??= lexiconOf(stories.filter(({ language = 'en' }) => language.startsWith('en')));
  return known;
};
