import { isAnswerToSimilarQuestion, isPossibleAnswer } from './answerFit';
import {
  baseFormOf,
  findPhraseMeaning,
  isRelatedWord,
  isUnspecificWord,
  meaningfulWordsOf,
  meaningsOfAllWords,
} from './reading';
import { type ExpectedAnswerKind, findExpectedAnswerKind } from './reading/questions';

/**
 * The meaning of a question, used to find its prewritten answer. The key 'who washed plate' matches "so who's washed up
 * that plate?", but not "why is the plate clean?"
 */
export interface QuestionMeaning {
  text: string;
  answerKind?: ExpectedAnswerKind;
  /** The main words, with each synonym replaced by the same word. */
  mainWords: Set<string>;
  /** Meanings of all words of the question. */
  all: Set<string>;
  /** The words unchanged, because "does he bite" is not "have you eaten". */
  typedWords: Set<string>;
  /** The preposition, because "where are you from" is not "where were you". */
  preposition?: string;
  /** Whether the question is about the character who is asked. */
  isOfYou: boolean;
  isOfMe: boolean;
  /** Pronouns that refer to another person, whose answers don't fit. */
  others?: RegExp;
}

const neutral = new Set(
  'altogether total overall roughly actually really exactly ever even just anyway again though maybe probably please dear mate sir madam honestly tell ask know say mean wonder do be have whether forever today tonight like'.split(
    ' ',
  ),
);

const sameWordings: [RegExp, string][] = [
  [
    /\bwhat (?:(?:should|must|can|could|shall) (?:i|we)|do (?:i|we) (?:need|have) to|(?:am i|are we) (?:supposed|meant) to) do\b/,
    'what do i do',
  ],
  [/\bwho else is (?:up|about)\b/, 'who else is awake'],
  [/\bwhat do you mean,? (?:by )?/, 'why '],
  [/\bbeen (?:doing|going on|like)\b/, 'been'],
  [/\bcom(?:e|es|ing) from\b/g, 'from'],
  [/\bwhat(?:'s| is) the (?:trick|secret|knack)(?: to| of| with)?\b/, 'how do you do'],
  [/\bwhat(?:'s| is) the matter(?: with)?\b/, 'what is wrong with'],
  [/\bwhat(?:'s| is) up with\b/, 'what is wrong with'],
  [/\bwhat(?:'s| is) the point of\b/, 'why'],
  [/\bwhat made (?=you|him|her|them)/, 'why did '],
  [/\bwhat(?:'s| is) (?:that|this|it) (?:thing )?for\b/, 'what is it for'],
  [/\b(?:have you got|do you have|got|is there|are there) any\b/, 'is there any'],
  [/\bwhose idea (?:is|was)\b/, 'who thought of'],
];

const removeSubordinateClauses = (questionText: string) => {
  const text = sameWordings.reduce((result, [said, meant]) => result.replace(said, () => meant), questionText);
  const end = / or (?:because|if|when)\b/.test(text)
    ? -1
    : text.search(
        /(?<=\p{L})(?<!\b(?:know|ask|asks|wonder|see|sure|remember|care|mind)),? (?:if|because|now that|so that|though|although|unless|when) /u,
      );
  return end > 8 && !/^(?:and )?(?:when\b|what (?:happens|happened|would|will|do|should|if)\b)/.test(text)
    ? text.slice(0, end)
    : text;
};

const isDescribed = /\bwhat(?:'s| is| are| was| were) (?:\p{L}+ ){1,3}like\b/u;

/** `names` are the listener's names, which are no part of the question's subject. */
export function parseQuestionMeaning(questionText: string, names: readonly string[] = []): QuestionMeaning {
  const text = removeSubordinateClauses(questionText);
  const about = isDescribed.test(text) ? text.replace(/ like\b/, '') : text;
  const phraseMeaning = findPhraseMeaning(about);
  const words = phraseMeaning.isTelling ? [...phraseMeaning.words] : [];
  return {
    text,
    answerKind: findExpectedAnswerKind(text),
    mainWords: new Set(words.filter(word => !neutral.has(word) && !names.includes(word))),
    all: meaningsOfAllWords(about),
    typedWords: meaningfulWordsOf(text),
    preposition: isDescribed.test(text) ? 'as' : /\b(?:from|for|with|up to|off|about|like)\b|\bto$/.exec(text)?.[0],
    isOfYou: /\b(?:you|your|yours|yourself)\b/.test(text),
    isOfMe: /\b(?:i|me|my|mine|we|us|our)\b/.test(text.replace(/\b(?:tell|show) (?:me|us)\b/g, '')),
  };
}

export type AnswersByQuestion = Readonly<Record<string, string>>;

interface Entry {
  wordings: string[];
  phrases: QuestionMeaning[];
  answer: string;
}

const parsedAnswers = new WeakMap<AnswersByQuestion, Entry[]>();

const parseAnswerKey = (text: string): QuestionMeaning => {
  const { isTelling, words } = findPhraseMeaning(text);
  return { ...parseQuestionMeaning(text), mainWords: isTelling ? words : new Set() };
};

function parseAnswers(answers: AnswersByQuestion): Entry[] {
  const known = parsedAnswers.get(answers);
  if (known) return known;
  const entries = Object.entries(answers).map(([keys, answer]) => ({
    answer,
    wordings: keys.split('|'),
    phrases: keys.split('|').map(key => parseAnswerKey(key.toLowerCase().replaceAll('’', "'"))),
  }));
  parsedAnswers.set(answers, entries);
  return entries;
}

/**
 * Words that ask for an amount. Alone, they don't make two questions equal: "How long have they been cutting it?" is
 * not "how long do we have?"
 */
const measures = new Set(['long', 'many', 'much', 'far', 'old', 'often', 'big', 'time']);

/** Small words that must be the same in both questions: "What's in there" is not "what did they do". */
const placing =
  /^(?:in|on|up|out|down|under|over|off|here|there|now|then|next|else|me|him|her|them|us|we|i|they|he|she|do|did|done|happened)$/;
const doing = /\b(?:you|he|she|they|i|we) do\b/;
const isPlacedIn = (phrase: QuestionMeaning, { all, text }: QuestionMeaning) =>
  doing.test(text) === doing.test(phrase.text) && [...phrase.all].every(word => all.has(word) || !placing.test(word));

const sumWordWeights = (words: Iterable<string>) =>
  [...words].reduce((sum, word) => sum + (isUnspecificWord(word) ? 0.5 : 1), 0);

const MIN_SHARE_OF_MAIN_WORDS = 0.4;

/** "Who" and "what" can ask the same question: "what pinched it" and "who pinched it". */
const whoever = new Set(['who', 'what']);
const isSameAsk = (
  { answerKind: wanted, mainWords, preposition }: QuestionMeaning,
  { answerKind, mainWords: otherWords, preposition: otherPreposition }: QuestionMeaning,
) =>
  wanted === undefined ||
  wanted === answerKind ||
  (answerKind === 'about' && wanted !== 'whether') ||
  // "Who taught you to drive?" isn't the same question as "What car is this?"
  (mainWords.size > 0 &&
    preposition === otherPreposition &&
    (mainWords.size > 1 || otherWords.size < 2) &&
    whoever.has(wanted) &&
    whoever.has(answerKind ?? ''));

const hasTypedWord = (phrase: QuestionMeaning, { typedWords }: QuestionMeaning) =>
  [...phrase.typedWords].some(word =>
    [...typedWords].some(other => isRelatedWord(word, other) || baseFormOf(word) === baseFormOf(other)),
  );

function scoreQuestion(phrase: QuestionMeaning, askedQuestion: QuestionMeaning): number {
  if (!isSameAsk(phrase, askedQuestion)) return 0;
  if ((phrase.isOfYou && !askedQuestion.isOfYou) || (phrase.isOfMe && !askedQuestion.isOfMe)) return 0;
  // Questions with only unspecific words must have all words in common: "Who do you want to say it?" is not "What do
  // you want to be?"
  const isVagueAsk = phrase.mainWords.size > 0 && [...phrase.mainWords].every(isUnspecificWord);
  if (isVagueAsk && ![...phrase.all].every(word => askedQuestion.all.has(word))) return 0;
  const all = sumWordWeights(askedQuestion.mainWords);
  // Questions without a subject of their own must ask for the same kind of answer: "Who is she?" is not "Did the
  // countess do it?"
  if (!all && phrase.answerKind !== askedQuestion.answerKind) return 0;
  if (!phrase.mainWords.size)
    return !all &&
      phrase.isOfYou === askedQuestion.isOfYou &&
      phrase.preposition === askedQuestion.preposition &&
      isPlacedIn(phrase, askedQuestion)
      ? 1
      : 0;
  if (![...phrase.mainWords].every(word => askedQuestion.all.has(word))) return 0;
  // A single word with only a similar meaning is a weak match: "What were you going to do with the money?" is not
  // "What's the pay?"
  const isOnlyAkin = phrase.mainWords.size === 1 && !hasTypedWord(phrase, askedQuestion);
  if (isOnlyAkin && (phrase.answerKind === 'whether' || (askedQuestion.isOfYou && !phrase.isOfYou))) return 0;
  const share = all ? sumWordWeights([...phrase.mainWords].filter(word => askedQuestion.mainWords.has(word))) / all : 1;
  const isMeasure =
    phrase.answerKind === 'how' && !phrase.isOfYou && [...phrase.mainWords].every(word => measures.has(word));
  // "How long have you practised?" matches any activity of the person asked.
  const isHabit =
    phrase.answerKind === 'how' && phrase.isOfYou && phrase.mainWords.size === 1 && phrase.mainWords.has('long');
  return share < (isMeasure ? 0.7 : isHabit ? 0.3 : MIN_SHARE_OF_MAIN_WORDS)
    ? 0
    : sumWordWeights(phrase.mainWords) +
        share +
        (phrase.answerKind && phrase.answerKind === askedQuestion.answerKind ? 0.5 : 0);
}

/** If the question words differ, the answer itself has to fit the question. */
const scoreQuestionWithAnswer = (phrase: QuestionMeaning, askedQuestion: QuestionMeaning, answer: string) =>
  phrase.answerKind === askedQuestion.answerKind || isPossibleAnswer(askedQuestion.text, answer)
    ? scoreQuestion(phrase, askedQuestion)
    : 0;

export interface RankedAnswer {
  answer: string;
  /** Score of the match: higher for each word that the question and the key have in common. */
  score: number;
}

export const rankAnswers = (askedQuestion: QuestionMeaning, answers: AnswersByQuestion = {}): RankedAnswer[] =>
  parseAnswers(answers)
    .filter(
      ({ wordings }) =>
        !(askedQuestion.isOfYou && isOfOthers(askedQuestion.text, wordings)) &&
        !wordings.some(wording => askedQuestion.others?.test(wording)),
    )
    .map(({ phrases, answer }) => ({
      answer,
      score: Math.max(...phrases.map(phrase => scoreQuestionWithAnswer(phrase, askedQuestion, answer))),
    }))
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score);

export const findSimilarQuestions = (text: string, answers: AnswersByQuestion = {}) =>
  parseAnswers(answers).filter(
    ({ wordings, answer }) =>
      !isOfOthers(text, wordings) && wordings.some(wording => isAnswerToSimilarQuestion(text, wording, answer)),
  );

const ofYou = /\byou(?:r|rs|rself|'re|'ve)?\b/;
const ofThem = /\b(?:he|she|him|her|his|hers|they|them|their)\b/;
const ofMe = /\b(?:i|me|my|mine)\b/;
/**
 * Whether two questions are about different people: "How tall are you?" is not "How tall is she?", and "what was it
 * called" is not "what am I called".
 */
const isOfOthers = (text: string, wordings: readonly string[]) =>
  (ofYou.test(text) &&
    !ofThem.test(text) &&
    wordings.some(wording => ofThem.test(wording)) &&
    !wordings.some(wording => ofYou.test(wording))) ||
  (!ofMe.test(text) && wordings.every(wording => ofMe.test(wording)));
