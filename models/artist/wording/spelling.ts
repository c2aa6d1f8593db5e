/*
 * Corrects typing mistakes in a prompt word by word, after a table of known mistakes and some
 * rules for missing apostrophes. An unknown word is varied in several ways, and the variants come
 * in groups from likely to unlikely. The first group with a real word decides, and frequency
 * chooses within it. Where nothing fits, the word stays as typed.
 */
import { createCachedFunction } from '../../../kit/cachedFunction';
import { applyReplacements } from '../../language/fillReplacements';
import { findWordMeanings } from '../../language/meanings';
import { isFunctionWord } from '../../language/tagWordClasses';
import { isEnglishWord, wordClassFrequenciesOf } from '../../language/wordClasses';
import { thingByWord } from '../nouns';
import { isKnownNoun, isKnownWord, isPersonNoun } from '../reading/wordMeanings';
import { SPELLING_CORRECTIONS } from '../spellingMistakes';
import { translateToEnglish } from '../translateToEnglish';
import { isIgnorableWord } from '../unknownWords';
import { personKindByWord } from '../words';

export function correctSpelling(typed: string): string {
  // Text that the translation would change isn't English, and correcting it would spoil its words.
  if (translateToEnglish(typed) !== typed) return typed;
  const prompt = applyReplacements(typed, SPELLING_CORRECTIONS);
  // The word after it decides: "its the" gets an apostrophe, "its tail" doesn't. The last
  // replacement takes whole words of four or more small letters, so capitalized names and the
  // contractions made here are left out.
  return prompt
    .replace(/\b(s?he|it|who|what|that|there)s (?=(?:an?|the|not|got|\w+ing|tall|short|very|so)\b)/gi, "$1's ")
    .replace(/\b(they|you|we)re\b(?= (?:an?|the|not|all|both|\w+ing)\b)/gi, "$1're")
    .replace(/\b(is|are|was|were|do|does|did|ca|wo|could|should|would|has|have|had)nt\b/g, "$1n't")
    .replace(/(?<![\p{L}'’-])\p{Ll}{4,}(?![\p{L}'’-])/gu, (word, at: number) => {
      const next = /^ (\p{L}+)/u.exec(prompt.slice(at + word.length))?.[1] ?? '';
      return findWordMeanings(`${word} ${next}`).length ? word : meantBy(word);
    });
}

/**
 * A better word in a later group can't win against an earlier group. On a tie, the first candidate
 * stays. A plain plural or singular of the typed word is no correction.
 */
const meantBy = createCachedFunction(5000, (typed): string => {
  const meant = isRight(typed)
    ? typed
    : listCorrections(typed)
        .map(all => all.filter(word => !isSameWord(word, typed) && rateCorrection(word) > 1))
        .find(all => all.length)
        ?.reduce((best, one) => (rateCorrection(one) > rateCorrection(best) ? one : best));
  return meant ?? typed;
});

const isRight = (word: string) =>
  isFunctionWord(word) ||
  isKnownWord(word) ||
  isEnglishWord(word) ||
  (isIgnorableWord(word) && !/(?:ing|ed)$/.test(word)) ||
  // An adjective is spelled correctly if the dictionary has its noun, such as "sweat" for "sweaty".
  rateCorrection(word.replace(/(?:y|ish|less|like|ful|ly|ers?|ness|able)$/, '')) > 1;

const LETTERS = [...'abcdefghijklmnopqrstuvwxyz'];

/** The most likely corrections come first. */
function listCorrections(typed: string): string[][] {
  // The first part has at least one letter, so insertions, swaps and deletions leave the first
  // letter in place. The second part is empty at the last cut.
  const cuts = [...typed].map((_, i) => [typed.slice(0, i + 1), typed.slice(i + 1)] as const);
  const doubled = cuts.flatMap(([start, end]) => [
    start + start.at(-1) + end,
    ...(start.at(-1) === end[0] ? [start + end.slice(1)] : []),
  ]);
  const vowels = cuts.flatMap(([start, end]) =>
    /[aeiou]$/.test(start) ? [...'aeiou'].map(letter => start.slice(0, -1) + letter + end) : [],
  );
  // "Recieve" becomes "receive". Without such a pair this is the typed word itself, which rates 0
  // and drops out.
  const crossed = typed.replace(/ie|ei/, found => found[1]! + found[0]!);
  // "Tabel" is cut into "tab" and "el", which gives "table".
  const swapped = cuts.flatMap(([start, end]) => (end.length > 1 ? start + end[1] + end[0] + end.slice(2) : []));
  // In short words, characters are only swapped or doubled, because replacing one often gives another valid word.
  if (typed.length < 5) return [[crossed], doubled, swapped];
  const longer = cuts.flatMap(([start, end]) => LETTERS.map(letter => start + letter + end));
  const shorter = cuts.flatMap(([start, end]) => (end ? start + end.slice(1) : []));
  // Replacing any letter yields so many words that just people are accepted, and just for six
  // letters or more.
  const others =
    typed.length > 5
      ? cuts.flatMap(([start, end]) => LETTERS.map(letter => start.slice(0, -1) + letter + end)).filter(isPersonNoun)
      : [];
  return [
    [crossed],
    [...correctDoubledLetters(typed)],
    // Corrects endings that sound alike, as in "burgler" and "docter".
    ...(/[aeo]r$/.test(typed) ? [[...'aeo'].map(vowel => `${typed.slice(0, -2)}${vowel}r`).filter(isSomebody)] : []),
    doubled,
    swapped,
    vowels.filter(word => isKnownNoun(word) && !isPersonNoun(word)),
    [...longer, ...shorter].filter(isKnownNoun),
    longer,
    shorter,
    others,
  ];
}

const isSomebody = (word: string) =>
  isPersonNoun(word) || findWordMeanings(word).some(({ field }) => field === 'person');

const single = (word: string) => word.replace(/(.)\1/g, '$1');
let drawn: Map<string, string> | undefined;
/**
 * Compares words with their double letters reduced: "baloon" and "balloon" both give "balon". The
 * map is built on first use; where two words share a key, the later one wins, so people come
 * before things.
 */
function correctDoubledLetters(typed: string): string[] {
  drawn ??= new Map([...thingByWord.keys(), ...personKindByWord.keys()].map(word => [single(word), word]));
  const one = drawn.get(single(typed));
  const many = /s$/.test(typed) && drawn.get(single(typed.slice(0, -1)));
  return one ? [one] : many ? [`${many}s`] : [];
}

const isSameWord = (one: string, other: string) => one === `${other}s` || other === `${one}s`;

/**
 * The bonus of 50 lifts nouns that the artist knows above rare words. A word that is in neither
 * list rates 0 and is not proposed.
 */
const rateCorrection = (word: string) =>
  isFunctionWord(word)
    ? 50
    : isEnglishWord(word)
      ? Object.values(wordClassFrequenciesOf(word)).reduce((sum, one) => sum + one, isKnownNoun(word) ? 50 : 0)
      : 0;
