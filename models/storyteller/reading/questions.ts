/*
 * Decides from the wording alone whether a text is a question, which kind of answer it expects and
 * which kind of question it is. Three exported functions do this independently of each other, over
 * shared regular expressions that expect lowercase text. Several patterns overlap, so the order in
 * which they are tried decides the result. None of the patterns has a "g" flag, which keeps
 * repeated tests free of state.
 */
import type { PlayerQuestionKind } from '../../../world/story';
import { createShortYesNoAnswers } from './shortAnswers';

/** The kind of answer that is expected. "said" is for statements, such as 'money on pip'. */
export type ExpectedAnswerKind = 'who' | 'what' | 'where' | 'when' | 'why' | 'how' | 'whether' | 'about' | 'said';

/**
 * May repeat, so "oh well, but is it true" still counts as beginning with "is".
 */
const starts = '(?:(?:and|so|but|then|well|wait|oh|ok|hey|no|yes|sorry|because|um|hm+|anyway|now|please),? )*';
const whether = new RegExp(
  `^${starts}(?:is|are|am|was|were|do|does|did|has|have|had|can|could|will|would|shall|should|may|might|must|isn't|aren't|wasn't|weren't|don't|doesn't|didn't|hasn't|haven't|can't|couldn't|won't|wouldn't|shouldn't|if|whether)\\b`,
);
/**
 * Cuts off the frame of an indirect question: "do you know where it is" leaves "where it is",
 * which asks for a place instead of yes or no. The frame stays when somebody else is the one who
 * knows: "does she know where it is" really asks whether she knows.
 */
const indirectQuestionStart =
  /^.{0,40}?(?<!\b(?:they|he|she|it|everybody|everyone|who) )\b(?:know|tell me|tell us|say|remember|explain|guess|idea|wonder|sure|ask|find out|see) (?:(?:him|her|them|you|me|us|\p{L}+) )?(?=(?:who|whose|what|where|when|why|how|which)\b)/u;

/**
 * The first match wins, so special cases stand before general ones: "what time is it" asks when,
 * and "how come" and "what is it for" ask why.
 */
const words: [RegExp, ExpectedAnswerKind][] = [
  [/^(?:how come|what(?:'s)? (?:.* )?for$)/, 'why'],
  [/^what (?:time|day|year)\b/, 'when'],
  [/^(?:who|whose|whom)\b/, 'who'],
  [/^(?:what|which)\b/, 'what'],
  [/^where\b/, 'where'],
  [/^when\b/, 'when'],
  [/^why\b/, 'why'],
  [/^how\b/, 'how'],
];

const opening = /\b(?:who|whose|whom|what|which|where|when|why|how)\b/;

export function findExpectedAnswerKind(text: string): ExpectedAnswerKind | undefined {
  // The final punctuation has to go first, because "what is it for" is recognised by its last
  // word. The lookbehind lets a match begin only at the start of a run of marks.
  const bare = text
    .replace(/(?<![?!.,])[?!.,]+$/, '')
    .replace(/^(?:and )?(?:then )?what, /, '')
    .replace(indirectQuestionStart, '');
  // Comes before the question words, or "what about the bridge" would count as "what".
  if (/^(?:i )?(?:tell|ask|talk|describe|explain)\b.*\babout\b|^describe\b|^(?:what|how) about\b/.test(bare))
    return 'about';
  if (whether.test(bare)) return 'whether';
  // The question word may stand anywhere: in "and you went where" the text from "where" on is
  // classified. Without such a word the result is undefined.
  const at = bare.search(opening);
  if (at < 0) return undefined;
  const open = bare.slice(at);
  return words.find(([start]) => start.test(open))?.[1];
}

/**
 * "or not", "or else" and "or what" offer no real choice and are excluded.
 */
const questionsWithChoice =
  / or (?!not\b|else\b|what\b)[\p{L}'-]+(?: [\p{L}'-]+){0,2}[?. ]*$|^(?:and |so |but )?which\b|^(?:is|are|do|does|did|have|has|should|was|were|will|would|left|right|tea|red)\b.* or (?!else|not|what)/u;

/**
 * "do you want to dance" is no offer of a thing, hence the exclusion of "to".
 */
const offer = /^(?:would you like|do you want|want|fancy|would you care for|care for) (?!to |(?:me|us)\b)/;

const factQuestionPattern =
  /\bhow (?:many|much|old|long|far|deep|big|large|tall|high|heavy|fast|strong|cold|hot|bad|late|close|often|soon)\b|^(?:and |so |but )?(?:when|what time|since when|where)\b/;

/**
 * Inserted into the last pattern of ofPeople, which demands the feeling at the end of the
 * question: "are you good?" is about the person, but "are you good at chess?" doesn't match there.
 */
const feeling =
  'afraid|scared|nervous|worried|angry|mad|cross|happy|sad|lonely|tired|sleepy|hungry|thirsty|cold|warm|bored|jealous|proud|ashamed|embarrassed|shy|drunk|sober|crazy|insane|serious|joking|kidding|sure|certain|ready|busy|free|single|married|rich|poor|famous|lost|hurt|ill|sick|dying|dead|alive|dangerous|evil|good|bad|kind|honest|strong|brave|clever|stupid|ticklish|nice|okay|ok|fine|comfortable|human|immortal|in love|all right';

/** Questions about people, which information about a thing can't answer: "Are you afraid?", "Can I sit here?" */
const ofPeople = new RegExp(
  [
    String.raw`^(?:how(?:'s it going| are you| do you do| have you been)|what's up|what do you like|(?:can|may|could|shall) i|(?:can|could|will|would|won't) (?:you|somebody|someone|anybody|anyone)|is it (?:okay|ok|all right|allowed))\b`,
    String.raw`\bfavou?rite\b`,
    String.raw`\bdo you (?:even |really |still )?(?:trust|love|hate|like|remember|believe|need|miss|want|know|fancy) (?:me|us)\b`,
    String.raw`\b(?:are|were|is|do|don't|aren't) (?:you|he|she|they|it|this|that)(?: feel)?(?: (?:really|so|very|always|a bit|ever|even|still|not))? (?:${feeling})\s*\??$`,
  ].join('|'),
);

const fond = /\byou (?:\p{L}+ )?(?:like|love|hate|trust|miss|enjoy|fancy|believe in)\b/u;

const thingQuestionPattern =
  /^(?:is|are|was) there\b|^(?:do|have) you (?:have|got|sell)\b|^any (?:\w+ )?\w+\?$|\bgot any\b|^(?:what(?:'s| is| are| was| does| do you think (?:of|about)| about)|how about|tell me about|describe|explain)\b/;

export interface ClassifiedQuestion {
  kind: PlayerQuestionKind;
  /** The result of a calculation. */
  said?: string;
}

/**
 * Players often omit the question mark, so the first word has to do. One lead-in or name with a
 * comma may precede it, as in "wren, are you there".
 */
const opens =
  /^(?:(?:and|so|but|then|well|ok|okay|hey|please|sorry),? |\w+, )?(?:who|whose|what|what's|where|where's|when|why|how|how's|which|is|are|am|was|were|do|does|did|can|could|will|would|should|shall|may|have|has|isn't|aren't|don't|doesn't|didn't|won't|can't|tell me)\b/;

const questionTag =
  /[, ]((?:is|are|was|were|do|does|did|has|have|can|will|would)n't (?:it|you|he|she|they|we|i|there))[?!. ]*$/;

/** "What a lovely dog" and "what my gran used to hum" are no questions. */
const exclaiming =
  /^(?:what an?|what (?:my|our) \p{L}+|when (?:i|we|he|she|it|they|you|nobody|everybody|everyone|the) \p{L}+|how (?:\p{L}+ly )?(?:lovely|beautiful|sweet|nice|kind|awful|sad|strange|funny|rude|clever|exciting)$)(?: |$)/u;

const offerPattern = /^(?:fancy|want|care for) (?:an?|some|another|one|to|the)\b/;

const finalQuestionWord = /\b(?:from|to|for|with|by|at|in|like|about) (?:where|what|who|whom|when|which one)$/;

/**
 * A question mark, a tag such as "isn't it" or one of the other special patterns is enough by
 * itself. An opening word counts only if the text is neither an exclamation nor a command: "don't
 * you know him" is a question, "don't touch it" and "have a seat" are not.
 */
export const isQuestion = (text: string) =>
  finalQuestionWord.test(text) ||
  offerPattern.test(text) ||
  /^(?:anyone|anybody) (?:here )?(?:ever|got|seen|want|wants|know|knows|need|needs|fancy|hungry|else|want to)\b/.test(
    text,
  ) ||
  questionTag.test(text) ||
  /\?["'\s)]*$/.test(text) ||
  (opens.test(text) &&
    !exclaiming.test(text) &&
    !/^(?:(?:and|so|but|then|hey|please),? )*(?:don't (?!you\b|we\b|they\b|i\b|people\b|the\b|your\b|any)|have (?:the|an?|my|some|one|another)|(?:do|have) (?:it|not)|do up\b|can it[.! ]*$|do (?:the|an?|my) [^ ]+(?: [^ ]+)?[.! ]*$)/.test(
      text,
    ));

/**
 * The first fitting kind is returned, so the order is part of the meaning. "do you want tea or
 * coffee?" must be a choice before it can be an offer. "why are you afraid?" must be an open
 * question before its ending makes it one about people.
 */
export function classifyQuestion(text: string): ClassifiedQuestion {
  const sum = calculateSum(text);
  if (sum !== undefined) return { kind: 'sum', said: String(sum) };
  // "Morwenna, how deep is it?" is classified without the name.
  const bare = text
    .replace(/^(?:hey |ok |okay |so |and |well )?\w+, /, '')
    .replace(/^(?:hey|ok|okay|well|so|and|but) /, '');
  // Tries the text with its opening word too, since the shortening can remove a word that a
  // pattern needs.
  const is = (kind: RegExp) => kind.test(bare) || kind.test(text);
  if (questionsWithChoice.test(bare)) return { kind: 'either' };
  if (is(factQuestionPattern)) return { kind: 'exact' };
  if (is(offer)) return { kind: 'offer' };
  if (/^(?:who|why|how come|what makes)\b/.test(bare)) return { kind: 'question' };
  if (is(ofPeople)) return { kind: 'ofPeople' };
  if (is(thingQuestionPattern)) return { kind: 'ofThings' };
  // A question tag decides the short answers: for "it's yours, isn't it?" only "isn't it" is
  // passed on. Questions with "how" can't be answered by yes or no.
  const answers = /^how\b/.test(bare) ? undefined : createShortYesNoAnswers(questionTag.exec(text)?.[1] ?? bare);
  // "Do you like soup?" can be answered by anything a character says about soup.
  if (!answers || fond.test(bare)) return { kind: 'question' };
  // A yes that begins with "I " speaks about the person asked, not about a thing.
  return { kind: answers.yes.startsWith('I ') ? 'ofPeople' : 'ofThings' };
}

/**
 * With at most six digits on each side, even the largest product is an exact integer. A longer
 * number doesn't match and gives undefined, as does a text without a calculation.
 */
function calculateSum(text: string): number | undefined {
  const [, one, sign = '', other] =
    /\b(\d{1,6}) ?(\+|-|\*|x|×|\/|÷|plus|minus|times|divided by) ?(\d{1,6})\b/.exec(text) ?? [];
  if (!one || !other) return undefined;
  const [a, b] = [Number(one), Number(other)];
  if (sign === '+' || sign === 'plus') return a + b;
  if (sign === '-' || sign === 'minus') return a - b;
  // Only divisions without remainder have a result: 12 / 4 gives 3, while 7 / 2 and 7 / 0 give
  // undefined and are classified like other questions.
  if (sign === '/' || sign === '÷' || sign === 'divided by') return b && a % b === 0 ? a / b : undefined;
  return a * b;
}
