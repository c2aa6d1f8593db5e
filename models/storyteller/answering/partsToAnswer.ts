/*
 * Works out which parts of a player's message deserve a reply and which character they are meant
 * for. selectPartsToAnswer groups neighbouring remarks into rows, scores each row and keeps its
 * best remark; the other functions spot corrections, small talk, explanations and written text, or
 * find the character addressed. They share one draftReply, whose selectPart makes a part current
 * before the fields and lookups that depend on it are read. Calling these functions can therefore
 * leave a different part selected than before.
 */
import type { InterpretedMessagePart } from '../chosenOption';
import { findPrewrittenLineForAction } from '../prewrittenLines';
import { isSentenceFragment, type ReplyInProgress } from '../replyInProgress';
import { findStoryAnswer } from '../storyAnswers';
import { findRequestToCharacter } from './characterRequests';
import { confessionPattern, isPartOfConfession, promisePattern } from './confessions';
import { findProposedAction } from './proposals';
import { findNewlyMentionedRelative } from './statementAnswers';

/** "I meant the king" repeats the player's previous message, addressed to the king. */
export function repeatMessageForCorrectedListener(
  draftReply: ReplyInProgress,
  messageParts: readonly InterpretedMessagePart[],
): InterpretedMessagePart[] | undefined {
  // Takes the name out of the first correction, so "i meant the king" gives "the king". A part
  // with an empty text but an addressee counts as a correction too.
  const name = messageParts
    .map(({ part }) => listenerCorrectionPattern.exec(part.text)?.[1] ?? (part.text ? undefined : part.to))
    .find(Boolean);
  // One part with any other text cancels the correction, because repeating the previous message
  // would then swallow a new remark.
  if (!name || messageParts.some(({ part }) => part.text && !listenerCorrectionPattern.test(part.text)))
    return undefined;
  // The earlier parts are copied with only their addressee changed. Without a previous message
  // there is nothing to repeat, so the result is undefined.
  const before = draftReply.parsePreviousMessage();
  return before.length
    ? before.map(({ part, parsedPart }) => ({ parsedPart, part: { ...part, to: name } }))
    : undefined;
}

/**
 * The anchors demand that the whole part is the correction. The name may have a title and at most
 * two words: "i meant the old king" matches, "i meant the very old king" doesn't.
 */
export const listenerCorrectionPattern =
  /^(?:no )?i (?:mean|meant|said|ask(?:ed)?|(?:talk|speak) to|was talking to|am talking to|'m talking to) (?:to )?((?:the |mr |mrs )?\p{L}+(?: \p{L}+)?)$/u;

/**
 * Matches only a bare introduction such as "i say quietly". With the spoken words in the same
 * part, as in "i say hello", it fails and the remark keeps its weight.
 */
const speechIntroduction =
  /^(?:i )?(?:say|ask|reply|answer|whisper|shout|call|mutter|murmur|hiss|yell|tell (?:him|her|them))(?: (?:back|out|softly|quietly|loudly|again|to (?:him|her|them)|him|her|them))?$/;

const tagQuestion =
  /^(?:isn't|aren't|wasn't|weren't|don't|doesn't|didn't|haven't|hasn't|can't|won't|wouldn't) (?:it|you|he|she|they|we|i)$/;

/**
 * Each alternative must fill the whole part, so "i think" is slight but "i think he lied" isn't.
 * The last one takes any single word of five or more letters ending in "ly".
 */
const slight =
  /^(?:you can (?:tell|trust|talk to) me|i won't tell(?: anyone| anybody)?|and|also|wait|no wait|no thanks|no thank you|yes please|honestly|here|now|good|just (?:one|once|a little|a bit)|you know|(?:i have|i've got|there is|there's) (?:to tell you something|something (?:i have )?to tell you)|(?:please )?don't be (?:scared|afraid|frightened|hurt|angry|cross|mad|upset|sad)|hurry up|hurry|be quick|quick|please|look|listen|listen to me|shh|hello|hi|hey|excuse me|ow|ouch|sir|ok so|i (?:think|guess|suppose|believe|reckon|hope|mean|promise|swear)|\p{L}{3,}ly)$/u;

/** In "Did you love him? The old prince" the second part only explains the first. */
export const isExplanationOfPreviousPart = (
  { part }: InterpretedMessagePart,
  before: InterpretedMessagePart | undefined,
) =>
  // Possible answers that the player adds to a question: "Who did it, you or them?"
  (before?.part.isQuestion === true &&
    /^(?:(?:you|me|him|her|them|us) or \p{L}+|(?:just |only )?(?:you|me|us) and (?:you|me|us|him|her|them))$/u.test(
      part.text,
    )) ||
  // Details that the player adds to a question: "What does it say? After the M."
  (before?.part.isQuestion === true &&
    /^(?:after|before|with|without|for|from|in|on|at|about|like|because of|word|just|only|exactly)(?:,? \p{L}+){1,7}$/u.test(
      part.text,
    ) &&
    !/\b(?:i|you|he|she|it|we|they|me|is|are)\b/.test(part.text)) ||
  (before?.part.isQuestion === true &&
    !part.isQuestion &&
    !part.isQuoted &&
    /^(?:the|my|your|his|her|their) /.test(part.text) &&
    isSentenceFragment(part.text.replace(/^(the|my|your|his|her|their) \p{L}+ (?=\p{L}+$)/u, '$1 ')));

/** "Yes", "ok" and "hello" need no answer of their own beside other remarks. */
export const isTrivialRemark = ({ part, parsedPart }: InterpretedMessagePart, count: number) =>
  count > 1 &&
  (slight.test(part.text) ||
    (/^when\b/.test(part.text) && !part.isQuestion) ||
    /^never ?mind\b/.test(part.text) ||
    /^(?:come on|hang on|hold on|wait)(?: a (?:sec|second|minute|moment))?$/.test(part.text) ||
    /^(?:and )?(?:a )?one(?:,? (?:a |and )?(?:two|three|four))*$/.test(part.text) ||
    (part.isQuestion && tagQuestion.test(part.text)) ||
    (part.isQuestion && /^(?:sorry|ok|okay|right|yes|no|please|huh|eh|what|really)$/.test(part.text)) ||
    /^(?:i )?(?:see|find out|watch) (?:what|if|whether|how)\b/.test(part.text) ||
    speechIntroduction.test(part.text) ||
    /^(?:tell me(?: \p{L}+ly)?|excuse me, \p{L}+|(?:so )?(?:am|do|did|have|was|can) i)$/u.test(part.text) ||
    (!part.isQuestion &&
      /^(?:agree|greet|joke|odd|bored|refuse)$/.test(parsedPart.talk ?? '') &&
      part.text.split(' ').length < 3));

/** Text that the player writes down is not spoken: "Write back: who are you?" */
export const isTextWrittenDownInStory = ({ messageParts }: ReplyInProgress, one: InterpretedMessagePart) => {
  // indexOf compares identity, so the part must be the object from messageParts itself, not a copy
  // like those selectPartsToAnswer returns.
  const place = messageParts.indexOf(one);
  const written = messageParts.slice(0, place).findLast(({ part }) => part.isWording);
  if (!written?.parsedPart.actionKind) return false;
  // After the nearest earlier writing action, three things count as written: the rest of its
  // sentence, a later question without an addressee, and a quotation directly behind it.
  return (
    written.part.sentence === one.part.sentence ||
    (one.part.isQuestion && !one.part.to) ||
    (one.part.isQuoted && messageParts[place - 1] === written)
  );
};

/**
 * Separates speech from actions and requests, which need their own answers. Quoted words count as
 * speech even if they parse as an action.
 */
const isSaying = (draftReply: ReplyInProgress, { part, parsedPart }: InterpretedMessagePart) =>
  !part.isQuestion &&
  !part.isRefused &&
  !(part.to && findRequestToCharacter(draftReply, part)) &&
  (part.isQuoted || !parsedPart.actionKind || isPartOfConfession(draftReply, part));

/**
 * Scores run from 0 to 5. A promise that parses as "agree" and has a topic gets 2 + 0 + 1 = 3; a
 * part without any talk kind still gets the middle point.
 */
const getImportance = ({ part, parsedPart: { talk, topic } }: InterpretedMessagePart) =>
  (confessionPattern.test(part.text) ? 3 : promisePattern.test(part.text) || findProposedAction(part) ? 2 : 0) +
  (talk && /^(?:speech|claim|wow|greet|agree)$/.test(talk) ? 0 : 1) +
  (topic ? 1 : 0);

export function findAddressedCharacter(
  draftReply: ReplyInProgress,
  messageParts: readonly InterpretedMessagePart[],
): ReplyInProgress['respondingCharacter'] | undefined {
  const addressedCharacters = new Set<ReplyInProgress['respondingCharacter']>();
  for (const [i, one] of messageParts.entries()) {
    // An action right before a quotation can show who hears it, even if it names no addressee.
    const isBeforeSpeech =
      one.parsedPart.actionKind !== undefined && !one.part.isQuoted && messageParts[i + 1]?.part.isQuoted;
    if (!(one.part.to || isBeforeSpeech) || one.part.isTurn) continue;
    draftReply.selectPart(one);
    const meant =
      draftReply.addressedCharacter ??
      (isBeforeSpeech && draftReply.isDoneToThem ? draftReply.respondingCharacter : undefined);
    if (meant && !meant.isSilent) addressedCharacters.add(meant);
  }
  // The set merges repeated mentions of one character. Two different characters leave the listener
  // undecided, so the result is undefined.
  return addressedCharacters.size === 1 ? [...addressedCharacters][0] : undefined;
}

export function findPreviouslyMentionedCharacter(
  draftReply: ReplyInProgress,
  first: InterpretedMessagePart | undefined,
): ReplyInProgress['respondingCharacter'] | undefined {
  let before: ReplyInProgress['respondingCharacter'] | undefined;
  // Without a first part, or with one that isn't in the list, the slice is empty and nobody is
  // found.
  for (const one of draftReply.messageParts.slice(0, Math.max(0, first ? draftReply.messageParts.indexOf(first) : 0))) {
    // The character found so far is passed back in, so later parts are read with that character in
    // mind. Parts that neither address nor affect anybody leave it unchanged.
    draftReply.selectPart(one, before);
    if (one.part.to || draftReply.isDoneToThem) before = draftReply.respondingCharacter;
  }
  return before;
}

function isStoryAwaiting(
  draftReply: ReplyInProgress,
  one: InterpretedMessagePart,
  listener: ReplyInProgress['respondingCharacter'] | undefined,
): boolean {
  // The selection is not restored afterwards, so callers must select their own part again before
  // relying on draftReply.
  draftReply.selectPart(one, undefined, listener);
  return findStoryAnswer(draftReply) !== undefined || findPrewrittenLineForAction(draftReply, one.part) !== undefined;
}

/** Of several remarks in a row only the most important one is answered, and any that mentions the player's family. */
export function selectPartsToAnswer(
  draftReply: ReplyInProgress,
  messageParts: readonly InterpretedMessagePart[],
  listener: ReplyInProgress['respondingCharacter'] | undefined,
): InterpretedMessagePart[] {
  const rows: InterpretedMessagePart[][] = [];
  for (const one of messageParts) {
    const row = rows.at(-1);
    // Each remark is compared with the first of its row. One without an addressee joins, but one
    // that names somebody else, or names somebody when the first didn't, starts a new row.
    if (
      row &&
      isSaying(draftReply, one) &&
      isSaying(draftReply, row[0]!) &&
      (!one.part.to || one.part.to === row[0]!.part.to)
    )
      row.push(one);
    else rows.push([one]);
  }
  return rows.flatMap(row => {
    // A remark alone in its row is kept anyway, so the story lookups are skipped for it.
    const isAwaitedHere = (one: InterpretedMessagePart) => row.length > 1 && isStoryAwaiting(draftReply, one, listener);
    const isOfFamily = ({ part }: InterpretedMessagePart) =>
      findNewlyMentionedRelative(draftReply, part.text) !== undefined;
    // Awaited remarks score 4 to 9, family remarks a flat 3, others 0 to 5. An awaited greeting
    // (4) beats a family remark (3), but a confession with a topic (5) can beat both. Equal scores
    // keep the earlier remark first, because the sort is stable.
    const ranked = row
      .map(one => ({
        one,
        score: isAwaitedHere(one) ? 4 + getImportance(one) : isOfFamily(one) ? 3 : getImportance(one),
      }))
      .sort((a, b) => b.score - a.score);
    const { one: best } = ranked[0]!;
    const to = best.part.to ?? row[0]!.part.to;
    // Filtering the row instead of the ranking keeps the player's order. The copies share one
    // addressee, so a remark that named nobody still reaches the row's listener.
    return row
      .filter(one => one === best || (isOfFamily(one) && !isAwaitedHere(one)))
      .map(one => ({ ...one, part: { ...one.part, to } }));
  });
}
