/*
 * Changes the adjectives of one noun in a persona text, such as hair, eyes or a coat.
 * `changeAppearance` looks for the first suitable sentence, collects the adjectives before or
 * after the noun, and merges them with the new ones or moves them along a scale. `replaceClothes`
 * parses a told sentence and passes its noun and adjectives on to the same function. A result of
 * undefined means that the noun was not found, or that the told sentence does not fit.
 */
import { lowerFirst, upperFirst } from '../../language/pronouns';
import type { QualityChange } from '../reading/quality';
import { CLOTHES_PATTERN_SOURCE } from '../words/clothes';
import { adjectiveScales, colourShadeWords, mutuallyExclusiveAdjectives } from '../words/qualities';
import { joinWithCorrectArticle } from './clauses';
import { isAboutOtherPerson } from './grammaticalPerson';
import { isSameBaseWord } from './removing';
import { rewriteSentences } from './sentences';

/**
 * The result is the index of the group that holds the word, or -1. For a hyphenated word the last
 * piece also counts, so "dark-brown" is looked up as "brown".
 */
const kindOf = (word: string) => {
  const [last = ''] = word.toLowerCase().split('-').slice(-1);
  return mutuallyExclusiveAdjectives.findIndex(kind => kind.includes(word.toLowerCase()) || kind.includes(last));
};
/**
 * This is an index into `mutuallyExclusiveAdjectives`, just as the bare 0 below means the colours,
 * so reordering that table changes what this code does.
 */
const SIZES = 3;
const isShade = (word: string) => colourShadeWords.includes(word.toLowerCase());

export const isAppearanceOnly = (text: string) =>
  text.split(/[ ,]+(?:and )?/).every(word => kindOf(word) >= 0 || isShade(word) || word === 'very');

function splitAdjectives(text: string): string[] {
  const words = text.split(/[ ,]+|\band\b/).filter(Boolean);
  // A shade is attached to the colour after it: "dark brown and long" gives "dark brown" and
  // "long". The shade itself yields nothing, or it would appear twice.
  return words.flatMap((word, i) => {
    if (isShade(words[i - 1] ?? '') && kindOf(word) === 0) return `${words[i - 1]} ${word}`;
    return isShade(word) && words[i + 1] && kindOf(words[i + 1]!) === 0 ? [] : word;
  });
}
const lastOf = (look: string) => look.split(' ').at(-1)!;

/** A new adjective replaces an old one of the same kind: "long" replaces "short", but not "black". */
function mergeAdjectives(old: readonly string[], fresh: readonly string[]): string[] {
  // Each new adjective is used up once. If two old ones share its kind, the first is replaced in
  // place and the second is dropped. New ones without a counterpart go in front.
  const taken = new Set<string>();
  const kept = old.flatMap(look => {
    const next = fresh.find(one => kindOf(lastOf(one)) === kindOf(lastOf(look)) && kindOf(lastOf(look)) >= 0);
    if (!next) return look;
    if (taken.has(next)) return [];
    taken.add(next);
    return next;
  });
  return [...fresh.filter(one => !taken.has(one)), ...kept];
}

export function changeAppearance(text: string, noun: string, how: string | QualityChange): string | undefined {
  let isFound = false;
  const now = rewriteSentences(text, told => {
    const sentence = told.text;
    // Only the first match is changed. "Her hair" may look like a sentence about someone else, so
    // it is still accepted when its second word is the noun.
    if (isFound || (isAboutOtherPerson(told) && !isSameBaseWord(sentence.split(' ')[1] ?? '', noun))) return sentence;
    const words = [...sentence.matchAll(/[\p{L}\d'’-]+/gu)];
    const at = words.findIndex(({ 0: word }) => isSameBaseWord(word, noun) || word.toLowerCase() === `-${noun}`);
    if (at < 0) return splitCompoundAdjectives(sentence);
    let first = at;
    const isAdjectiveOfNoun = (word = '') =>
      (kindOf(word) >= 0 && !(noun === 'hair' && kindOf(word) === SIZES)) ||
      isShade(word) ||
      (/^(?:and|very)$/.test(word) && first < at);
    // Walks left from the noun over adjectives separated only by spaces or commas. "and" and
    // "very" count only once an adjective has been taken, so in "a scar and grey eyes" the walk
    // takes "grey" and "and" and stops at "scar"; the leading "and" is then given back.
    while (
      first > 0 &&
      isAdjectiveOfNoun(words[first - 1]![0]) &&
      /^[ ,]+$/.test(sentence.slice(words[first - 1]!.index + words[first - 1]![0].length, words[first]!.index))
    )
      first--;
    if (/^(?:and)$/.test(words[first]![0])) first++;
    const start = words[first]!.index;
    const end = words[at]!.index;
    // Finds an adjective after the noun, as in "Her eyes are grey".
    const after = /^(\S+ (?:is|are|was|were) )((?:(?:very|dark|light|pale) )?[\p{L}-]+)(?= |,|$)/u.exec(
      sentence.slice(end),
    );
    const isSaid = first === at && after && kindOf(after[2]!.split(' ').at(-1)!) >= 0;
    const old = splitAdjectives(isSaid ? after[2]! : sentence.slice(start, end));
    const next = typeof how === 'string' ? mergeAdjectives(old, splitAdjectives(how)) : more(old, how);
    isFound = true;
    if (isSaid) {
      const from = end + after[1]!.length;
      return sentence.slice(0, from) + next.join(' and ') + sentence.slice(from + after[2]!.length);
    }
    // If the adjectives open the sentence, the capital letter moves to the new first word, and the
    // noun is written in lower case after it.
    const look = start === 0 && /^\p{Lu}/u.test(sentence) ? upperFirst(next.join(' ')) : next.join(' ');
    const rest = sentence.slice(end);
    return joinWithCorrectArticle(
      sentence.slice(0, start),
      `${look} ${start === 0 && look ? lowerFirst(rest) : rest}`.trim(),
    );
  });
  return isFound ? now : undefined;

  function splitCompoundAdjectives(sentence: string) {
    const ending = noun === 'hair' ? 'haired' : noun === 'eyes' ? 'eyed' : '';
    const found = ending && typeof how === 'string' ? /\b[a-z]+-(haired|eyed)\b/i.exec(sentence) : undefined;
    // For nouns other than hair and eyes, `ending` and `found` are both empty strings, and reading
    // index 1 of an empty string gives undefined, so the sentence is returned unchanged.
    if (found?.[1] !== ending) return sentence;
    isFound = true;
    return (
      joinWithCorrectArticle(sentence.slice(0, found.index), `${String(how).replace(/ /g, '-')}-${ending}`) +
      sentence.slice(found.index + found[0].length)
    );
  }
}

function more(old: readonly string[], { quality, step }: QualityChange): string[] {
  const ladder = adjectiveScales.find(one => one.includes(quality));
  if (ladder) {
    // A quality in the lower half of its scale moves the other way. On a scale of seven, "more" of
    // the word at index 1 gives -1, so an old word at index 5 becomes the one at 4. Without an old
    // word the count starts at 4 and gives index 3. The ends of the scale are not passed.
    const way = ladder.indexOf(quality) >= ladder.length / 2 ? step : -step;
    const word = old.find(look => ladder.includes(look));
    const at = word ? ladder.indexOf(word) : way > 0 ? 2 : 4;
    const next = ladder[Math.min(Math.max(at + way, 0), ladder.length - 1)]!;
    return word ? old.map(look => (look === word ? next : look)) : [next, ...old];
  }
  // A shade is put on the existing colour and replaces an earlier shade: "light brown" becomes
  // "dark brown". Black and white take no shade.
  const colour = old.find(look => kindOf(lastOf(look)) === 0 && !/^(?:black|white)$/.test(look));
  if (/^(?:dark|light|pale|bright)$/.test(quality) && colour && step > 0) {
    return old.map(look => (look === colour ? `${quality} ${lastOf(look)}` : look));
  }
  return mergeAdjectives(old, [step > 0 ? quality : `less ${quality}`]);
}

const WORN = new RegExp(`^(?:Has|Wears) (?:an? |the )?(.{2,40}) (${CLOTHES_PATTERN_SOURCE})$`, 'i');

/** Replaces clothes of the same kind: a new red coat replaces the green one. */
export function replaceClothes(text: string, told: string): string | undefined {
  const [, how, noun] = WORN.exec(told) ?? [];
  return how && noun && isAppearanceOnly(how) ? changeAppearance(text, noun, how) : undefined;
}
