/*
 * Turns a reported question into the one the listener hears, by matching patterns on a message in
 * small letters. `toDirectQuestion` cuts off the "ask" opening and the person asked,
 * `changePersonToYou` makes "you" of that person, and `toQuestionWordOrder` then swaps subject and
 * verb. The person has to change first, because the form of "do" depends on the subject. So "how
 * old he is" becomes "how old you are" and then "how old are you".
 */
import { table } from '../../../kit/table';
import { baseFormsOfIrregularVerbs, pastOf, thirdPersonSingularOf } from '../../language/inflect';
import { isVerb } from './verbs';

/** A reported question in direct form, and who is asked. */
interface Direct {
  to?: string;
  text: string;
}

type Other = 'he' | 'she' | 'they';

const opening = 'who|whose|what|which|where|when|why|how|if|whether';
const asking = new RegExp(
  `^(?:i )?(?:want to |go and )?ask ((?:(?!(?:${opening}|for|to|about|his|their)\\b)[\\p{L}'-]+ ){0,5})(?=(?:${opening}|his|her|their)(?:'s)? )`,
  'u',
);

const questionsByNoun: Record<string, string> = table({ name: 'what is your name', age: 'how old are you' });

/**
 * Turns "I ask Finn how old he is" into "how old are you". `isThey` tells whether the pronoun can mean the person
 * asked.
 */
export function toDirectQuestion(
  messageText: string,
  isThey: (to: string, other: Other) => boolean,
): Direct | undefined {
  const found = asking.exec(messageText);
  if (!found) return undefined;
  const to = found[1]!.trim();
  const rest = messageText.slice(found[0].length);
  if (/^(?:his|her|their)\b/.test(rest)) {
    // Only a bare "his name" or "her age" has a ready question. With another noun, or without a
    // person asked, there is no result.
    const text = questionsByNoun[rest.split(' ').slice(1).join(' ')];
    return to && text ? { to, text } : undefined;
  }
  return { ...(to && { to }), text: toQuestionWordOrder(changePersonToYou(rest, other => isThey(to, other))) };
}

const written: Record<string, string> = table({ s: 'is', re: 'are', ve: 'have', ll: 'will', d: 'would', m: 'am' });

const toYou: Record<string, string> = table({ is: 'are', was: 'were', has: 'have', does: 'do' });

const spoken: Record<Other, RegExp> = {
  he: /\b(?:he|his|him)\b/,
  she: /\b(?:she|her)\b/,
  they: /\b(?:they|their|them)\b/,
};
const doing: Record<Other, RegExp> = { he: /\bhe (\p{L}+)/gu, she: /\bshe (\p{L}+)/gu, they: /\bthey (\p{L}+)/gu };
/**
 * Before these words "her" is no owner but an object, as in "tell her about". Owners are replaced
 * before `meant` runs, which would otherwise make "you hat" of "her hat".
 */
const owning: Record<Other, RegExp> = {
  he: /\bhis(?= )/g,
  she: /\bher(?= (?!with|for|from|about|when|that|and|here|there|into|like|to\b|in\b|on\b)\p{L})/gu,
  they: /\btheir(?= )/g,
};
const meant: Record<Other, RegExp> = { he: /\bhim(self)?\b/g, she: /\bher(self)?\b/g, they: /\bthem(selves)?\b/g };

function changePersonToYou(messageText: string, isThey: (other: Other) => boolean): string {
  // Contractions are spelled out first, so that the later patterns meet the verb as a separate
  // word: "he's" becomes "he is", but "he's been" becomes "he has been".
  const text = messageText.replace(
    /\b(he|she|they|it|you|we|i|who|what|where|how)'(s|re|ve|ll|d|m)\b(?=(?: (\p{L}+))?)/gu,
    (_, one: string, short: string, next = '') =>
      `${one} ${short === 's' && /^(?:been|got)$/.test(next) ? 'has' : written[short]}`,
  );
  const others = (['he', 'she', 'they'] as const).filter(other => spoken[other].test(text) && isThey(other));
  return others.reduce(
    (said, other) =>
      said
        .replace(doing[other], (_, verb: string) => {
          const root = rootOf(verb);
          return `you ${toYou[verb] ?? (other !== 'they' && thirdPersonSingularOf(root) === verb ? root : verb)}`;
        })
        .replace(owning[other], () => 'your')
        .replace(meant[other], (_, self) => (self ? 'yourself' : 'you')),
    text,
  );
}

const helper =
  /^(?:am|is|are|was|were|do|does|did|can|could|will|would|should|shall|may|might|must|isn't|aren't|wasn't|weren't|don't|doesn't|didn't|can't|couldn't|won't|wouldn't|shouldn't|haven't|hasn't|hadn't)$/;

const whoever =
  /^(?:(?:i|you|he|she|it|we|they|there|this|that|everybody|everyone|anybody|anyone)|(?:the|my|your|his|her|its|our|their) \p{L}+) (?=\p{L})/u;

function toQuestionWordOrder(messageText: string): string {
  const text = messageText.replace(/^(?:if|whether) /, '');
  const words = text.split(' ');
  // An "if" question begins with its subject, so only position 0 is tried. After a question word
  // the subject may start at positions 1 to 4, as at 2 in "how old you are".
  const max = text === messageText ? 4 : 0;
  for (let at = text === messageText ? 1 : 0; at <= max; at++) {
    const [subject] = whoever.exec(words.slice(at).join(' ')) ?? [];
    if (!subject) {
      // Questions about the subject already have the right order: "who killed the king".
      if (at && isVerb(words[at] ?? '')) return text;
      continue;
    }
    const before = words.slice(0, at).join(' ');
    const [verb = '', ...rest] = words.slice(at).join(' ').slice(subject.length).split(' ');
    return [before, ...invertSubjectAndVerb(subject.trim(), verb, rest)].filter(Boolean).join(' ');
  }
  return text;
}

const rootOf = (verb: string): string => {
  // A root counts only if inflecting it gives the verb back: for "hopes", "hope" does and "hop"
  // doesn't.
  const roots = [/ies$/, /ied$/]
    .map(end => verb.replace(end, 'y'))
    .concat([/s$/, /es$/, /ed$/, /d$/, /\p{L}ed$/u].map(end => verb.replace(end, '')))
    .filter(root => root !== verb && (thirdPersonSingularOf(root) === verb || pastOf(root) === verb));
  return baseFormsOfIrregularVerbs.get(verb) ?? roots.find(isVerb) ?? roots[0] ?? verb;
};

const between = /^(?:last|first|never|always|really|just|even|still|once|ever|also|actually|only)$/;

function invertSubjectAndVerb(subject: string, verb: string, rest: readonly string[]): string[] {
  const [next = ''] = rest;
  // The adverb is set aside while the rest is inverted, and then put back after the subject: "he
  // really feels" becomes "does he really feel".
  if (between.test(verb) && isVerb(next)) {
    const [doing = '', one = '', ...others] = invertSubjectAndVerb(subject, next, rest.slice(1));
    return one === subject ? [doing, subject, verb, ...others] : [subject, verb, ...rest];
  }
  // In "he has gone" the "has" is a helper and moves to the front, while in "he has a dog" it is
  // the main verb and needs "does he have a dog".
  const isDone = /^(?:have|has|had)$/.test(verb) && (next === 'been' || (isVerb(next) && rootOf(next) !== next));
  const isDoing = /^(?:do|does|did)$/.test(verb) && !isVerb(next);
  if ((helper.test(verb) && !isDoing) || isDone) return [verb, subject, ...rest];
  if (!isVerb(verb) && !isDoing) return [subject, verb, ...rest];
  const root = isDoing ? 'do' : verb === 'has' || verb === 'had' ? 'have' : rootOf(verb);
  const isOne = !/^(?:i|you|we|they)$/.test(subject);
  // The tense moves from the verb to "do": "lives" gives "does" and "live", "died" gives "did" and
  // "die". An unchanged verb takes "do" or "does" by its subject.
  const doing = verb === root ? (isOne ? 'does' : 'do') : /s$/.test(verb) ? 'does' : 'did';
  return [doing, subject, root, ...rest];
}
