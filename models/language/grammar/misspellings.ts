/*
 * Corrects a misspelled word by generating its variants with one small change and keeping the one
 * most used in the dictionary.
 */
import { findWordMeanings } from '../meanings';
import { dictionaryFormsOf } from '../wordClasses';

/** Minimum length of words that are corrected, in characters. Shorter ones are similar to too many others. */
const SHORTEST = 6;
const MAX_LENGTH = 16;

/**
 * Without this list, these words could be replaced by similar ones that the dictionary knows.
 */
const WORDS_MISSING_IN_DICTIONARY = /^(?:treant|kitsune|wyvern|tiefling|dryad|lycan|chibi|kaiju)s?$/;

/** If there are several corrections, the most frequent word is used. */
export function correctMisspelling(word: string): string | undefined {
  if (
    WORDS_MISSING_IN_DICTIONARY.test(word) ||
    word.length < SHORTEST ||
    word.length > MAX_LENGTH ||
    !/^[a-z]+$/.test(word)
  )
    return undefined;
  let found: { word: string; count: number } | undefined;
  for (const one of new Set(generateSimilarWords(word))) {
    const count = usedAs(one);
    // Variants unknown to the dictionary count 0 and never win; on a tie, the first one generated
    // stays.
    if (count > (found?.count ?? 0)) found = { word: one, count };
  }
  return found?.word;
}

const VOWELS = [...'aeiou'];

/**
 * Covers swapped letters ("becuase"), wrongly single or double ones ("runing", "untill") and
 * wrong, extra or missing vowels ("definately", "diffrent"). A consonant at the start is never
 * changed.
 */
function* generateSimilarWords(word: string): Generator<string> {
  for (let i = 0; i < word.length; i++) {
    const [before, letter, after] = [word.slice(0, i), word[i]!, word.slice(i + 1)];
    if (i > 0 && after) yield `${before}${after[0]}${letter}${after.slice(1)}`;
    if (letter === word[i - 1]) yield before + after;
    else if (i > 0 && !VOWELS.includes(letter)) yield before + letter + letter + after;
    if (VOWELS.includes(letter)) {
      yield before + after;
      for (const other of VOWELS) if (other !== letter) yield before + other + after;
    } else if (i > 1) for (const vowel of VOWELS) yield before + vowel + letter + after;
  }
}

/**
 * The inner sum starts from the result so far, so the counts of all dictionary forms add up. The
 * extra 0.1 keeps words with a count of 0 above unknown ones.
 */
const usedAs = (word: string) =>
  dictionaryFormsOf(word).reduce(
    (max, [base, classes]) =>
      findWordMeanings(base).reduce((sum, { kind, count }) => (classes.includes(kind) ? sum + count + 0.1 : sum), max),
    0,
  );
