import { table } from '../../../kit/table';
import { genderImpliedByWords } from '../../language/pronouns';
import { isAnimal, isLivingBeing } from './nouns';

/** Auxiliary verbs and their subjects, used in short answers. */
const verbs = 'am|is|are|was|were|do|does|did|have|has|had|can|could|will|would|should';
const subjects = String.raw`(i|you|he|she|it|we|they|there|this|that|these|those|any of (?:you|them|us)|someone|somebody|everyone|everybody|nobody)\b|(?:the|my|your|his|her|our|their|an?) (\p{L}+)\b`;
const before = '^(?:(?:and|so|but|then|well|wait|oh|hey|no|yes|yeah|ok|okay|um|uh|sorry|because|maybe|look|hm+),? )*';
const asks = new RegExp(`${before}(${verbs})(?:n't)? (?:${subjects})`, 'u');
const tells = new RegExp(
  String.raw`${before}(?:${subjects})(?:'(m|re|s|ve|ll|d)\b)?(?: (?:really|just|actually|also|still|only|even|kind of|always|already|totally) ?)*(?: (${verbs}|cannot)(n't)?\b)?(?: (not|never)\b)?(?: ?(\p{L}+))?`,
  'u',
);

const ladies =
  /^(?:mother|mum|mom|sister|wife|daughter|aunt|grandmother|grandma|granny|gran|queen|woman|girl|lady|witch)$/;
const gentlemen = /^(?:father|dad|brother|husband|son|uncle|grandfather|grandpa|grandad|king|man|boy|guy)$/;
const others: Record<string, string> = table({
  i: 'you',
  you: 'I',
  this: 'it',
  that: 'it',
  these: 'they',
  those: 'they',
  someone: 'they',
  somebody: 'they',
  everyone: 'they',
  everybody: 'they',
  nobody: 'they',
});

/** Changes the point of view: "you" for "I", "it" for "the lamp". */
function seen(one: string | undefined, noun: string | undefined): string {
  if (one) return others[one] ?? (one.startsWith('any of') ? 'they' : one);
  if (ladies.test(noun!) || /(?:woman|ess)$/.test(noun!)) return 'she';
  if (gentlemen.test(noun!) || /(?:man|baron)$/.test(noun!)) return 'he';
  if (isLivingBeing(noun!) && !isAnimal(noun!)) return genderImpliedByWords([noun!]) ?? 'they';
  return /[^s]s$|^(?:feet|teeth|people|children|geese|men|women)$/.test(noun!) ? 'they' : 'it';
}

/** Adapts the verb to its subject: "are" for "you", "am" for "I". */
function fitting(verb: string, subject: string): string {
  if (subject === 'there') return verb;
  const isOne = /^(?:he|she|it)$/.test(subject);
  if (/^(?:am|is|are)$/.test(verb)) return subject === 'I' ? 'am' : isOne ? 'is' : 'are';
  if (/^(?:was|were)$/.test(verb)) return isOne || subject === 'I' ? 'was' : 'were';
  if (/^(?:do|does)$/.test(verb)) return isOne ? 'does' : 'do';
  if (/^(?:have|has)$/.test(verb)) return isOne ? 'has' : 'have';
  return verb;
}

const denied = (verb: string) => ({ am: 'aren’t', can: 'can’t', will: 'won’t' })[verb] ?? `${verb}n’t`;

/** Returns the short answers to a yes-or-no question: "I do" and "I don’t" for "Do you like it?" */
export function shortAnswersTo(text: string): { yes: string; no: string } | undefined {
  const [, asked, one, noun] = asks.exec(text) ?? [];
  if (!asked || (!one && !noun) || / or (?!else|not|what)/.test(text)) return undefined;
  // “They aren’t” doesn't answer a question about "somebody".
  if (/^some(?:one|body)$/.test(one ?? '')) return { yes: `somebody ${asked}`, no: `nobody ${asked}` };
  const subject = seen(one, noun);
  const verb = fitting(asked, subject);
  return { yes: `${subject} ${verb}`, no: verb === 'am' ? 'I’m not' : `${subject} ${denied(verb)}` };
}

const past = new Set(
  'came went saw said told took gave got made knew thought felt found left lost kept heard met sat stood ran ate drank slept woke fell broke wrote bought brought brought caught forgot won sold spent sent paid meant held hid hit put read wore drove flew grew began chose stole swore sang swam'.split(
    ' ',
  ),
);

/** Repeats a statement as a short question: "Are you?" for "I’m from the bank", "Did she?" for "My sister wrote it". */
export function statementAsShortQuestion(text: string): string | undefined {
  const plain = text
    // "My mother's name is Smith" is about a name.
    .replace(/\b(my|your|the|his|her) \p{L}+'s (?:\p{L}+ ){0,2}?(\p{L}+ (?:is|was|has|are|were)\b)/u, '$1 $2')
    // "You lot are mad" becomes "Are we?"
    .replace(/\byou (?:lot|guys|two|all|both|people)\b/, 'we')
    // "You must be lonely" becomes "Am I?"
    .replace(
      /\b(you|they|he|she|it) must be\b/,
      (_, one: string) => `${one} ${one.length > 2 && one !== 'she' ? 'are' : 'is'}`,
    )
    .replace(/\bcan't\b/, 'cannot')
    .replace(/\bwon't\b/, 'will not');
  const [, one, noun, short, auxiliary, n, not, word = ''] = tells.exec(plain) ?? [];
  if ((!one && !noun) || /^(?:you first|everyone \p{L}+s\b|everybody \p{L}+s\b)/u.test(plain)) return undefined;
  // "Your poor hands" has no verb to repeat.
  if (noun && /^(?:poor|little|old|dear|lovely|sweet|big|own)$/.test(noun)) return undefined;
  const subject = seen(one, noun);
  const full = {
    m: 'am',
    re: 'are',
    ve: 'have',
    ll: 'will',
    d: 'would',
    s: /^(?:got|been)$/.test(word) ? 'has' : 'is',
  };
  const isPast = past.has(word) || /[^e]ed$/.test(word);
  // "I have a dog" becomes "do you?"; "I have seen it" becomes "have you?"
  const isOwned = /^(?:have|has|had)$/.test(auxiliary ?? '') && /^(?:an?|the|my|no|some|to|two|three)$/.test(word);
  const verb = short
    ? full[short as 's']
    : auxiliary && !isOwned
      ? auxiliary.replace('cannot', 'can')
      : isPast || auxiliary === 'had'
        ? 'did'
        : word || isOwned
          ? 'do'
          : undefined;
  // "Everybody duck!" is a command, not a statement.
  const isOne = /^(?:he|she|it)$/.test(subject) || /^(?:some|every|no)(?:one|body)$/.test(one ?? '');
  if (!verb || (verb === 'do' && isOne && !/s$/.test(word) && !isOwned)) return undefined;
  const isDenied = Boolean(n || not || auxiliary === 'cannot' || one === 'nobody');
  const said = fitting(verb, subject);
  return isDenied ? `${denied(said)} ${subject}` : `${said} ${subject}`;
}
