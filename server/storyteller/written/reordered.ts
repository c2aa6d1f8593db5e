import { bases } from '../../language/inflect';
import { isVerb } from '../reading/verbs';

/** What a sentence says beside who does what, by its first word: where, when, how, what for. */
const PLACE =
  /^(?:on|in|at|to|from|with|by|for|under|over|behind|before|after|above|below|beneath|into|onto|through|between|beside|near|inside|outside|around|against|without|until|since|during|along|across|among|within|towards?)$/i;
/** Whatever a name or a thing can begin with. */
const OPENING =
  /^(?:the|an?|my|your|his|her|their|our|its|this|these|those|some|every|each|no|one|two|three|i|you|he|she|it|they|we|nobody|somebody|everybody|there)$/i;
const SUBJECT = /^(?:i|you|he|she|it|they|we|nobody|somebody|everybody|there)$/i;
const BEING = /^(?:is|are|was|were|am)$/;
const AUXILIARY =
  /^(?:is|are|was|were|am|has|have|had|does|do|did|will|would|can|could|may|might|must|should|never|always|also|still|won’t|can’t|cannot|don’t|doesn’t|didn’t|isn’t|wasn’t)$/;

const FIRST = /^(?:then|now|later|suddenly|finally|soon|once|at last)$/i;
const CONDITION = /^(?:when|if|as|while|because|although|until|after|before) .+?, /i;

const isProper = (word = '') => /^\p{Lu}/u.test(word) && !OPENING.test(word);

/** "He keeps", "they keep": whether a word is done, and not only the name of something. */
function isDone(word: string, isOne: boolean) {
  const lower = word.toLowerCase();
  if (AUXILIARY.test(lower) || /\p{L}{2}ed$/u.test(lower) || bases.has(lower)) return true;
  return isVerb(lower) && (!isOne || /s$/.test(lower));
}

/** The words as they stand within a sentence. */
const within = ([first = '', ...rest]: string[]) =>
  [(OPENING.test(first) || FIRST.test(first)) && first !== 'I' ? first.toLowerCase() : first, ...rest].join(' ');
const withSmall = (text: string) => text.replace(/^\p{Lu}/u, letter => letter.toLowerCase());
const withHead = (text: string) => text.replace(/^\p{Ll}/u, letter => letter.toUpperCase());

/** Where the verb of a clause stands: behind whoever does it. */
function verbIn(words: readonly string[], from: number): number {
  const isSeveral = /^(?:i|you|we|they)$/i.test(words[0]!) || words.slice(0, 5).includes('and');
  // "The monks gather."
  return words.findIndex((word, i) => i >= from && isDone(word, !isSeveral && !/[^s]s$/.test(words[i - 1]!)));
}

/** "The treasure lies under the third step": what comes last comes first. */
function clauseInOtherOrder(clause: string): string {
  const words = clause.split(' ');
  const [first = ''] = words;
  if (words.length < 4) return clause;
  if (FIRST.test(first)) return `${first.toLowerCase()} ${clauseInOtherOrder(within(words.slice(1)))}`;
  if (PLACE.test(first)) {
    // "At midnight the bell rings": it ends with when that is.
    const subject = words.findIndex(
      (word, i) => i > 1 && OPENING.test(word) && !PLACE.test(words[i - 1]!) && words[i - 1] !== 'of',
    );
    if (subject < 0 || verbIn(words.slice(subject), 1) < 0) return clause;
    return `${within(words.slice(subject))} ${within([first.toLowerCase(), ...words.slice(1, subject)])}`;
  }
  if (!OPENING.test(first) && !isProper(first)) return clause;
  const verb = verbIn(words, SUBJECT.test(first) || isProper(first) ? 1 : 2);
  if (verb < 1) return clause;
  // "A wolf comes down from the hills and sits before the gate."
  const next = words.findIndex((word, i) => word === 'and' && i > verb && isDone(words[i + 1] ?? '', true));
  const [told, further] = next < 0 ? [words, ''] : [words.slice(0, next), ` ${words.slice(next).join(' ')}`];
  const isPlace = (word: string, i: number) =>
    i > verb && PLACE.test(word) && i < told.length - 1 && (!/^to$/i.test(word) || OPENING.test(told[i + 1]!));
  const place = told.findLastIndex(isPlace);
  if (place > 0) return `${within(told.slice(place))} ${within(told.slice(0, place))}${further}`;
  const rest = told.slice(verb + 1);
  // "The abbess is the murderer."
  if (BEING.test(words[verb]!) && (isProper(rest[0]) || /^(?:the|his|her|my|their|its|your)$/i.test(rest[0] ?? '')))
    return `${within(rest)} ${words[verb]} ${within(words.slice(0, verb))}${further}`;
  if (/^(?:there|it|nobody|you)$/i.test(first)) return clause;
  const isPast = /ed$|^(?:was|were|had|did)$/.test(words[verb]!) || bases.has(words[verb]!);
  const joint = SUBJECT.test(first) || isProper(first) ? 'who' : 'that';
  return `it ${isPast ? 'was' : 'is'} ${within(words.slice(0, verb))} ${joint} ${words.slice(verb).join(' ')}`;
}

/** An English sentence that tells the same in another order: nobody can copy from it how it was written. */
export function inOtherOrder(sentence: string): string {
  const [condition] = CONDITION.exec(sentence) ?? [];
  if (condition)
    return withHead(`${within(sentence.slice(condition.length).split(' '))} ${withSmall(condition.slice(0, -2))}`);
  const parts = sentence.split(/(, (?:and|but|because|so|while|then) |; |: | — )/);
  const told = parts.map((part, i) => (i % 2 ? part : clauseInOtherOrder(part))).join('');
  return /^\p{Lu}/u.test(sentence) ? withHead(told) : told;
}
