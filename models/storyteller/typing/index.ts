/*
 * Corrects slips in a typed message while leaving known words and names alone. Pattern
 * replacements run over the text first, then each word is handled in turn: abbreviations are
 * expanded, words that commonnessIn accepts stay, and findCorrection scores candidates from the
 * character names and the story lexicon for the others. The corrected form of one word is context
 * for the next, so the order from left to right matters. Confused words are replaced last, after
 * their neighbours have been corrected.
 */
import { wordFrequencyOf } from '../../language/wordClasses';
import { isKnownAbbreviation } from '../reading';
import { getLexicon, type Lexicon } from './lexicon';
import {
  abbreviationExpansions,
  confusedWordCorrections,
  idkBeforeStatementPattern,
  letterYForWhyPattern,
  slang,
} from './shortForms';
import { PHONETIC_SPELLING_COST, phoneticFormOf, typingErrorCost } from './typingErrorCost';

/** Words of the story that are not in the dictionary. */
interface StoryVocabulary {
  /** Names of the characters, in lowercase. */
  names: ReadonlySet<string>;
  /**
   * May be built on first access, as the getter in withoutSlips does, so it is read only after the
   * cheaper checks have failed.
   */
  words: ReadonlySet<string>;
}

const MAX_CORRECTED_CHARACTERS = 4000;
const MAX_SOUGHT = 16;

/** Existing words, names, numbers and words with more than one error stay unchanged. */
export function correctTypingErrors(
  typedText: string,
  storyVocabulary: StoryVocabulary,
  known: () => Lexicon = getLexicon,
): string {
  // Counts the words looked up, corrected or not; after 16, abbreviations are still expanded but
  // other words stay as typed.
  let sought = 0;
  let last = '';
  const isLoud = !/\p{Ll}/u.test(typedText);
  const read = typedText.slice(0, MAX_CORRECTED_CHARACTERS);
  const meant = read
    .replace(idkBeforeStatementPattern, () => "I don't know. ")
    .replace(letterYForWhyPattern, (_, start: string) => `${start}why`)
    .replace(WORD, (word, at: number, fullText: string) => {
      const before = last;
      last = plain(word);
      const short = storyVocabulary.names.has(last) ? undefined : abbreviationExpansions[last];
      if (short) return restoreCapitals(short, word);
      const lead = fullText.slice(Math.max(0, at - 12), at);
      if (!/^[a-z'’]{3,20}$/i.test(word) || sought === MAX_SOUGHT || wordsBeforeName.test(lead)) return word;
      const commonness = commonnessIn(last, storyVocabulary, known);
      if (commonness === 'common') return word;
      sought++;
      const isName = !isLoud && /^\p{Lu}/u.test(word) && !/(?:^|[.!?:"“*\n] *)$/.test(lead);
      const next = plain(/^ ([\p{L}'’]+)/u.exec(fullText.slice(at + word.length, at + word.length + 20))?.[1] ?? '');
      const meant = findCorrection(
        last,
        { before, next, isName, isRare: commonness === 'rare' },
        storyVocabulary,
        known(),
      );
      if (!meant) return word;
      last = meant;
      return restoreCapitals(meant, word);
    });
  // In "trun of the light", "trun" must be "turn" before the pattern for "of" can match and give
  // "off".
  return (
    confusedWordCorrections.reduce((result, [word, right]) => result.replace(word, () => right), meant) +
    typedText.slice(MAX_CORRECTED_CHARACTERS)
  );
}

const WORD = /(?<![\p{L}\p{N}@#/_.-])[\p{L}\p{N}]+(?:['’]\p{L}+)*(?![\p{L}\p{N}@/_]|[.-]\p{L})/gu;

const plain = (word: string) => word.toLowerCase().replaceAll('’', "'");

const restoreCapitals = (meant: string, word: string) =>
  /^\p{Lu}{2,}$/u.test(word)
    ? meant.toUpperCase()
    : /^\p{Lu}/u.test(word)
      ? meant.replace(/^./, letter => letter.toUpperCase())
      : meant;

const wordsBeforeName = /\b(?:named|called|name is|name['’]s|mr|mrs|miss|dr)\.? $/i;

interface Place {
  before: string;
  next: string;
  isName: boolean;
  isRare: boolean;
}

function findCorrection(
  word: string,
  { before, next, isName, isRare }: Place,
  storyVocabulary: StoryVocabulary,
  known: Lexicon,
) {
  const { counts, byLetter, bySound, together } = known;
  // Letters typed three times or more are cut to two and to one, and the more frequent known word
  // wins: "helllo" gives "hello". No other candidate is tried.
  if (/(.)\1\1/.test(word))
    return [word.replace(/(.)\1{2,}/g, '$1$1'), word.replace(/(.)\1{2,}/g, '$1')]
      .filter(one => counts.has(one))
      .sort((one, other) => counts.get(other)! - counts.get(one)!)[0];
  const max = maxFor(word.length);
  let best: { word: string; score: number } | undefined;
  // The highest score wins, and on a tie the earlier candidate stays. A slip of cost 1 takes off
  // 3.5 points, as much as a count about 1,100 times higher gains, because 0.5 × ln(1,100) is 3.5.
  const weigh = (one: string, cost: number, count = counts.get(one)!) => {
    if (cost > max) return;
    const beside = Math.log(1 + together(before, one)) + Math.log(1 + together(one, next));
    const first = one[0] === word[0] || cost === PHONETIC_SPELLING_COST ? 0 : WRONG_FIRST_LETTER_COST;
    const score =
      Math.log(count + 1) * FREQUENCY_WEIGHT +
      beside * BESIDE +
      (storyVocabulary.words.has(one) ? NEARBY : 0) -
      (cost + first) * SLIP;
    if (!best || score > best.score) best = { word: one, score };
  };
  for (const name of storyVocabulary.names)
    if (name.length > 3) weigh(name, typingErrorCost(word, name, max), ASSUMED_NAME_FREQUENCY);
  // A capital inside a sentence marks a name, which may only become a name of the story; otherwise
  // "Jhon" could turn into a dictionary word.
  if (isName) return best?.word;
  // For "waht", words with "w" or "a" among their first two letters are tried, so a wrong or
  // swapped first letter can be found without going through the whole lexicon.
  for (const letter of new Set(word.slice(0, 2)))
    for (const one of byLetter.get(letter) ?? [])
      if (Math.abs(one.length - word.length) < 3) weigh(one, typingErrorCost(word, one, max));
  for (const one of bySound.get(phoneticFormOf(word)) ?? []) weigh(one, PHONETIC_SPELLING_COST);
  // A rare but existing word gives way only to a clearly better one, and is never split.
  if (best) return !isRare || best.score > MIN_ADVANTAGE_OVER_RARE_WORD ? best.word : undefined;
  return isRare ? undefined : insertMissingSpace(word, known);
}

/**
 * Both parts need at least two letters, and the first fitting split from the left wins: "openthe"
 * gives "open the" if that pair has been counted more than once.
 */
function insertMissingSpace(word: string, { counts, together }: Lexicon): string | undefined {
  for (let at = 2; at < word.length - 1; at++) {
    const [first, next] = [word.slice(0, at), word.slice(at)];
    if ((counts.get(first) ?? 0) >= COMMON && (counts.get(next) ?? 0) >= COMMON && together(first, next) > 1)
      return `${first} ${next}`;
  }
  return undefined;
}

/** The dictionary alone is not enough, because it contains almost every short combination of letters. */
function commonnessIn(
  word: string,
  storyVocabulary: StoryVocabulary,
  known: () => Lexicon,
): ReturnType<typeof wordFrequencyOf> {
  const { names } = storyVocabulary;
  // Names may have an "s" without an apostrophe: "Neds hand" means Ned's hand.
  const forms = [word, word.replace(/'s?$/, ''), word.replace(/s$/, '')];
  if (forms.some(one => names.has(one))) return 'common';
  if (wordsMissingInDictionary.has(word) || shortened.test(word) || slang.has(word) || isKnownAbbreviation(word))
    return 'common';
  // The beginning of a name is no spelling mistake: "Viv" is short for Vivian.
  if ([...names].some(name => name.startsWith(word))) return 'common';
  const found = forms.map(wordFrequencyOf);
  // The stories' words are loaded only for rare words, because that takes time.
  if (found.includes('common') || forms.some(one => storyVocabulary.words.has(one) || known().counts.has(one)))
    return 'common';
  // Undefined, when no form is known, lets findCorrection also try a missing space.
  return found.find(Boolean);
}

const wordsMissingInDictionary = new Set(
  'the and for you him his her hers its our ours your yours their theirs them they she this that these those with from into onto upon off over under than what when where which who whom whose why how because although though until unless since while whether whoever whatever wherever against among toward towards during without within beside besides behind between myself yourself himself herself itself ourselves themselves somebody something someone anybody anything anyone everybody everything everyone nobody would could should shall might must thee thou thy thine'.split(
    ' ',
  ),
);
const shortened =
  /^(?:[a-z]+n't|(?:i|you|he|she|it|we|they|that|there|here|who|what|where|how|let)'(?:m|re|ve|ll|d|s))$/;

/**
 * Three letters allow a missing letter (1) but not a neighbouring key (1.2); from eight letters
 * on, even two missing letters (2) fit below 2.3.
 */
const maxFor = (length: number) => (length < 4 ? 1.1 : length < 6 ? 1.2 : length < 8 ? 1.5 : 2.3);

const FREQUENCY_WEIGHT = 0.5;
const BESIDE = 0.6;
const NEARBY = 0.7;
const SLIP = 3.5;
const WRONG_FIRST_LETTER_COST = 0.4;
const MIN_ADVANTAGE_OVER_RARE_WORD = 2.8;
const COMMON = 100;
const ASSUMED_NAME_FREQUENCY = 200;
