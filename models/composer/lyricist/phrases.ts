import { countSyllables } from './lines';
import { findVerbForm } from './verbs';

export const PRONOUN_PATTERN =
  /^(?:I|we|you|they|he|she|it|everyone|everybody|nobody|somebody|someone|everything|nothing|there)$/i;
export const DETERMINER_PATTERN =
  /^(?:an?|the|my|your|our|his|her|their|its|this|that|these|those|two|three|four|five|six|seven|ten|some|every|all|both|many|no|most)$/i;
export const PREPOSITION_PATTERN =
  /^(?:in|on|at|under|without|with|near|by|inside|behind|from|for|after|before|across|through|over|to|of|since|between|about|against|into|like|as|during|around)$/i;
const ADVERB =
  /^(?:always|never|still|just|finally|nearly|almost|also|often|really|now|once|then|only|even|sometimes|actually|not|both|all|each|\p{L}{3,}ly)$/iu;
const NO_DEED =
  /^(?:morning|evening|wedding|king|ring|spring|string|thing|nothing|something|everything|anything|ceiling|building|wing|feeling|darling|sibling|during|amazing|boring|bring|sing|swing|sting|gaming|clothing|pudding|stocking|earring|meeting|painting|housing|sterling|viking|wellbeing)$/i;
const COMPOUND =
  /^(?:parking|shopping|washing|dining|living|sleeping|shooting|flying|falling|driving|chewing|vending|swimming|running|training|ironing|fishing|sewing|wedding|hiking|dancing|melting|burning|rising|breaking|boiling|barking|howling|shining|glowing) (?:tickets?|lots?|malls?|lists?|machines?|rooms?|bags?|stars?|saucers?|leaves|licen[cs]es?|gum|fines?|pools?|shoes?|grounds?|boards?|boats?|boots?|rods?|ice|snow|glaciers?|rain|houses?|suns?|seas?|news|water|hearts?|dogs?|wolves|lights?)\b/i;

const isIng = (word = '') => /^\p{L}{2,}ing$/iu.test(word) && !NO_DEED.test(word);

/** Whether a word with "-ing" is a verb, as in "losing my keys", and not an adjective, as in "washing machine". */
export const isIngVerb = (words: readonly string[], at = 0) =>
  isIng(words[at]) && !COMPOUND.test(words.slice(at, at + 2).join(' '));

/** Returns the index after up to three adverbs such as "always"; the word there need not be a verb. */
export function findVerbIndex(words: readonly string[], from = 0) {
  let at = from;
  while (at < words.length - 1 && ADVERB.test(words[at]!) && at - from < 3) at++;
  return at;
}
export const findVerbFormAt = (words: readonly string[], from = 0) =>
  findVerbForm(words[findVerbIndex(words, from)] ?? '');

export const isPluralPhrase = (name: string) =>
  /^(?:two|three|four|five|six|seven|ten|some|these|those|all|both|many|most)\b/i.test(name) ||
  / and /.test(name) ||
  /(?:[^s'iu]s|children|people|men|women|kids|mice|parents)$/i.test(name.split(/ (?:of|in|from|with|on|at) /)[0]!);

const TAKEN = /^(?:my|our|his|her|their|the|an?|every(?:one|body|thing)|me|us|him|\p{Ll}{3,}s)$/u;

/**
 * Splits "burns the toast and sings the blues" into two facts; short pairs such as "sings and dances" stay together.
 */
export function splitActions(does: string): string[] {
  if (countSyllables(does) < 8 && !/ and (?:died|passed away)\b/.test(does)) return [does];
  const words = does.split(' ');
  const first = findVerbFormAt(words);
  const isState = /^(?:is|was|are|were|am)$/.test(words[findVerbIndex(words)] ?? '');
  const cut = words.findIndex((word, i) => {
    if (i < 2 || word !== 'and' || i > words.length - 2) return false;
    const next = words[i + 1] === 'then' ? i + 2 : i + 1;
    const verb = findVerbIndex(words, next);
    // In "is pregnant and craves pickles", a new action begins after "and".
    const isDone = first === 'one' && /^\p{Ll}+[^s']s$/u.test(words[verb]!) && TAKEN.test(words[verb + 1] ?? '');
    const form = findVerbFormAt(words, next) ?? (isDone ? 'one' : undefined);
    // An adjective after "and" doesn't begin another fact: "is late and tired".
    if (!form || (isState && /ed$/.test(words[verb]!) && verb === words.length - 1)) return false;
    // "Cooks and plays the piano" contains two actions, but in "loves cats and plays", "plays" may be a noun.
    return (
      form !== 'many' ||
      first === 'many' ||
      verb > next ||
      /^(?:are|have|can|can't|cannot|won't|will|could)$/.test(words[verb]!)
    );
  });
  if (cut < 0) return [does];
  const rest = words
    .slice(cut + 1)
    .join(' ')
    .replace(/^then /, '');
  return [words.slice(0, cut).join(' '), ...splitActions(rest)];
}
