/*
 * Turns one word into its possible grammatical readings, cheapest first. The word passes from the
 * function words through patterns for numbers and marks to the dictionary. Spelling correction and
 * guesses from the ending come in only if those give nothing. A capital letter or a known first
 * name adds a reading as a name. Results are cached separately for three standings, because the
 * same spelling has other costs with a capital letter or at the start of a sentence.
 */
import { createCachedFunction } from '../../../kit/cachedFunction';
import { isFirstName } from '../firstNames';
import { baseFormsOfIrregularVerbs as irregular, pastOf, pastParticipleOf } from '../inflect';
import { findWordMeanings } from '../meanings';
import { dictionaryFormsOf } from '../wordClasses';
import { FUNCTION_WORDS } from './functionWords';
import type { PossibleWordClass } from './grammarWordClasses';
import { correctMisspelling } from './misspellings';
import type { VerbForm } from './tree';

interface Standing {
  isCapital: boolean;
  /** The word is the first of its sentence, so its capital letter doesn't mark a name. */
  isFirst: boolean;
}

/** The most likely word class comes first; less likely ones have a higher cost. */
export const possibleWordClassesOf = (word: string, { isCapital, isFirst }: Standing): readonly PossibleWordClass[] =>
  (!isCapital ? plain : isFirst ? begun : named)(word.slice(0, MAX_LENGTH));

const sorted = (standing: Standing) =>
  createCachedFunction(MAX_KNOWN, word => read(word, standing).sort((a, b) => a.cost - b.cost));
/**
 * Both limits must be defined before the three caches below, since creating a cache reads
 * MAX_KNOWN at once.
 */
const MAX_LENGTH = 40;
const MAX_KNOWN = 10_000;
const plain = sorted({ isCapital: false, isFirst: false });
const begun = sorted({ isCapital: true, isFirst: true });
const named = sorted({ isCapital: true, isFirst: false });

function read(word: string, { isCapital, isFirst }: Standing): PossibleWordClass[] {
  const small = FUNCTION_WORDS.get(word);
  // Words marked as also having other uses go on to the dictionary, which adds to their readings.
  if (small && !small.isAlsoOther) return small.readings;
  // Ordinals, times and years must be tested before the general rule for digits, which would read
  // "3rd" or "1920s" as a plain number.
  if (/^\d+(?:st|nd|rd|th)$/.test(word)) return [{ is: 'adjective', base: word, cost: 0 }];
  if (/^\d.*(?:am|pm|clock)$|^\d0s$|^(?:1\d|20)\d\d(?:s)?$/.test(word)) return [{ is: 'noun', base: word, cost: 0 }];
  if (/^\d/.test(word)) return [{ is: 'number', base: word, cost: 0, isMany: word !== '1' }];
  if (!/^\p{L}/u.test(word)) return [{ is: 'mark', base: word, cost: 0 }];
  const own = [...(small?.readings ?? []), ...fromDictionary(word)];
  // Only lowercase words without any reading are corrected. A capital letter or a first name
  // suggests that the unusual spelling is intended.
  const meant = own.length || isCapital || isFirstName(word) ? undefined : correctMisspelling(word);
  const readings = meant ? fromDictionary(meant) : own;
  const isKnown = readings.length > 0;
  const isName = isFirstName(word);
  if (isCapital || isName || !isKnown) {
    // A capital inside a sentence is the strongest sign of a name. At the start of a sentence it
    // says little, so a known word that isn't a first name costs 6 as a name, but an unknown one
    // only 0.5.
    const cost = isCapital && !isFirst ? 0.2 : isName ? (isKnown ? 1.5 : 0.3) : isCapital ? (isKnown ? 6 : 0.5) : 1.5;
    if (isCapital && !isFirst) for (const one of readings) one.cost += 1.2;
    readings.push({ is: 'name', base: word, cost });
  }
  return isKnown ? readings : [...readings, ...guessWordClassByEnding(word)];
}

function guessWordClassByEnding(word: string): PossibleWordClass[] {
  // The part after the last hyphen decides: "blue-eyed" is an adjective without cost, and a noun
  // such as "tree-houses" takes its base and number from "houses".
  const last = /-(\p{L}+)$/u.exec(word)?.[1];
  if (last) {
    const readings = fromDictionary(last).filter(
      ({ is, form }) => is !== 'verb' || form === 'doing' || form === 'done',
    );
    return [
      { is: 'adjective', base: word, cost: /(?:ed|ing)$/.test(word) ? 0 : 1 },
      ...readings.filter(({ is }) => is === 'noun').map(one => ({ ...one, cost: 0.5 })),
    ];
  }
  const verb = (form: VerbForm, base: string, cost: number): PossibleWordClass => ({ is: 'verb', base, form, cost });
  // An unknown "blorps" becomes the plural noun "blorp" at cost 1, a verb at 2 and an adjective at
  // 2.5. Endings in "ss" or "us" aren't taken for plurals.
  return [
    { is: 'noun', base: word.replace(/(?<=[^su])s$/, ''), cost: 1, isMany: /[^su]s$/.test(word) },
    { is: 'adjective', base: word, cost: /(?:y|ed|ish|less|ful)$/.test(word) ? 1 : 2.5 },
    ...(/ly$/.test(word) ? [{ is: 'adverb' as const, base: word, cost: 0.5 }] : []),
    ...(/ing$/.test(word) ? [verb('doing', word.slice(0, -3), 0.5)] : []),
    ...(/ed$/.test(word) ? [verb('did', word.slice(0, -2), 1), verb('done', word.slice(0, -2), 1)] : []),
    ...(/[^s]s$/.test(word) ? [verb('does', word.slice(0, -1), 2)] : []),
  ];
}

function fromDictionary(word: string): PossibleWordClass[] {
  const uses: (PossibleWordClass & { count: number })[] = [];
  const bases = dictionaryFormsOf(word);
  // These verbs change "ie" to "y" before "ing": "untying" comes from "untie".
  if (/^(?:un)?[ldtv]ying$/.test(word)) bases.push([word.replace(/ying$/, 'ie'), ['verb']]);
  for (const [base, classes] of bases) {
    const counts = { noun: 0, verb: 0, adjective: 0, adverb: 0 };
    // Each meaning adds a little, so that a listed meaning with a count of 0 still differs from a
    // class without any meaning, which is skipped below.
    for (const { kind, count } of findWordMeanings(base)) counts[kind] += count + RARE;
    for (const is of classes) {
      const count = counts[is];
      if (!count) continue;
      if (is === 'verb') {
        if (SMALL.has(base)) continue;
        for (const form of formsOf(base, word)) uses.push({ is, base, form, count, cost: 0 });
      } else if (is === 'noun') uses.push({ is, base, count, cost: 0, isMany: base !== word || ALWAYS_MANY.has(word) });
      else uses.push({ is, base: is === 'adjective' ? word : base, count, cost: 0 });
    }
  }
  // "Leaves" is usually the plural of "leaf", not of "leave".
  const isLeaf = uses.some(({ is, base }) => is === 'noun' && /fe?$/.test(base) && /ves$/.test(word));
  const own = isLeaf ? uses.filter(({ is, base }) => is !== 'noun' || /fe?$/.test(base)) : uses;
  // The most frequent use has no cost; rarer ones cost more, so that they are chosen only if nothing else fits.
  const max = Math.max(...uses.map(({ count }) => count));
  // Suppose one use has a count of 100.2 and another 10.2. The first costs 0.7 * log2(102.2 /
  // 100.6), about 0.02, and the second 0.7 * log2(102.2 / 10.6), about 2.3. A word whose only use
  // counts 0.2 costs about 1.3, so rare words stay less likely even in their main use.
  return own.map(({ count, ...use }) => ({
    ...use,
    cost: Math.min(HIGHEST, RATE * Math.log2((max + 2) / (count + 2 * RARE))),
  }));
}

const ALWAYS_MANY = new Set('people police cattle scissors trousers glasses goggles stairs clothes'.split(' '));
/**
 * Verbs whose forms are all in the list of function words, so that forms such as "been" need no search in the
 * dictionary.
 */
const SMALL = new Set(['be', 'do', 'have', 'can', 'will', 'may', 'must']);
const RARE = 0.2;
const RATE = 0.7;
const HIGHEST = 5;

function formsOf(base: string, word: string): VerbForm[] {
  // This comes first because a base can itself end in "ing" or "ed", such as "sing". Verbs such as
  // "cut", whose past equals the base, get all three forms.
  if (word === base) return [pastOf(base), pastParticipleOf(base)].includes(word) ? ['do', 'did', 'done'] : ['do'];
  if (/ing$/.test(word)) return ['doing'];
  if (irregular.get(word) === base || /ed$/.test(word)) {
    const [past, done] = [pastOf(base), pastParticipleOf(base)];
    // If past and participle are equal, as in "walked", or the spelling matches neither, the form
    // stays open and both are returned.
    if (past === done || (past !== word && done !== word)) return ['did', 'done'];
    return word === past ? ['did'] : ['done'];
  }
  // An empty list means that the word gets no reading as this verb.
  return /s$/.test(word) ? ['does'] : [];
}
