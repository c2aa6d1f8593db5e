import { table } from '../../../kit/table';
import { genderImpliedByWords } from '../../language/pronouns';
import { isAnimal, isLivingBeing } from './nouns';

const verbs = 'am|is|are|was|were|do|does|did|have|has|had|can|could|will|would|should';
const subjects = String.raw`(i|you (?:two|both|all|lot|guys)|you|he|she|it|we|they|there|this|that|these|those|any of (?:you|them|us)|someone|somebody|everyone|everybody|nobody)\b|(?:the|my|your|his|her|our|their|an?) (\p{L}+)\b`;
const before = '^(?:(?:and|so|but|then|well|wait|oh|hey|no|yes|yeah|ok|okay|um|uh|sorry|because|maybe|look|hm+),? )*';
const asks = new RegExp(`${before}(${verbs})(?:n't)? (?:${subjects})`, 'u');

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

/**
 * Just one of the two arguments is set, as they come from alternative groups of one pattern. The
 * caller has returned already if both are missing, which is what the assertions on the noun rely
 * on.
 */
function changePointOfView(one: string | undefined, noun: string | undefined): string {
  if (one?.startsWith('you ')) return 'we';
  if (one) return others[one] ?? (one.startsWith('any of') ? 'they' : one);
  // The female endings must be tested first, since "woman" also ends in "man".
  if (ladies.test(noun!) || /(?:woman|ess)$/.test(noun!)) return 'she';
  if (gentlemen.test(noun!) || /(?:man|baron)$/.test(noun!)) return 'he';
  if (isLivingBeing(noun!) && !isAnimal(noun!)) return genderImpliedByWords([noun!]) ?? 'they';
  // A single final "s" is read as a plural, a double one is not: "lamps" gives "they", "glass"
  // gives "it".
  return /[^s]s$|^(?:feet|teeth|people|children|geese|men|women)$/.test(noun!) ? 'they' : 'it';
}

function adaptVerbToSubject(verb: string, subject: string): string {
  if (subject === 'there') return verb;
  const isOne = /^(?:he|she|it)$/.test(subject);
  if (/^(?:am|is|are)$/.test(verb)) return subject === 'I' ? 'am' : isOne ? 'is' : 'are';
  if (/^(?:was|were)$/.test(verb)) return isOne || subject === 'I' ? 'was' : 'were';
  if (/^(?:do|does)$/.test(verb)) return isOne ? 'does' : 'do';
  if (/^(?:have|has)$/.test(verb)) return isOne ? 'has' : 'have';
  return verb;
}

/**
 * The listed verbs change their form; simply adding the ending would give "cann’t" and "willn’t".
 */
const denied = (verb: string) => ({ am: 'aren’t', can: 'can’t', will: 'won’t' })[verb] ?? `${verb}n’t`;

/** The answers to "Do you like it?" are "I do" and "I don’t". */
export function createShortYesNoAnswers(text: string): { yes: string; no: string } | undefined {
  const [, askedVerb, one, noun] = asks.exec(text) ?? [];
  // A choice such as "tea or coffee" has no yes or no answer, but "or not", "or else" and "or
  // what" leave the question as it is.
  if (!askedVerb || (!one && !noun) || / or (?!else|not|what)/.test(text)) return undefined;
  // “They aren’t” doesn't answer a question about "somebody".
  if (/^some(?:one|body)$/.test(one ?? '')) return { yes: `somebody ${askedVerb}`, no: `nobody ${askedVerb}` };
  const subject = changePointOfView(one, noun);
  const verb = adaptVerbToSubject(askedVerb, subject);
  return { yes: `${subject} ${verb}`, no: verb === 'am' ? 'I’m not' : `${subject} ${denied(verb)}` };
}
