import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { table } from '../../kit/table';
import type { SampleCharacter } from '../../world/story';
import { hypernymsOfNoun, hypernymsOfVerb } from '../language/hypernyms';
import { getCharacterNameParts, narrationNameOf } from './names';
import {
  baseFormOf,
  findGesture,
  findPhraseMeaning,
  isGestureInAnyPhrase,
  isNoun,
  isVerb,
  type MessagePart,
  meaningsOfAllWords,
  type ParsedMessage,
  type PlayerGesture,
} from './reading';
import type { ReplyInProgress } from './replyInProgress';
import { findSpeakerOfLine } from './speakers';

/** A prewritten line and the phrases that select it. */
interface PrewrittenLine {
  text: string;
  wordings: readonly string[];
}

/** `meant` are the characters that the message refers to. */
export const isActionNarratedByLine = (
  draftReply: ReplyInProgress,
  part: MessagePart,
  line: PrewrittenLine,
  meant: readonly SampleCharacter[],
): boolean => {
  const gesture = part.isQuoted ? undefined : findGesture(part.text);
  // A smile at a character needs a reaction by that character.
  const isMet = !meant.length || !/^(?:smile|gaze|glance)$/.test(gesture ?? '') || reactionOfOthers.test(line.text);
  if (gesture && !(isMet && isGestureInAnyPhrase(gesture, line.wordings) && isSameGesture(gesture, line.text)))
    return false;
  if (/\blie to\b/.test(part.text) && /^You lie (?:down|back)\b/.test(line.text)) return false;
  const parsedPart = draftReply.parse(part.text);
  return parsedPart.actionKind && parsedPart.clause && !part.isQuoted
    ? hasSameMainVerb(parsedPart.verb ?? '', line) &&
        hasSameObjectAndDirection(draftReply, parsedPart, line) &&
        isDoneToSameCharacter(draftReply, parsedPart, line, meant)
    : isSaidAlike(part.text, line) && isLineOfAddressedCharacter(draftReply, part, line);
};

const reactionOfOthers = /“|\b(?:he|him|his|she|hers?|they|them|neither|both)\b/i;

function isSameGesture(gesture: PlayerGesture, line: string): boolean {
  const [narratedAction = ''] = line.replace(/^You /, '').split(/[.,;]/);
  return [undefined, gesture].includes(line.startsWith('You ') ? findGesture(narratedAction) : undefined);
}

type Clause = NonNullable<ParsedMessage['clause']>;
type Phrase = NonNullable<Clause['object']>;

const opposites: Record<string, RegExp> = table({
  close: /^You [^.“”]*\b(?:open|unlock)\b/,
  shut: /^You [^.“”]*\b(?:open|unlock)\b/,
  lock: /^You [^.“”]*\b(?:open|unlock)\b/,
  open: /^You (?:close|shut|lock)\b/,
  unlock: /^You (?:close|shut|lock)\b/,
});

function hasSameMainVerb(verb: string, { text, wordings }: PrewrittenLine): boolean {
  if (opposites[verb]?.test(text)) return false;
  if (!isVerb(verb) || (generalVerbs.test(verb) && !/^(?:put|give|throw)$/.test(verb))) return true;
  const narratedVerb = /^You (\p{L}+)/u.exec(text)?.[1];
  const foreseen = wordings
    .flatMap(wording => wording.split(/[^\p{L}’'-]+/u))
    .filter(isVerb)
    .map(baseFormOf);
  const verbs = narratedVerb && isVerb(narratedVerb) ? [baseFormOf(narratedVerb), ...foreseen] : foreseen;
  // A general verb such as "give" isn't enough if the author expects certain verbs: "You give it a good loud one" fits
  // a scream, but not a squint.
  return (
    !verbs.length ||
    (generalVerbs.test(narratedVerb ?? '') && (generalVerbs.test(verb) || !foreseen.length)) ||
    verbs.some(other => isLikeVerb(verb, other))
  );
}

const generalVerbs =
  /^(?:get|take|go|have|do|make|put|give|start|begin|try|use|let|keep|come|turn|set|bring|find|want|play)$/;

const isLikeVerb = (one: string, other: string) =>
  one === other ||
  [...findPhraseMeaning(one).words].some(word => findPhraseMeaning(other).words.has(word)) ||
  hypernymsOfVerb(one, 2).includes(other) ||
  hypernymsOfVerb(other, 2).includes(one);

function hasSameObjectAndDirection(
  draftReply: ReplyInProgress,
  { clause }: ParsedMessage,
  { text, wordings }: PrewrittenLine,
): boolean {
  const { object, place, verb } = clause!;
  const words = [...meaningsOfAllWords(text), ...meaningsOfAllWords(wordings.join(' '))];
  const things = [findMainNoun(object), placingVerbs.test(verb) ? findMainNoun(place) : undefined].filter(
    noun => noun !== undefined,
  );
  if (!things.every(noun => isAmong(noun, words))) return false;
  // "It" in a line doesn't mean a part of the body: "You put it round his shoulders" doesn't fit an action on hands.
  const part = object && !object.isSomebody && unspecificNouns.test(object.head) ? object.head : undefined;
  if (part && /^You \p{L}+ it\b/u.test(text) && !wordings.some(wording => wording.includes(part))) return false;
  // A poke with a pen isn't one with a finger.
  const tool = findMainNoun(clause!.tool);
  if (tool && !isAmong(tool, words) && /^You [^.“”]*\b(?:fingers?|thumbs?|hands?|foot)\b/.test(text)) return false;
  const narratedAction = parseActionInLine(draftReply, text);
  // "Take the toad out" doesn't fit a line in which the toad is put somewhere.
  if (
    narratedAction &&
    away.test(`${verb} ${clause!.particle ?? place?.preposition}`) &&
    /^(?:put|hang|stick)$/.test(narratedAction.verb)
  )
    return false;
  const [own, other] = [findMainNoun(object), findMainNoun(narratedAction?.object)];
  if (!own || !other || isAmong(own, [...meaningsOfAllWords(text)]) || isAmong(other, [own])) return true;
  return !(handingVerbs.test(verb) && handingVerbs.test(narratedAction!.verb)) && !isOfAKind(own, other);
}

const away = /^(?:take|pull|lift|pick|fetch) (?:out|off|out of)$/;
const placingVerbs =
  /^(?:write|draw|paint|carve|scratch|put|place|lay|hang|stick|tie|balance|pop|stuff|pour|spill|throw)$/;
const handingVerbs = /^(?:give|hand|offer|pass|feed|bring|lend|put|wrap|cover|hold|eat|drink|wear|show)$/;

const findMainNoun = (phrase: Phrase | undefined) =>
  phrase && !phrase.isSomebody && isNoun(phrase.head) && !unspecificNouns.test(phrase.head) ? phrase.head : undefined;
const unspecificNouns =
  /^(?:way|end|side|edge|corner|line|word|lot|bit|piece|time|place|one|thing|go|look|moment|minute|breath|part|top|front|middle|hands?|arms?|fingers?|back|voice|kiss|hug)$/;

/** A coat and trousers are both clothes, but not the same kind of thing. */
const isOfAKind = (one: string, other: string) => {
  const [kinds, others] = [one, other].map(noun =>
    [noun, noun.replace(/s$/, '')].flatMap(word => hypernymsOfNoun(word)),
  );
  return kinds!.some(kind => wearable.test(kind) && others!.includes(kind));
};
const wearable = /^(?:clothing|garment|food|beverage|musical instrument|tool|animal|weapon|furniture)$/;

function isAmong(noun: string, words: readonly string[]): boolean {
  const [own = noun] = findPhraseMeaning(noun).words;
  const kinds = hypernymsOfNoun(noun, 2).slice(0, 8);
  return words.some(
    word =>
      word === own || kinds.includes(word) || (isNoun(word) && hypernymsOfNoun(word, 2).slice(0, 8).includes(noun)),
  );
}

function isDoneToSameCharacter(
  draftReply: ReplyInProgress,
  { clause, text }: ParsedMessage,
  line: PrewrittenLine,
  meant: readonly SampleCharacter[],
): boolean {
  const { object, to, place } = clause!;
  // "Take your hand off the switch" isn't about another character's hand.
  if (/^(?!i )\p{L}+ your\b/u.test(text) && line.text.startsWith('You ') && !/\byour\b/.test(line.wordings.join(' ')))
    return false;
  const other = [to, place].find(one => one?.isSomebody);
  // An action towards a person needs a line in which this person reacts: "I volley it at the man" doesn't fit a shot at
  // the goal.
  if (/^(?:at|to)$/.test(other?.preposition ?? '') && !reactionOfOthers.test(line.text)) return false;
  // "I sit down next to her" doesn't fit a line for "sit her down".
  const isBeside = other && !object && /^(?:sit|stand|lie|kneel)$/.test(clause!.verb);
  if (isBeside && !line.wordings.some(wording => /\b(?:by|with|next|beside|near|at|to|on|in)\b/.test(wording)))
    return false;
  // "I smile at the constable" doesn't fit a line about another character.
  const named = [object, to, place].find(one => one?.isSomebody && one.narratedText.startsWith('the '))?.head;
  const isKnown = (text: string) => text.includes(named!);
  if (
    named &&
    ![
      line.text,
      ...line.wordings,
      ...draftReply.presentCharacters.flatMap(({ name, alias = '' }) => [name, alias]),
    ].some(isKnown)
  )
    return false;
  const narratedObject = parseActionInLine(draftReply, line.text)?.object;
  const affectedCharacter = narratedObject?.isSomebody
    ? draftReply.presentCharacters.find(role => narrationNameOf(role) === narratedObject.narratedText)
    : undefined;
  if (
    object &&
    affectedCharacter &&
    !meant.includes(affectedCharacter) &&
    !getCharacterNameParts(affectedCharacter).some(name => text.includes(name))
  )
    return false;
  // "I wink at Nasrin" doesn't fit a line about another character.
  const met = draftReply.presentCharacters.filter(role =>
    getCharacterNameParts(role).some(name => new RegExp(`\\b(?:at|to|with) ${escapeRegExp(name)}\\b`).test(text)),
  );
  const [first = ''] = line.text.split('.');
  const isOthers = (role: SampleCharacter) =>
    !met.includes(role) && first.startsWith('You ') && first.endsWith(` ${narrationNameOf(role)}`);
  if (
    met.length &&
    !met.some(role => line.text.includes(narrationNameOf(role))) &&
    draftReply.presentCharacters.some(isOthers)
  )
    return false;
  const isToNobody = object && !object.isSomebody && !to && !place && /\b(?:on|round)$/.test(text);
  return !(
    isToNobody &&
    line.wordings.some(wording => /\b(?:on|round) (?:him|her|them|\p{L}+)$/u.test(wording)) &&
    !line.wordings.some(wording => /\b(?:on|round)$|\bmy\b|^wear\b/.test(wording))
  );
}

function parseActionInLine(draftReply: ReplyInProgress, line: string): Clause | undefined {
  const narratedAction = /^You ([^.“”!?—]+)/.exec(line)?.[1];
  return narratedAction
    ? draftReply.parse(
        `i ${narratedAction
          .replaceAll('’', "'")
          .replace(/\byour\b/g, 'my')
          .replace(/\byourself\b/g, 'myself')}`,
      ).clause
    : undefined;
}

const pastEventPattern =
  /^(?:i|we) (?:was|were|had|used to)\b|^(?:i|we)(?:'ve| have) been\b|^(?:some(?:body|one)|he|she|they|it|who(?:ever)?) (?:was|were|had|has|left|took|made|did|went|\p{L}{2,12}ed)\b|^(?:the|this|that|one|his|her) (?:\p{L}+ ){1,3}(?:is|was|has|had|are|were|have|isn't|wasn't|hasn't|hadn't|aren't|haven't)\b/u;
const isPast = (text: string) => {
  const [, verb = ''] = /^i (\p{L}+)/u.exec(text) ?? [];
  return pastEventPattern.test(text) || (isVerb(verb) && baseFormOf(verb) !== verb);
};
const politeYesOrNo = /^(?:yes|no|aye|right),? (?:sir|ma['’]am|madam|miss|captain|boss|chief)$/;
const statementsAboutOthers =
  /^(?:(?:and|so|but),? )*(?:(?:you(?! (?:can|may)\b)|he|she|it|they|there|this|that|nobody|somebody|everybody|everyone|someone|who|what|where|when|why|how)(?:['’]\p{L}+)?|(?:the|an?|your|his|her|their|its|these|those) (?:\p{L}+ ){1,3}?(?:is|are|was|were|has|have|had|can|will|would|does|did)|(?:is|are|was|were|do|does|did|has|have|aren't|weren't|didn't|haven't|don't) (?:you (?!want|like to|fancy|need|mind|going to|coming|ready)|(?!you\b)\p{L}))(?!.*\b(?:i|we)\b)/u;
/** Phrases for something that is said, not done: "that’s my street", "ears are fine". */
const statementPattern = /['’](?:s|re)\b|\b(?:is|are|was|were|you)\b/;
const isYes = (wording: string) => politeYesOrNo.test(wording) || /^(?:yes|no|aye|right)$/.test(wording);

/** Whether a line fits what the player says. The subject must be the same: "She's lovely" is not "you're lovely". */
function isSaidAlike(text: string, { text: line, wordings }: PrewrittenLine): boolean {
  const of = subjectOf(text);
  const others = wordings.map(subjectOf).filter(one => one !== undefined);
  // "I was asleep" and "somebody washed the plate" are about the past, so the player does nothing now.
  if (/^You (?!say\b|tell\b)/.test(line) && isPast(text) && !wordings.some(isPast)) return false;
  if (/^tell me\b/.test(text) && /^You tell\b/.test(line)) return false;
  // Statements about others don't mean that the player does something.
  if (
    /^You (?!say\b|tell\b)/.test(line) &&
    statementsAboutOthers.test(text) &&
    !wordings.some(wording => statementPattern.test(wording))
  )
    return false;
  // "Yes it is" doesn't fit a line for "yes, sir".
  if (!politeYesOrNo.test(text) && wordings.some(wording => politeYesOrNo.test(wording)) && wordings.every(isYes))
    return false;
  const isGreeting = /^(?:say |shout )?(?:hello|hi|hey|good (?:morning|evening|afternoon)) \p{L}/u;
  return (
    (!of || !others.length || others.includes(of)) &&
    (!isGreeting.test(text) || wordings.some(wording => isGreeting.test(wording)))
  );
}

function subjectOf(text: string): 'me' | 'you' | 'them' | undefined {
  const [, teller = '', one] =
    /^(i (?:tell|say|shout|whisper)(?: to)? (?:\p{L}+ ){1,3}?(?:that )?)?(i|we|my|our|you|your|he|she|they|his|her|their)\b/u.exec(
      text.replaceAll('’', "'"),
    ) ?? [];
  if (!one) return undefined;
  if (/^(?:i|we|my|our)$/.test(one)) return 'me';
  return one.startsWith('you') || teller ? 'you' : 'them';
}

function isLineOfAddressedCharacter(
  draftReply: ReplyInProgress,
  { to }: MessagePart,
  { text }: PrewrittenLine,
): boolean {
  const speaker = to && draftReply.addressedCharacter ? findSpeakerOfLine(draftReply, text) : undefined;
  return (
    !speaker ||
    speaker === draftReply.addressedCharacter ||
    text.includes(narrationNameOf(draftReply.addressedCharacter!))
  );
}
