/*
 * Judges by word patterns whether a line could answer a question. `isPossibleAnswer` tests the
 * spoken words against the kind of question, and `isAnswerToSimilarQuestion` compares two
 * questions first and falls back on that test. `findAnswerMatcher` works separately, with its own
 * patterns for narration. A match only shows that the line has fitting words, not that the answer
 * is true. The patterns for questions have no `i` flag, so questions must be in lower case.
 */
import { isLivingBeing } from './reading';
import { type ExpectedAnswerKind, findExpectedAnswerKind } from './reading/questions';

/**
 * Vague amounts such as "enough" or "nothing" count too, because a character may answer "how many"
 * with them.
 */
const number =
  /\b(?:one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|\p{L}+teen|\p{L}+ty|hundreds?|thousands?|millions?|dozens?|half|double|all|none|no|nothing|nil|every|both|few|several|enough|plenty|more|most|less|too|lots?|loads|couple|pair|some|once|twice|last|first|only|as (?:many|much|long|far))\b|\p{N}/iu;
const time =
  /\b(?:when|since|until|till|before|after|ago|yesterday|today|tonight|tomorrow|soon|now|never|always|still|once|late|early|long|last|next|first|\p{L}+day|nights?|mornings?|evenings?|noon|midnight|dawn|dusk|sunset|sunrise|seconds?|minutes?|hours?|days?|weeks?|months?|years?|ages?|century|spring|summer|autumn|winters?|january|february|march|april|may|june|july|august|september|october|november|december|christmas|easter|forever|o’clock|time|turn|yet|by)\b|\p{N}/iu;
/**
 * A single preposition is enough here, unlike in `spot`, because spoken answers are often as short
 * as "Upstairs" or "Under it".
 */
const place =
  /\b(?:in|on|under|behind|at|here|there|inside|outside|below|above|over|through|home|gone|away|nowhere|somewhere|everywhere|beside|by|near|up|down|off|out|past|between|round|along|back|from|to|where|with|next|left|right|north|south|east|west|across|into|beyond|opposite|underneath|miles?|floor|upstairs|downstairs)\b/iu;
const somebody =
  /\b(?:i|me|my|mine|you|yours?|he|him|his|she|hers?|we|us|ours?|they|them|theirs?|somebody|someone|nobody|no one|none|everybody|everyone|anybody|anyone|whoever|who|one|both|all|people|family|\p{L}+(?:men|women|man|woman|ers?|ors?|ists?))\b/iu;
const name = /(?<=[\p{L},] )\p{Lu}\p{Ll}|^(?:\p{Lu}\p{Ll}+ ?){1,3}[,.]/u;

/** Other kinds of questions whose answers also fit: a reason for crying also answers whether a character cries. */
const kindred: Partial<Record<ExpectedAnswerKind, readonly ExpectedAnswerKind[]>> = {
  who: ['what', 'whether'],
  what: ['who', 'about', 'how', 'whether'],
  about: ['what', 'who', 'why'],
  where: ['whether'],
  when: ['whether'],
  how: ['what'],
  whether: ['why'],
};

/**
 * Keeps only the quoted words: “No,” says Bram. “Never.” becomes "No, Never." A line without
 * quotation marks is used as a whole.
 */
const getSpokenText = (line: string) => (line.match(/“[^“”]*”/g) ?? [line]).join(' ').replace(/[“”*]/g, '');

const measuring = /\bhow (?:many|much)\b/;
const timing = /\bhow (?:long|old|often|soon)\b/;

/** `question` must be in lower case. */
export function isPossibleAnswer(question: string, line: string): boolean {
  const said = getSpokenText(line);
  // Amounts and durations are decided before the general kinds. "Until dawn" fits "how long" but
  // not "how much", which needs a number.
  if (measuring.test(question)) return number.test(said);
  if (timing.test(question)) return number.test(said) || time.test(said);
  // Kinds without a case of their own, and questions of no known kind, reach `default`. Its `\b`
  // lets "Nobody knows" pass although it starts with "No".
  switch (findExpectedAnswerKind(question)) {
    case 'who':
      return isOfSomebody(said);
    case 'where':
      return place.test(said);
    case 'when':
      return time.test(said);
    case 'whether':
      return true;
    default:
      // “Yes” and “No” don't answer other questions, such as "What kind of sandwich is it?"
      return !/^(?:Yes|No)\b/.test(said);
  }
}

/**
 * The lookup drops a final "s", so "dogs" is looked up as "dog".
 */
const isOfSomebody = (said: string) =>
  somebody.test(said) ||
  name.test(said) ||
  said.split(/[^\p{L}]+/u).some(word => isLivingBeing(word.toLowerCase().replace(/s$/, '')));

/**
 * `line` is presumed to answer `wording`. If both questions have the same kind and measure, it is
 * accepted without being examined.
 */
export function isAnswerToSimilarQuestion(question: string, wording: string, line: string): boolean {
  // A short question doesn't match a longer one: "Who is he?" and "Who is he writing to?" need different answers.
  if (/^who(?:'s| is| are| was) \p{L}+$/u.test(question) && wording.split(' ').length > 4) return false;
  const [ask, wanted] = [findExpectedAnswerKind(question), findExpectedAnswerKind(wording)];
  // Both patterns must agree: "how much" and "how long" are different measures even if their kinds
  // are equal.
  const isSameMeasure = [measuring, timing].every(kind => kind.test(question) === kind.test(wording));
  if (ask === wanted && isSameMeasure) return true;
  // "What would you do with the money?" and "How much money?" need different answers.
  if (!isSameMeasure && wanted === 'how') return false;
  // `kindred` is read from the asked question only: a "where" question may take a "whether"
  // answer, but not the reverse. An unknown kind counts as near, and then the line itself decides.
  const isNear = ask === undefined || wanted === undefined || ask === wanted || kindred[ask]?.includes(wanted);
  return Boolean(isNear) && isPossibleAnswer(question, line);
}

/**
 * Stricter than `number`: "some" or "enough" in narration doesn't state an amount.
 */
const numberPattern =
  /\d|\b(?:one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|\p{L}+teen|\p{L}+ty|hundred|thousand|half|none)\b/iu;
/**
 * Needed together with a number for distances and sizes: "forty steps" fits "how far", "forty
 * geese" doesn't.
 */
const unit =
  /\b(?:miles?|met(?:re|er)s?|kilomet(?:re|er)s?|feet|foot|steps?|hours?|minutes?|days?|weeks?|months?|years?|pounds?|floors?)\b/i;
/**
 * Four digits count as a year from 1000 to 2099. A bare "nine" is no time, but "at half past nine"
 * is.
 */
const timePattern =
  /\b(?:1\d{3}|20\d\d|since|until|before|after|ago|yesterday|today|tonight|tomorrow|\p{L}+day|night|noon|morning|evening|years?|minutes?|hours?|o’clock|always|never)\b|\b(?:at|past|about|around) (?:half past |quarter (?:past|to) )?(?:\d|one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve)\b/iu;
/**
 * The preposition needs an article, a possessive or a capital after it: "in the pantry" fits, "in
 * time" doesn't. An `i` flag would make `\p{Lu}` match small letters too.
 */
const spot =
  /\b(?:in|on|under|behind|at|by|over|inside|near|beside|from|below|above|into) (?:(?:the|an?|his|her|its|their|my|your|front|bed)\b|\p{Lu})/u;
const reason = /\b(?:because|so that|since|wanted|wants|needed|needs|afraid|in case|so (?:he|she|they|it|I))\b|, so /u;
const person =
  /(?<=[\p{Ll},] )\p{Lu}\p{Ll}+|^“?\p{Lu}\p{Ll}+ (?:has|had|is|was|did|took|\p{L}+ed|\p{Ll}+s)\b|\bI\b|\b(?:man|woman|people|nobody|everybody)\b/u;

/**
 * The first matching row wins, so the order matters: "how long since she left" also contains
 * "since", but has to be answered with a measure.
 */
const needs: [asked: RegExp, fits: (text: string) => boolean][] = [
  [/\bhow (?:far|long|tall|deep|high|big|heavy)\b/, text => numberPattern.test(text) && unit.test(text)],
  [
    /\bhow old\b/,
    // Answers to questions about a person's age: "A plan that takes forty years" isn't one.
    text =>
      /\b(?:is|was|turns|aged) (?:\p{L}+ )?\d/u.test(text) ||
      (/\b(?:[1-9]\d|\d years|1\d\d)\b|years old|\b(?:\p{L}+ty|\p{L}+teen)\b/u.test(text) &&
        !/\b(?:takes?|for|in|after|has|lasts?) (?:\p{L}+ ){0,2}(?:\p{L}+ty|\p{L}+teen|\d+) \p{L}+/u.test(text)),
  ],
  [/\bhow (?:many|much)\b/, text => numberPattern.test(text)],
  [/\b(?:when|what time|since)\b/, text => timePattern.test(text)],
  [/\bwhere\b/, text => spot.test(text)],
  [/\b(?:why|how come|what for)\b/, text => reason.test(text)],
  [/\b(?:who|whose|whom)\b/, text => person.test(text)],
];

/** Returns undefined if any narration answers the question. */
export const findAnswerMatcher = (questionText: string) => needs.find(([words]) => words.test(questionText))?.[1];
