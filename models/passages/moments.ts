import type { Character } from '@/types/character';
import type { MediaEntry } from '@/types/media';
import { iterateInSteps } from '../../kit/yieldToOtherTasks';
import { keepVisibleNarration, removeSpeechAndThoughts } from '../language/narrationText';
import { findQuotations, type Quotation } from '../language/quotes';
import { splitSentencesKeepingMarkup } from '../language/sentences';
import { createCharacterByDescriptionFinder } from './cast';
import {
  createMentionedPeopleTracker,
  isUnnamedStranger,
  type MentionedPeopleTracker,
  type PersonMention,
  toSingularWords,
} from './mentionedPeople';

/** A paragraph of a reply, or the part of it that one person speaks. */
export interface PassagePart {
  text: string;
  speaker?: Character;
  /** The user speaks this passage. */
  isPlayer?: boolean;
  said: readonly string[];
  /** Narration around the speech, without tags such as "says Finn". */
  told: readonly NarratedSentence[];
  place?: MediaEntry;
  /** Time of day and weather in the reply, as words for the image prompt. */
  sky?: string;
}

export interface NarratedSentence {
  text: string;
  /** The sentence comes after speech in the same passage. */
  isAfter?: boolean;
  people: readonly Character[];
  hasPlayer: boolean;
}

const SAYS =
  'says?|said|asks?|asked|answers?|answered|repl(?:y|ies|ied)|adds?|added|whispers?|whispered|calls?|called|murmurs?|murmured|mutters?|muttered|shouts?|shouted|cry|cries|cried|yells?|yelled|roars?|roared|screams?|screamed|snaps?|snapped|sighs?|sighed|repeats?|repeated|tells?|told|explains?|explained|insists?|insisted|admits?|admitted|continues?|continued|goes on|begins?|began|offers?|offered|agrees?|agreed|announces?|announced|promises?|promised|warns?|warned|hiss|hisses|hissed|growls?|growled|breathes?|breathed|sags?t|frags?t|ruft|flüstert|antwortet|meint|murmelt|dices?|pregunta|susurra|responde|contesta|grita|murmura';
const SAYS_WHO = new RegExp(`^[\\s,;–—-]*(?:${SAYS}|comes?|came) `, 'iu');
const WHO_SAYS = new RegExp(`^ (?:\\p{L}+ly |then |only |just )?(?:${SAYS})\\b`, 'iu');

type Speaker = Character | 'player' | 'nobody';

/** Finds the speaker whom the text beside a quotation names. "nobody" is a voice whose speaker can't be seen. */
function teller(text: string, mentions: readonly PersonMention[]): Speaker | undefined {
  const says = SAYS_WHO.exec(text)?.[0].length;
  const who = says
    ? mentions.find(({ at }) => at >= says && at <= says + 'Captain '.length)
    : mentions.find(({ end, isOwner }) => !isOwner && WHO_SAYS.test(text.slice(end)));
  if (who && !who.isOwner) return who.person ?? 'player';
  // Whether "you" is named as the speaker after a quotation; this also works in Japanese.
  const isPlayer = /^[,;–—-]*\s*[\p{Ll}\p{Lo}]/u.test(text) && mentions.some(({ at, person }) => at < 3 && !person);
  return says ? 'nobody' : isPlayer ? 'player' : undefined;
}

const SMALL =
  /^(?:(?:and|but|then|now|so|when|as|while|still|again|there (?:is|are)|up|down|in|out|\p{L}+ly)(?: comes?)? )*$/iu;
const isSubject = ({ at }: PersonMention, text: string) =>
  SMALL.test(
    text
      .slice(0, at)
      .split(/[,;:–—…]\s*/)
      .at(-1)!,
  );
const WORDS_BEFORE_ABSENT_PEOPLE = /\b(?:about|from|of|without|for|since|after) (?:\p{L}+ )?$/iu;
const BODY =
  /^ (?:\p{L}+ )?(?:eyes?|hands?|face|head|hair|arms?|shoulders?|mouth|smile|lips|foot|feet|legs?|knees?|fingers?|thumbs?|back|chin|nose|ears?|cheeks?|teeth|beard|horns|wings|tail|sleeves?|coat|jersey|shirt|dress|hat|hood|cloak|apron|spectacles|glasses|pyjamas|jacket|collar|gloves?)\b/iu;

interface Sentence extends NarratedSentence {
  start: number;
  /** Speaker of the quotation beside this sentence, if the sentence names one. */
  teller?: Speaker;
  actor?: Character;
}

function read(raw: string, start: number, company: MentionedPeopleTracker): Sentence {
  // In Spanish, the narration after speech begins with a dash.
  const text = raw.replace(/^—\s*/, '');
  const plain = keepVisibleNarration(text);
  const all = company.mentionsIn(plain);
  // Two mentions joined by "is" or "was" are the same person: "The first customer is Mrs Gantry".
  const mentions = all.filter(({ end }, i) => !/^ (?:is|was) $/.test(plain.slice(end, all[i + 1]?.at ?? end)));
  const isSeen = ({ at, end, isOwner }: PersonMention) =>
    !WORDS_BEFORE_ABSENT_PEOPLE.test(plain.slice(0, at)) &&
    (!isOwner || BODY.test(plain.slice(end).replace(/^[’']s?/, '')));
  const subject = mentions.find(one => isSubject(one, plain));
  const seen = mentions.filter(isSeen).sort((a, b) => Number(b === subject) - Number(a === subject));
  const people = [...new Set(seen.flatMap(({ person }) => person ?? []))];
  const told = removeSpeechAndThoughts(text);
  const sentence = {
    text,
    start,
    people,
    hasPlayer: mentions.some(({ person }) => !person),
    teller: teller(told, company.mentionsIn(told)),
    actor: subject ? subject.person : people[0],
  };
  company.remember(people);
  return sentence;
}

/** Whether a quotation is speech. It isn't in "the sign says “Closed”" or "a jar marked “Odd”". */
const isSaid = ({ words }: Quotation, before: string, after: string) =>
  !/\p{L}\s*$/u.test(before) || /[.,!?…]\*?$/.test(words) || SAYS_WHO.test(after);

/** Speakers in the order in which they last spoke. */
type Spoken = Set<Speaker | undefined>;

function speaks(spoken: Spoken, speaker?: Speaker) {
  spoken.delete(speaker);
  spoken.add(speaker);
}

/** If the text doesn't name the next speaker, two speakers take turns. */
function findNextSpeaker(spoken: Spoken) {
  const [other, last] = spoken;
  return last && spoken.size === 2 ? other : undefined;
}

const isLeading = ({ text }: Sentence) => /[,:]$/.test(text);
const isSpeakerTag = ({ text, teller }: Sentence) =>
  /^[,;–—-]*\s*\p{Ll}/u.test(text) || (Boolean(teller) && text.length < 60);

interface Turn {
  start: number;
  speaker?: Speaker;
  said: string[];
  told: Sentence[];
}

function splitAtSpeakerChanges(
  passage: string,
  company: MentionedPeopleTracker,
  spoken: Spoken,
  previousActor?: Character,
): Turn[] {
  const all = findQuotations(passage);
  const beside = (i: number) => passage.slice(all[i - 1]?.end ?? 0, all[i]?.start);
  const quotations = all.filter((one, i) => isSaid(one, beside(i), beside(i + 1)));
  const narrationBetweenQuotations = [...quotations, undefined].map((one, i) => {
    let at = quotations[i - 1]?.end ?? 0;
    return splitSentencesKeepingMarkup(passage.slice(at, one?.start)).map(text => {
      at = passage.indexOf(text, at);
      return read(text, at, company);
    });
  });
  const turns: Turn[] = [{ start: 0, said: [], told: narrationBetweenQuotations[0]! }];
  for (const [i, { start, words }] of quotations.entries()) {
    const turn = turns.at(-1)!;
    const last = narrationBetweenQuotations[i]!.at(-1);
    const [next] = narrationBetweenQuotations[i + 1]!;
    const isOfLast =
      i > 0 && narrationBetweenQuotations[i]!.length === 1 && last && isSpeakerTag(last) && !isLeading(last);
    const isOfNext = next && isLeading(next) && i < quotations.length - 1 && !isSpeakerTag(next);
    const speaker =
      (isOfNext ? undefined : next?.teller) ??
      (last && isLeading(last) ? (last.teller ?? last.actor) : undefined) ??
      (isOfLast ? turn.speaker : last?.actor) ??
      turn.speaker ??
      next?.actor ??
      (last?.hasPlayer && !last.people.length ? 'player' : undefined) ??
      narrationBetweenQuotations[i]!.findLast(({ actor }) => actor)?.actor ??
      (i === 0 && !last && previousActor !== [...spoken].at(-1) ? previousActor : undefined) ??
      findNextSpeaker(spoken);
    speaks(spoken, speaker);
    if (i > 0 && speaker !== turn.speaker) {
      // If the sentence before a quotation says what the speaker does, it belongs to the speaker's part.
      const own = last && !isOfLast && last.actor === speaker ? turn.told.pop() : undefined;
      turns.push({ start: own?.start ?? start, speaker, said: [words], told: own ? [{ ...own, isAfter: false }] : [] });
    } else {
      turn.speaker = speaker;
      turn.said.push(words);
    }
    const [tag, ...rest] = narrationBetweenQuotations[i + 1]!;
    for (const one of [...(tag && !isSpeakerTag(tag) ? [tag] : []), ...rest])
      turns.at(-1)!.told.push({ ...one, isAfter: true });
  }
  return turns;
}

/**
 * Recognizes a person who is first described and then named: in "The last is a boy. … “Hullo,” says Finn", the boy is
 * Finn.
 */
function named(turns: readonly Turn[], cast: readonly Character[]) {
  const met = new Set(
    turns.flatMap(({ speaker, told: sentences }) => [
      ...sentences.flatMap(({ people }) => people),
      ...(typeof speaker === 'object' ? [speaker] : []),
    ]),
  );
  const order = new Map([...met].map((one, i) => [one, i]));
  const placeOf = (one: Character) => order.get(one) ?? -1;
  const calledSo = createCharacterByDescriptionFinder(cast);
  return (person: Character) => {
    if (!isUnnamedStranger(person)) return person;
    const words = toSingularWords(/^.*?(?= (?:in|with|wearing) |$)/.exec(person.description!)![0]);
    const same = calledSo(words).filter(one => placeOf(one) > placeOf(person));
    return same.length === 1 ? same[0]! : person;
  };
}

interface Read {
  passage: string;
  turns: Turn[];
}

function* reading(passages: readonly string[], cast: readonly Character[], shown: readonly Character[]) {
  const company = createMentionedPeopleTracker(cast);
  company.remember(shown);
  const spoken: Spoken = new Set();
  let before: Character | undefined;
  for (const text of passages) {
    const passage = text.replace(/\s+/g, ' ');
    const turns = splitAtSpeakerChanges(passage, company, spoken, before);
    before = turns.at(-1)?.told.at(-1)?.actor;
    yield { passage, turns };
  }
}

function asMoments(read: readonly Read[], cast: readonly Character[]): PassagePart[] {
  const same = named(
    read.flatMap(({ turns }) => turns),
    cast,
  );
  return read.flatMap(({ passage, turns }) =>
    turns.map(
      ({ start, speaker, said, told: sentences }, i): PassagePart => ({
        text: passage.slice(start, turns[i + 1]?.start).trim(),
        ...(typeof speaker === 'object' && { speaker: same(speaker) }),
        ...(speaker === 'player' && { isPlayer: true }),
        said,
        told: sentences.map(({ text, people, hasPlayer, isAfter }) => ({
          text,
          people: [...new Set(people.map(same))],
          hasPlayer,
          isAfter,
        })),
      }),
    ),
  );
}

/** Audio, pictures and videos use the same result. */
export const assignSpeakersToPassages = (
  passages: readonly string[],
  cast: readonly Character[],
  shown: readonly Character[] = [],
) => asMoments([...reading(passages, cast, shown)], cast);

/** The function pauses regularly so that other requests can run. */
export async function assignSpeakersInSteps(
  passages: readonly string[],
  cast: readonly Character[],
  shown: readonly Character[] = [],
) {
  const read: Read[] = [];
  for await (const one of iterateInSteps(reading(passages.flatMap(splitLongPassage), cast, shown))) read.push(one);
  return asMoments(read, cast);
}

const splitLongPassage = (passage: string) =>
  passage.length > 3000 ? (passage.match(/.{1,3000}(?:[.!?…]["”’»]?\s|$)|.{1,3000}/gsu) ?? []) : passage;

/** The numbered choices for the user at the end of the reply are left out. */
export const splitReplyIntoPassages = (content: string) =>
  content
    .split(/\n{2,}/)
    .map(passage => passage.trim())
    .filter(passage => /\p{L}/u.test(passage) && !/^\d+\. /.test(passage));
