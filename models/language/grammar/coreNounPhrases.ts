/*
 * Reads a noun phrase one word at a time and returns the places where it could end, with a cost
 * that is higher the less likely the reading is. Each partial parse carries the noun so far and a
 * stage, and coreOn offers the ways the next word can continue it: as a beginning, as a word
 * before the noun, or as a noun or name. Alternatives are built as copies, so one reading never
 * changes another. Phrases that have not yet reached a noun, name or pronoun are dropped, and the
 * rest pay once more for poor agreement between article, count and noun.
 */
import { numbers } from '../numbers';
import { categorizeNounWord, isAlive, isCompoundTerm, isFood, isNounForMovingThing } from './nounKinds';
import {
  extendParse,
  findPossibleWordClass,
  isOneOfWords,
  type PartialParse,
  type PossibleParse,
  type SentenceParser,
} from './sentenceParser';
import type { NounPhrase } from './tree';
import { objectUsageOfVerb } from './verbObjectUsage';
import { FILM_TERMS } from './videoWords';
import type { WordToken } from './words';

/** Finds noun phrases up to their noun, such as "the old lighthouse keeper", "Captain Osei" or "her". */
export const parseCoreNounPhrasesAt = ({ words }: SentenceParser, from: number): PossibleParse<NounPhrase>[] =>
  extendParse({ at: from, cost: 0, stage: NOTHING, noun: empty(from) }, step => coreOn(words, step), words.length)
    .filter(({ stage }) => stage >= NAMED)
    .map(({ at, cost, noun }) => ({ to: at, cost: cost + getNounPhraseCost(noun), it: { ...noun, to: at } }));

/**
 * Stages are compared by size, so their order matters: below NAMED the phrase still lacks a noun
 * and can't be returned. While the phrase grows, `at` is the next unread word and `noun.to` is not
 * yet up to date.
 */
interface Core extends PartialParse {
  noun: NounPhrase;
}

/** Last part that was read of a noun phrase: article, number, adjective, noun or name. It decides what can follow. */
const [NOTHING, LED, COUNTED, DESCRIBED, NAMED, CALLED, CLOSED] = [0, 1, 2, 3, 10, 11, 12];

/**
 * Also starts the phrase after a possessor. That phrase keeps the possessor's `from`, so that it
 * covers the owner's words too.
 */
const empty = (from: number): NounPhrase => ({
  from,
  to: from,
  qualities: [],
  words: [],
  isMany: false,
  leads: [],
  deeds: [],
});

type Add = (stage: number, more: number, changed: Partial<NounPhrase>) => void;

/**
 * Returns one longer parse for each way to read the next word, or none at the end of the text. The
 * readers below don't exclude each other, so a word that is both adjective and noun gives several
 * results, and the cost decides between them later.
 */
function coreOn(words: readonly WordToken[], core: Core): Core[] {
  const { at, cost, stage, noun } = core;
  const word = words[at];
  if (!word) return [];
  const found: Core[] = [];
  const add: Add = (stage, more, changed) =>
    found.push({ at: at + 1, cost: cost + more, stage, noun: { ...noun, ...changed } });
  readPhraseBeginning(word, core, add);
  // After a noun, only more nouns, a name, a number in digits or a possessive ending can follow,
  // so adjectives and counts stop here.
  if (stage < NAMED) readWordsBeforeNoun(words, core, add);
  name(words, core, add);
  if (stage >= NAMED && isOneOfWords(word, "'s", "'", '’'))
    found.push({ at: at + 1, cost, stage: LED, noun: { ...empty(noun.from), whose: { ...noun, to: at } } });
  // The apostrophe may be missing, as in "the dragons nose".
  if (stage === NAMED && noun.isMany && !noun.count && findPossibleWordClass(word, 'noun') && noun.words.length === 1) {
    // In "the kings neck", "kings" becomes a single owner for 1.7, while the compound reading
    // below pays 2.5 for an uncounted plural before a noun. No apostrophe takes up a word here, so
    // the current word must be read as the owned noun at once.
    const whose = { ...noun, isMany: false, to: at };
    const led: Core = { at, cost: cost + 1.7, stage: LED, noun: { ...empty(noun.from), whose } };
    name(words, led, (stage, more, changed) =>
      found.push({ at: at + 1, cost: led.cost + more, stage, noun: { ...led.noun, ...changed } }),
    );
  }
  return found;
}

/**
 * Reads a pronoun, an article or a possessive. A pronoun closes the phrase, and only a possessive
 * ending can still follow it. "Who", "that" and "this" cost 2, so cheaper readings of these words
 * win.
 */
function readPhraseBeginning(word: WordToken, { stage, noun }: Core, add: Add) {
  const pronoun = findPossibleWordClass(word, 'pronoun');
  if (stage === NOTHING && pronoun)
    add(CLOSED, /^(?:who|that|this)$/.test(word.word) ? 2 : 0, { pronoun: word.word, isMany: Boolean(pronoun.isMany) });
  // A second beginning is allowed after words such as "all" or "both". In "all the", the later
  // article replaces the first; in "all his", both are kept, because possessives have their own
  // field.
  if (stage === NOTHING || (stage === LED && /^(?:all|both|half|such|what|most)$/.test(noun.article ?? ''))) {
    if (findPossibleWordClass(word, 'article')) {
      // Phrases such as "a couple of" are a single word token here. That one gives the count 2,
      // and "lots of" or "several" give "many".
      const count =
        word.word === 'a couple of' ? 2 : /\b(?:lots? of|many|several|few)$/.test(word.word) ? 'many' : undefined;
      add(LED, 0, {
        article: word.word,
        count,
        isMany: count !== undefined || /^(?:these|those|all|both)$/.test(word.word),
      });
    }
    if (findPossibleWordClass(word, 'possessive')) add(LED, 0, { possessive: word.word });
  }
}

/**
 * Matches endings, so "tallest" fits through "est". Such adjectives stand without a noun more
 * easily, as in "the last".
 */
const SUPERLATIVE = /(?:est|most|first|second|third|last|next|other|same|former|latter)$/;

/**
 * Adds the counts and descriptions that stand before a noun. Some words are also offered as the
 * noun itself, because "two" or "the tallest" can be a whole phrase. The caller has made sure that
 * the word at `at` exists.
 */
function readWordsBeforeNoun(words: readonly WordToken[], { at, stage, noun }: Core, add: Add) {
  const word = words[at]!;
  const next = words[at + 1];
  const qualities = [...noun.qualities, word.word];
  if (findPossibleWordClass(word, 'number') && stage !== DESCRIBED) {
    // The count so far is passed on so that "two dozen" becomes 2 × 12 = 24.
    const count = countOf(word.word, noun.count);
    add(COUNTED, stage === LED && noun.article === 'a' && count === 1 ? 3 : 0, { count, isMany: count !== 1 });
    // Cost of a number that stands for the noun itself: 1 in "two of them", 0.8 after a
    // preposition, 2.5 for most others. In "one lit window", stopping after "one" costs 1.5 + 2 =
    // 3.5, which favours reading on to "window".
    const costWithoutNoun = isOneOfWords(next, 'of')
      ? 1
      : findPossibleWordClass(words[at - 1], 'lead') || stage === COUNTED
        ? 0.8
        : word.word === 'one'
          ? 1.5
          : 2.5;
    // In "one lit window", "lit" is an adjective.
    const isLit = next?.readings.some(({ form }) => form === 'done') && findPossibleWordClass(words[at + 2], 'noun');
    add(NAMED, costWithoutNoun + (isLit ? 2 : 0), { count, isMany: count !== 1, words: [word.word] });
  }
  // After an adjective, "one" is not a count but stands for a noun, as in "the red one". The
  // number branch above skips this stage for that reason.
  if (isOneOfWords(word, 'one', 'ones') && stage === DESCRIBED)
    add(NAMED, 0.2, { words: ['one'], isMany: word.word === 'ones' });
  const adjective = findPossibleWordClass(word, 'adjective');
  if (adjective) {
    add(DESCRIBED, /ing$/.test(word.word) ? Math.min(adjective.cost, 1.2) : adjective.cost, { qualities });
    // The adjective may be the noun, as in "the poor" (3) or "the tallest" (1). A possible noun
    // after it adds 1.5, so in "the last train" stopping at "last" costs 2.5.
    if (stage !== NOTHING && (noun.article === 'the' || noun.possessive))
      add(NAMED, (SUPERLATIVE.test(word.word) ? 1 : 3) + (findPossibleWordClass(next, 'noun') ? 1.5 : 0), {
        words: [word.word],
      });
  }
  // Participles can describe a noun. Inside a phrase or after a preposition this costs a flat 0.8,
  // but at the very start the word may well be the main verb, so the cost then depends on the
  // verb.
  for (const { is, form, base, cost } of word.readings)
    if (is === 'verb' && (form === 'doing' || form === 'done') && base !== 'be' && base !== 'have')
      add(
        DESCRIBED,
        cost +
          (stage > NOTHING || findPossibleWordClass(words[at - 1], 'lead')
            ? 0.8
            : getVerbAsAdjectiveCost(base, form, next)),
        {
          qualities,
        },
      );
  // A colour can replace the noun, as in "a woman in red".
  if (
    adjective &&
    stage === NOTHING &&
    isOneOfWords(words[at - 1], 'in') &&
    !(next && findPossibleWordClass(next, 'noun'))
  )
    add(NAMED, 0.3, { words: [word.word] });
  const adverb = findPossibleWordClass(word, 'adverb');
  const leadsOn =
    next &&
    (findPossibleWordClass(next, 'adjective') ||
      findPossibleWordClass(next, 'adverb') ||
      next.readings.some(({ form }) => form === 'done'));
  // In "a very old man", "very" is skipped for 0.4 and not stored. It needs a phrase that has
  // already begun and a word after it that can carry on the description.
  if (adverb && leadsOn && stage !== NOTHING) add(DESCRIBED, adverb.cost + 0.4, {});
  if (
    stage === DESCRIBED &&
    isOneOfWords(word, ',', 'and', 'but') &&
    next &&
    (findPossibleWordClass(next, 'adjective') || findPossibleWordClass(next, 'adverb'))
  )
    add(DESCRIBED, 0.8, {});
}

/**
 * An "-ing" verb that usually takes an object costs 2.6, because the noun after it is probably
 * that object, as in "carrying boxes". One that seldom does costs 1, as in "falling leaves". Verbs
 * without usage data are treated like the first group.
 */
const getVerbAsAdjectiveCost = (verb: string, form: string, next: WordToken | undefined) =>
  FILM_TERMS.has(next?.word ?? '')
    ? 0
    : form === 'done'
      ? 1
      : (objectUsageOfVerb(verb)?.withObject ?? 1) > 0.5
        ? 2.6
        : 1;

/**
 * Reads the word as a noun, a name or a closing number. It looks at the word before and after, and
 * can also turn a noun that was already read into part of an adjective, which empties `words`
 * again.
 */
function name(words: readonly WordToken[], { at, stage, noun }: Core, add: Add) {
  const [word, next] = [words[at]!, words[at + 1]];
  const isLed = findPossibleWordClass(words[at - 1], 'lead') !== undefined;
  const before = noun.words.at(-1);
  if (stage <= NAMED && noun.words.length < 4)
    for (const one of word.readings)
      if (one.is === 'noun') {
        const isOne = before !== undefined && isCompoundTerm(`${before} ${one.base}`);
        // Cost of joining two nouns. A known compound gets a bonus of 0.5, while an uncounted
        // plural in front costs 2.5, since compounds rarely begin with one.
        const joint =
          before === undefined
            ? 0
            : isOne
              ? -0.5
              : noun.isMany && !noun.count
                ? 2.5
                : categorizeNounWord(before) === 'time'
                  ? 0.2
                  : 1;
        // If the word can be a verb, the noun before it may be its subject, as in "the robot waters a flower".
        const isDeed = word.readings.some(({ form }) => form === 'does' || form === 'doing');
        // Raises the cost where noun plus verb is the better guess. If "robot" counts as a moving
        // thing, reading "robot waters" as one compound costs 2.5 more.
        const lend = before === undefined || isOne || !isDeed ? 0 : isNounForMovingThing(before) ? 2.5 : 0.5;
        // Maximum cost (unlikelihood) at which the word is still read as a noun, as in "autumn leaves".
        const max =
          before === undefined
            ? noun.possessive &&
              categorizeNounWord(one.base) === 'part' &&
              (one.base !== 'back' || findPossibleWordClass(words[noun.from - 1], 'lead'))
              ? 0
              : isLed
                ? 1.5
                : 9
            : categorizeNounWord(before) === 'time'
              ? 0.8
              : 1.5;
        // With "autumn" as a time that doesn't move, a "leaves" of noun cost 4 is capped at 0.8,
        // then gets 0.2 for joining and 0.5 as a possible verb: 1.5 in all. The base form is
        // stored, and the last noun decides whether the phrase is plural.
        add(NAMED, Math.min(one.cost, max) + joint + lend, {
          words: [...noun.words, one.base],
          isMany: Boolean(one.isMany),
        });
      }
  // Some compounds have their own meaning: a hot dog is not a dog.
  const own = findPossibleWordClass(next, 'noun')?.base;
  // "Hot" is stored as the first noun word instead of a quality, so the next step can join "dog"
  // to it and the whole is looked up as one term.
  if (stage < NAMED && findPossibleWordClass(word, 'adjective') && own && isAlive(categorizeNounWord(own)))
    if (isFood(`${word.word} ${own}`)) add(NAMED, 0, { words: [word.word] });
  // A noun and a participle can form an adjective, as in "a heart shaped cloud".
  if (
    stage === NAMED &&
    noun.words.length === 1 &&
    findPossibleWordClass(next, 'noun') &&
    word.readings.some(({ form }) => form === 'done')
  )
    add(DESCRIBED, 0.9, { qualities: [...noun.qualities, `${before} ${word.word}`], words: [] });
  // In a compound such as "sewing machine", the "-ing" word is the first noun, not an action or a
  // description.
  if (stage < NAMED && next && /ing$/.test(word.word) && isCompoundTerm(`${word.word} ${next.word}`))
    add(NAMED, 0, { words: [word.word], isMany: false });
  const given = findPossibleWordClass(word, 'name');
  if (given && (stage === NOTHING || stage === NAMED || stage === CALLED || (stage === DESCRIBED && !noun.article))) {
    // Only a noun for someone alive can be a title. Any other noun directly before a name costs 2
    // more.
    const isTitle = stage === NAMED && isAlive(categorizeNounWord(before ?? ''));
    // A title belongs to the name after it, as in "Miss Pettigrew"; other nouns don't, as in "my hero Zax".
    const title = words[at - 1];
    // A title joins the name only if it has a capital: "Captain Brandt" is stored whole, while
    // "captain" also stays in `words`. Further names are appended to the ones before.
    const first = isTitle && title?.isCapital ? `${title.text} ${word.text}` : word.text;
    const called = noun.called ? `${noun.called} ${word.text}` : first;
    add(CALLED, given.cost + (stage === NAMED && !isTitle ? 2 : 0), { called });
  }
  // Accepts digits after a noun, as in "room 12", and ends the phrase. The number itself is not
  // kept.
  if (stage === NAMED && /^\d+$/.test(word.word)) add(CLOSED, 0.3, {});
}

/**
 * Digits up to 20 keep their value, and 21 already becomes "many". For number words, the position
 * in the list is the value, and words that are not in it count as "many".
 */
function countOf(word: string, before?: number | 'many'): number | 'many' {
  if (/^\d+$/.test(word)) return Number(word) > 20 ? 'many' : Number(word);
  if (word === 'dozen' && before !== 'many') return 12 * (before ?? 1);
  const at = numbers.indexOf(word);
  return at < 0 ? 'many' : at;
}

/**
 * Judges the finished phrase, because agreement is known only then: "a dogs" costs 4, "two dog" 3
 * and a bare "dog" 0.8, while "dogs" is free. A count lifts the first penalty, so "every two
 * hours" is fine. The checks return at the first match, so pronouns and film terms skip the rest.
 */
function getNounPhraseCost({ article, possessive, whose, count, isMany, called, pronoun, words }: NounPhrase): number {
  if (pronoun) return 0;
  if (FILM_TERMS.has(words.at(-1) ?? '')) return 0;
  if (called && !words.length) return article ? 1.5 : 0;
  if (/^(?:an?|this|that|every|each|another)$/.test(article ?? '') && isMany && !count) return 4;
  if (typeof count === 'number' && count > 1 && !isMany) return 3;
  return article || possessive || whose || count || isMany || called ? 0 : 0.8;
}
