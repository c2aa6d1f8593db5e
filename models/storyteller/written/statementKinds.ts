/*
 * Sorts the author's sentences by whether and when they may be told, using the label above a
 * sentence as well as its wording. kindOfStatement tries the patterns in a fixed order, and the
 * first that fits decides. The word helpers at the end reduce a sentence to the words that carry
 * its topic, so that other code can compare it with a text. Labels are expected in lower case and
 * texts with typographic apostrophes, as splitAuthorText delivers them.
 */
import { baseFormsOfIrregularVerbs } from '../../language/inflect';
import { baseFormOf, isRelatedWord, isUnspecificWord, isVerb, meaningfulWordsOf } from '../reading';
import type { StoryTextSentence } from './statements';
import { isThirdPerson } from './verbForms';

type StatementKind =
  /** May be told at any time. */
  | 'open'
  /** Told to players who search for it or keep asking. */
  | 'secret'
  /** Describes how the story can end. */
  | 'ending'
  /** Instructions and rules, which are never told. */
  | 'direction';

const ofEnds = /\b(?:end|ends|endings?|finale|conclusion|decisions?|choices?)\b/;
/**
 * Tested against labels, not sentences. It has no i flag, so a label with capital letters would
 * slip through.
 */
const ofSecrets =
  /secret|truth|twist|hidden|spoiler|reveal|underneath|behind (?:it|everything|the scenes)|(?:nobody|no one|only you) knows?|(?:does|do)(?: not|n.t) know|really happened|solution|\bwho (?:did it|is (?:it|behind)|killed)|killer|murderer|culprit/;
const ofTelling =
  /\b(?:rules?|guidelines?|instructions?|tone|style|notes?|format|system|genre|reminders?|mechanics?|mood|pacing|dice|themes?|how to)\b/;

const dark =
  /\b(?:secret(?:ly|s)?|the truth|in truth|in reality|(?:nobody|no one)(?: else)? (?:knows|knew)|does(?: not|n’t) know|ha(?:s|ve)(?:n’t| not) told|pretend(?:s|ing)?|(?:is|are|was) (?:lying|responsible)|(?:is|are)(?: not|n’t) (?:really )?dead|lies (?:about|to)|lied|kill(?:s|ed|er)|murder(?:s|ed|er)?|pushed|poison(?:s|ed)?|stole|stolen|betray(?:s|ed)?|smuggl\p{L}+|does(?:n’t| not) (?:like to )?talk about|did it|culprit|framed|hid(?:es|den|ing)?|ashamed|traitor|blackmail\p{L}*|impostor|disguised?)\b/iu;

/**
 * Words such as “keep” or “never” count only at the start, where they are orders; the second half
 * of the pattern matches anywhere in the sentence.
 */
const instructionPattern =
  /^(?:(?:it|there|this|everything) should|(?:please |but |and )?(?:make|let|never|always|do not|don’t|keep|remember|use|describe|write|avoid|roll|show|focus|include|be sure|try to|respond|reply|stay|think of|play))\b|\b(?:should (?:often |always |never |not )?(?:feel|sound|seem|be (?:told|shown))|should(?:n’t| not| never| always| often)|must(?: not|n’t| never)|the (?:ai|narrator|storyteller|story|plot|tone|mood|game master|dm|gm|bot|genre|game|narration|pacing|style)|^(?:it|this) is an? [^.]*\b(?:romance|mystery|comedy|adventure|thriller|horror|tale|drama)|slow burn|slice of life|roleplay|rpg|as an ai|in character|the players?|(?:if|when) a player|\d+ hp|d\d+|rolls?|dice|repl(?:y|ies)|please|pls)\b/iu;

/**
 * “At the end of the road stands a mill.” is about a place, so “the end” doesn't count before
 * “of”.
 */
const endingPattern =
  /\b(?:can|could|may|might) (?:also |all )?end\b|\b(?:story|game|it|everything)(?: all)? ends\b|^(?:so |and |but )?(?:in|at) the (?:very )?end\b(?! of)|^finally\b/i;

export const isStoryEndingStatement = ({ text, label }: StoryTextSentence) =>
  ofEnds.test(label) || endingPattern.test(text);

/** Fragments such as "A silly fantasy heist!!" tell nothing. */
export const isSentence = (text: string) =>
  /\b(?:is|are|was|were|has|have|had|can|must|will|does|do|did)\b|n’t\b|\b(?:I|you|he|she|it|we|they|that|there|who|what|here)’\p{L}+/iu.test(
    text,
  ) ||
  text
    .replace(/[.,;:!?]/g, '')
    .split(' ')
    .slice(1)
    .some(
      (word, i, words) =>
        isPredicate(word) && !/^(?:the|an?|his|her|their|its|your|of|with|in|and|red|grey)$/i.test(words[i] ?? ''),
    );

const isPredicate = (word: string) =>
  baseFormsOfIrregularVerbs.has(word) ||
  /^(?:saw|put|quit|cut|hit|let|shut|cost|hurt)$/.test(word) ||
  isThirdPerson(word) ||
  (/ed$/.test(word) && isVerb(word));

/**
 * The second word guards against nouns that are also verbs: “Open the door” is an order, but “Rain
 * falls softly” isn't, because “falls” is not in the list.
 */
const isImperative = (text: string) => {
  const [verb = '', next = ''] = text.toLowerCase().split(' ');
  return (
    isVerb(verb) &&
    baseFormOf(verb) === verb &&
    /^(?:the|an?|your|his|her|into|in|out|up|down|for|to|it|them)$/.test(next)
  );
};

/** Whether the author marks secrets, so that everything else is public. */
export const hasAuthorMarkedSecrets = (all: readonly StoryTextSentence[]) =>
  all.some(({ label }) => ofSecrets.test(label));

/**
 * The order matters. An ending is recognized even under a heading for rules or secrets, and an
 * instruction beats a dark word: “Never say that Odo lied.” is a direction and stays untold, while
 * “Odo stole the bell.” is a secret. Under a heading for secrets, a sentence needs no dark word to
 * be one.
 */
export function kindOfStatement(one: StoryTextSentence): StatementKind {
  const { text, label } = one;
  if (isStoryEndingStatement(one)) return 'ending';
  if (ofTelling.test(label)) return 'direction';
  if (ofSecrets.test(label)) return instructionPattern.test(text) ? 'direction' : 'secret';
  if (instructionPattern.test(text) || isImperative(text)) return 'direction';
  return dark.test(text) ? 'secret' : 'open';
}

/**
 * Names are removed word by word: “Ada Hale” in the second argument drops both “ada” and “hale”.
 */
export function findMainWordsOfSentence(text: string, without: readonly string[] = []): string[] {
  const names = new Set(without.flatMap(name => name.toLowerCase().split(' ')));
  return [...meaningfulWordsOf(text.replaceAll('’', "'"))].filter(
    word => !isUnspecificWord(word) && !names.has(word) && !hollow.has(word),
  );
}

const hollow = new Set(
  'because when while since until unless never always really very back away even still again without before after during anyone everyone someone other others another also then than too every each own same such enough whole ever else few more most less least only instead rather quite almost using used being having doing it’s that’s you’re'.split(
    ' ',
  ),
);

/**
 * Share of the sentence's main words that have a related word in the text; 2 of 4 give 0.5.
 * Swapping the arguments changes the result, since only the sentence is reduced to main words. A
 * sentence without any counts as fully covered, which also avoids dividing by zero.
 */
export function calculateSharedWordRatio(sentence: string, text: string): number {
  const about = findMainWordsOfSentence(sentence);
  const known = [...meaningfulWordsOf(text.replaceAll('’', "'"))];
  return about.length ? about.filter(word => known.some(one => isRelatedWord(one, word))).length / about.length : 1;
}
