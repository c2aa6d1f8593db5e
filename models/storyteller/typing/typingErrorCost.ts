/*
 * Measures how far a typed word is from a known one, in two ways. phoneticFormOf rewrites words so
 * that similar sounds give equal strings, and the order of its replacements matters: "igh" goes
 * before "ght", so "right" becomes "ri_t", just as "rite" does. typingErrorCost adds up the
 * weighted slips between two spellings, row by row, and keeps the cheapest way.
 */
import { isNeighbouringKey, isVowel } from './letters';

/** Frequent typing errors cost less. */
const COST = { doubled: 0.7, swapped: 0.9, missing: 1, vowel: 1, apostrophe: 0.3, extra: 1.1, near: 1.2, other: 2.2 };

/** The cost is the same, however many letters differ. */
export const PHONETIC_SPELLING_COST = 0.8;

/** Returns a rough phonetic form, the same for "fone" and "phone" or "rite" and "right". */
export const phoneticFormOf = (word: string): string =>
  word
    .replaceAll("'", '')
    .replace(/^(?:kn|gn|pn)/, 'n')
    .replace(/^wr/, 'r')
    .replace(/^wh/, 'w')
    .replace(/^ps/, 's')
    .replace(/ph/g, 'f')
    .replace(/ough$|augh$/, 'uf')
    .replace(/igh/g, 'i_')
    .replace(/ght/g, 't')
    .replace(/ou/g, 'ow')
    .replace(/oa/g, 'o_')
    .replace(/e[ae]/g, 'e_')
    .replace(/a[iy]/g, 'a_')
    .replace(/[st]ion/g, 'shun')
    .replace(/c(?=[eiy])/g, 's')
    .replace(/ck|q|c(?!h)/g, 'k')
    .replace(/x/g, 'ks')
    .replace(/z/g, 's')
    .replace(/mb$/, 'm')
    .replace(/([aeiou])([bdfgklmnprstv])e$/, '$1_$2')
    .replace(/(.)\1/g, '$1');

/** Stops early when the total cost exceeds `max`. */
export function typingErrorCost(typedText: string, word: string, max: number): number {
  if (Math.abs(typedText.length - word.length) > 2) return Number.POSITIVE_INFINITY;
  let before: number[] = [];
  let last = [0];
  for (let j = 1; j <= word.length; j++) last.push(last[j - 1]! + missing(word, j - 1));
  // After each round, row[j] is the lowest cost of turning the first i typed letters into the
  // first j letters of the word.
  for (let i = 1; i <= typedText.length; i++) {
    const row = [last[0]! + extra(typedText, i - 1)];
    let least = row[0]!;
    for (let j = 1; j <= word.length; j++) {
      const [a, b] = [typedText[i - 1]!, word[j - 1]!];
      let cost = Math.min(
        last[j - 1]! + (a === b ? 0 : instead(a, b)),
        last[j]! + extra(typedText, i - 1),
        row[j - 1]! + missing(word, j - 1),
      );
      // For "waht" and "what" this gives 0.9, instead of 2.1 for one extra and one missing letter.
      if (i > 1 && j > 1 && a !== b && a === word[j - 2] && b === typedText[i - 2])
        cost = Math.min(cost, before[j - 2]! + COST.swapped);
      row.push(cost);
      if (cost < least) least = cost;
    }
    // Swapped letters may still be based on the previous row.
    if (least > max + COST.swapped) return Number.POSITIVE_INFINITY;
    before = last;
    last = row;
  }
  // May still be above max, so the caller must compare it.
  return last[word.length]!;
}

/**
 * Vowels go first: "i" for "o" costs 1, though the keys are neighbours as well.
 */
const instead = (a: string, b: string) =>
  isVowel(a) && isVowel(b) ? COST.vowel : isNeighbouringKey(a, b) ? COST.near : COST.other;
const isDoubled = (word: string, at: number) => word[at] === word[at - 1] || word[at] === word[at + 1];
/**
 * "dor" for "door" lacks one of two equal letters and costs 0.7.
 */
const missing = (word: string, at: number) =>
  word[at] === "'" ? COST.apostrophe : isDoubled(word, at) ? COST.doubled : COST.missing;
const extra = (typedText: string, at: number) => (isDoubled(typedText, at) ? COST.doubled : COST.extra);
