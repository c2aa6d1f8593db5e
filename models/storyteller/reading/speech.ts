/*
 * Decides what a piece of speech is: an order, a question, a request to tell something or a
 * remark. It first narrows the speech to its last question, then goes through a series of tests in
 * which the earlier ones win. Reported speech is handled separately: "ask her to sing" is turned
 * into the words the listener would hear, together with the person addressed.
 */
import type { PlayerQuestionKind, PlayerRemarkKind } from '../../../world/story';
import { type ClassifiedQuestion, classifyQuestion, isQuestion } from './questions';
import { classifyRemark } from './remarks';
import { baseFormOf, isVerb } from './verbs';

export interface ClassifiedSpeech extends Omit<ClassifiedQuestion, 'kind'> {
  kind: PlayerRemarkKind | PlayerQuestionKind;
  isQuestion?: true;
}

interface Reported {
  speech: string;
  isAsked?: true;
  /** The person addressed: "her", "the old man". */
  of?: string;
}

/**
 * Only the subject at the start is changed: "she has a key" becomes "you have a key". The forms of
 * "to be" go first; their result starts with "you", so the general rule for verbs no longer
 * touches it.
 */
const toDirectQuestion = (clause: string) =>
  clause
    .replace(/^(?:he|she|they)'(?:s|re) /, 'you are ')
    .replace(/^(?:he|she|they) (?:is|are) /, 'you are ')
    .replace(
      /^(?:he|she|they) (\p{L}+)/u,
      (_, verb: string) => `you ${verb === 'has' ? 'have' : verb.endsWith('s') ? baseFormOf(verb) : verb}`,
    );

/** Returns the direct speech in "I ask her to sing", "I ask for a receipt" and "I tell him that it is late". */
export function parseReportedSpeech(messageText: string): Reported | undefined {
  // The verb is captured without its final "s", so later comparisons with "ask" hold for "asks" as
  // well. "Tell me" and "tell us" are no reports, as the player speaks them directly.
  const [, verb, rest] =
    /\b(ask|tell|beg|order|command|invite|persuade|convince|urge|explain to|say to)s? (?!me\b|us\b)(.+)/.exec(
      messageText,
    ) ?? [];
  if (!verb || !rest) return undefined;
  // The words shut out at the start keep "for" in "ask for a receipt" from being taken for a
  // person.
  const of =
    /^(?!(?:what|who|whose|where|when|why|how|which|if|whether|about|for|to)\b)((?:(?:the|my|an?|old|young|little|poor|big|mr|mrs|miss|dr|captain|lady|lord|elder|master|aunt|uncle) )*(?:[\p{L}-]+'s (?=(?:men|guards|soldiers|people|friends?|mother|mum|father|dad|wife|husband|sister|brother)\b))?[\p{L}'-]+)/u.exec(
      rest,
    )?.[1];
  const [, requestedAction] = /^(?:[\p{L}'-]+ ){0,5}?to ([\p{L}'-]+(?: .*)?)$/u.exec(rest) ?? [];
  // "Ask him what he likes to eat" is a question, not a request to eat.
  const isOpen = /^(?:[\p{L}'-]+ ){1,4}?(?:what|who|whose|where|when|why|how|which|if|whether) /u.test(rest);
  // The word after "to" has to be a verb, so that a place after "to" makes no request by itself.
  if (requestedAction && !isOpen && isVerb(requestedAction.split(' ')[0]!))
    return { of, speech: `please ${requestedAction}` };
  const [, thing] = /^(?:[\p{L}'-]+ ){0,3}?for ((?:an?|the|my|some|more|another) .+)$/u.exec(rest) ?? [];
  if (thing) return { of, speech: `can i have ${thing}`, isAsked: true };
  const [, subject] = /^(?:[\p{L}'-]+ ){0,3}?about (.+)$/u.exec(rest) ?? [];
  // "I ask her about her sister" becomes a question about "your sister".
  if (subject && verb === 'ask')
    return { of, speech: `tell me about ${subject.replace(/^(?:his|her|their) /, 'your ')}` };
  // Reached only by verbs other than "ask": "tell him about the fire" becomes "it's about the
  // fire".
  if (subject) return { of, speech: `it's about ${subject}` };
  const [, open] = /^(?:[\p{L}'-]+ ){1,4}?((?:where|why|what|who|how|when|which) \p{L}+ .+)$/u.exec(rest) ?? [];
  if (open && verb === 'ask') return { of, speech: open, isAsked: true };
  const [, clause] = /^(?:[\p{L}'-]+ ){0,3}?(?:if|whether|that) (.+)$/u.exec(rest) ?? [];
  // "Ask her if she is tired" becomes "whether you are tired".
  if (clause && verb === 'ask') return { of, speech: `whether ${toDirectQuestion(clause)}`, isAsked: true };
  return { of, speech: clause ?? rest, ...(verb === 'ask' && { isAsked: true }) };
}

const superlativeQuestionPattern =
  /^what(?:'s| is| was) (?=the (?:\p{L}+est|most \p{L}+|best|worst|first|last) \p{L}+ (?:that )?you)/u;

/**
 * A single word counts only if it begins like "why" or "how". Without a question the whole speech
 * comes back, so the result can always be classified.
 */
export const findLastQuestion = (speech: string) =>
  speech
    .split(/(?<=[.!?]) +|(?<=,) (?=(?:who|what|where|when|why|how|is|are|am|do|does|did|can|could|will|would) )/)
    .filter(sentence => isQuestion(sentence) && (sentence.includes(' ') || /^(?:wh|how)/.test(sentence)))
    .at(-1) ?? speech;

/**
 * "Are you bored?" contains a remark's word but asks about the listener, so the question wins.
 */
const isAboutListener = (remark: PlayerRemarkKind, speech: string) =>
  /^(?:bored|sorry|thank|joke)$/.test(remark) &&
  /^(?:do|did|are|were|have|can|why|when|how|what)\b.* you\b/.test(speech);

export function classifySpeech(said: string, isAsked: boolean): ClassifiedSpeech {
  const speech = findLastQuestion(said);
  const remark = classifyRemark(speech);
  // Looks for a command after a name, as in "finn, sit". A following "i", "is", "are" or "you"
  // suggests a statement or question instead.
  const wordAfterComma =
    /^(?!yes|no|ok|okay|well|so|sorry|hey|wow|oh)\p{L}+(?: \p{L}+)?, (\p{L}+)(?! (?:i|is|are|you)\b)/u.exec(
      speech,
    )?.[1] ?? '';
  if (!isAsked && !remark && isVerb(wordAfterComma) && wordAfterComma === baseFormOf(wordAfterComma))
    return { kind: 'order' };
  if (!isAsked && /^(?:tell|talk to|describe|remind)\b.*\babout\b|^describe /.test(speech))
    return { kind: 'tellMe', isQuestion: true };
  if (!isAsked && !remark && isVerb(/^(\p{L}+) (?:me|us)\b/u.exec(speech)?.[1] ?? '')) return { kind: 'order' };
  if (superlativeQuestionPattern.test(speech)) return { kind: 'tellMe', isQuestion: true };
  if (!isAsked && isVerb(/^please (\p{L}+)/u.exec(speech)?.[1] ?? '')) return { kind: 'order' };
  // Refusing, confiding and agreeing patterns match mere opening words, such as the "don't" in
  // "don't you like it", so they give way to a question. The other remarks stand unless the caller
  // knows it was asked.
  if (
    isAsked ||
    (isQuestion(speech) &&
      (!remark || remark === 'refuse' || remark === 'confide' || remark === 'agree' || isAboutListener(remark, speech)))
  )
    return { ...classifyQuestion(speech), isQuestion: true };
  // Takes one word as the name and restores its capital: "my name is anna" gives "Anna".
  const name = remark === 'name' ? /\b(?:is|me|called|name's) (\p{L}+)/u.exec(speech)?.[1] : undefined;
  return { kind: remark ?? 'speech', ...(name && { said: name[0]!.toUpperCase() + name.slice(1) }) };
}
