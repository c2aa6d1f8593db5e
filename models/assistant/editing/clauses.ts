/*
 * Cuts a sentence at its commas and conjunctions and finds out what role each piece plays. For a
 * piece, verbAt guesses the position of the verb from word lists and word endings, and partOf
 * turns that position into a kind and a character range. Other editing code can then drop or
 * rewrite pieces and put them together again with joined. joinWithCorrectArticle is independent of
 * this and repairs "a" or "an" where two strings meet.
 */
import { baseFormsOfIrregularVerbs } from '../../language/inflect';
import { chooseIndefiniteArticle } from '../../language/pronouns';
import { isNoun } from '../../storyteller/reading/nouns';
import { isVerb } from '../../storyteller/reading/verbs';

/**
 * Kind of a sentence part: "she has a limp" (clause), "hates rain" (deed), "with grey eyes" (tail) or "a scar" (thing).
 */
type Kind = 'clause' | 'deed' | 'tail' | 'thing';

export interface SentencePart {
  /** The connector to the previous part, such as ", " or " and ". */
  joint: string;
  text: string;
  kind: Kind;
  /** Start and end of the verb within `text`. */
  verb?: [from: number, to: number];
}

/**
 * The outer group captures the connector, so split keeps it: pieces has texts at even indexes and
 * connectors at odd ones.
 */
const JOINT = /((?:,|;| [–—])? (?:and|but|or|yet|while|though|although) (?!so on)|, |; | [–—] )/;
const AUXILIARY =
  /^(?:is|are|am|was|were|has|have|had|does|do|did|can|could|will|would|must|may|might|should|isn't|aren't|wasn't|hasn't|haven't|doesn't|don't|didn't|can't|cannot|won't|wouldn't|couldn't|never)$/;
const PRONOUN = /^(?:she|he|they|i|you|it|we|there|nobody|everybody|everyone|somebody|people)(?:'(?:s|re|ve|d|m|ll))?$/;
const OWNER = /^(?:her|his|their|my|your|the|an?|some|no|one|two|three|both|all|each|every)$/;
const TAIL =
  /^(?:with|without|who|which|that|whose|whom|from|in|on|at|by|of|for|since|after|before|because|as|when|where|if|until|during|under|above|near|behind|to|into|wearing|carrying|called|named)$/;
const ADVERB = /^(?:always|often|sometimes|only|still|once|just|really|also|rarely|seldom|usually|[a-z]{3,20}ly)$/;
const NOUNS_LIKE_VERBS =
  /^(?:eyes|hands|scars|freckles|glasses|watches|boots|gloves|shoes|braids|curls|horns|wings|books|rings|tattoos|dimples|earrings|wrinkles|spots|marks|claws|nails|lips|stamps|maps|notes|songs|crowds)$/;

const small = (word: string) =>
  word
    .toLowerCase()
    .replace(/’/g, "'")
    .replace(/[^\p{L}'-]/gu, '');

/**
 * A word that isVerb knows is not enough: it must also end in "s" or "ed" or be in
 * baseFormsOfIrregularVerbs. A plain regular form such as "walk" is therefore rejected, while a
 * final "ss" doesn't count as an ending.
 */
function isVerbForm(word: string) {
  if (AUXILIARY.test(word)) return true;
  if (!isVerb(word) && !(word.length > 4 && /[^s]s$|ed$/.test(word) && isVerb(word.replace(/(?:e[sd]|s|d)$/, '')))) {
    return false;
  }
  return baseFormsOfIrregularVerbs.has(word) || /(?<!s)s$|ed$/.test(word);
}

/**
 * Returns the index of the verb in the cleaned words, or -1 if there is none.
 */
function verbAt(words: readonly string[]): number {
  const [first = '', second = ''] = words;
  if (TAIL.test(first)) return -1;
  if (PRONOUN.test(first)) {
    // In "she's tired" the verb is inside the pronoun, so index 0 stands for both.
    if (first.includes("'")) return 0;
    return words.findIndex((word, i) => i > 0 && !ADVERB.test(word));
  }
  const starts = ADVERB.test(first) && first !== 'only' ? 1 : 0;
  // "scars on his face" is a thing although "scars" could be a verb; a word from this list is a
  // noun if it stands alone or before "like" or a TAIL word.
  const isThing =
    NOUNS_LIKE_VERBS.test(words[starts] ?? '') &&
    (words.length < starts + 2 || /^like$/.test(words[starts + 1] ?? '') || TAIL.test(words[starts + 1] ?? ''));
  if (isVerbForm(words[starts] ?? '') && !isThing && !(starts === 0 && isNoun(first))) return starts;
  const isOwned = OWNER.test(first);
  const isLoose = /^(?:an?|some|no|one|two|three)$/.test(first);
  // After an owner the search starts at 2, because word 1 is its noun: "her eyes are green" gives
  // 2. It stops after the ninth word.
  for (let i = isOwned ? 2 : 1; i < Math.min(words.length, 9); i++) {
    const word = words[i]!;
    // In "a man who is tired" the verb belongs to the man, so the piece stays a thing.
    if (isLoose && TAIL.test(word)) return -1;
    if (AUXILIARY.test(word) && word !== 'never') return i;
    if (isLoose || TAIL.test(words[i - 1]!) || OWNER.test(words[i - 1]!)) continue;
    if (isVerbForm(word) && !NOUNS_LIKE_VERBS.test(word) && second) return i;
  }
  return -1;
}

function partOf(text: string, joint: string, isName: boolean): SentencePart {
  const found = [...text.matchAll(/\S+/g)];
  const words = found.map(([word]) => small(word));
  const at = verbAt(words);
  const first = found[0]?.[0] ?? '';
  // The first piece may start with a name in any spelling; later pieces need a pronoun, an owner
  // or a capital letter to count as having a subject.
  const isSomebody = isName || PRONOUN.test(words[0] ?? '') || OWNER.test(words[0] ?? '') || /^\p{Lu}/u.test(first);
  const word = found[at];
  if (!word || (at > 0 && !isSomebody && !ADVERB.test(words[0]!))) {
    return { joint, text, kind: TAIL.test(words[0] ?? '') ? 'tail' : 'thing' };
  }
  // "often walks" has its verb at 1 but no subject, so it is a deed; "she's tired" has it at 0 and
  // is still a clause.
  const isDeed = at === 0 ? !PRONOUN.test(words[0]!) : ADVERB.test(words[0]!);
  return { joint, text, kind: isDeed ? 'deed' : 'clause', verb: [word.index, word.index + word[0].length] };
}

/** Splits a sentence into its parts: "She has grey eyes and a limp" gives "She has grey eyes" and "a limp". */
export function splitSentenceIntoParts(sentence: string): SentencePart[] {
  const pieces = sentence.split(JOINT);
  const parts: SentencePart[] = [];
  for (let i = 0; i < pieces.length; i += 2) {
    parts.push(partOf(pieces[i]!, i ? pieces[i - 1]! : '', i === 0));
  }
  return parts;
}

/**
 * The connector of the first part is left out, so parts can be removed from the front without
 * leaving a stray ", ".
 */
export const joined = (parts: readonly SentencePart[]) =>
  parts.map(({ joint, text }, i) => (i ? joint : '') + text).join('');

export function joinWithCorrectArticle(before: string, after: string): string {
  // article includes the space, own doesn't. "is a " before "old" is cut to "is " and gets "a",
  // then the "n" of the fitting article, so a capital "A" survives.
  const [article, own = ''] = /(?<!\p{L})(an?) $/iu.exec(before) ?? [];
  if (!article || !/^\p{L}/u.test(after)) return before + after;
  const fitting = chooseIndefiniteArticle(after);
  return `${before.slice(0, -article.length)}${own.charAt(0)}${fitting.slice(1)} ${after}`;
}
