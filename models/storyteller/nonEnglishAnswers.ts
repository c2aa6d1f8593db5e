/*
 * Answers a message in a language other than English part by part. Each part is selected on the
 * shared draft and turned into at most one paragraph, and the paragraphs are said together at the
 * end. The draft's responding character is shared state: selecting a part and looking for an
 * answer can both change it, so the steps within the loop must keep their order.
 */
import { table } from '../../kit/table';
import type { SampleCharacter } from '../../world/story';
import { reactionKindOfRemark } from './answering/reactions';
import type { InterpretedMessagePart } from './chosenOption';
import { countMatchingKeywords, meaningfulWordsOf, parseNonEnglishMessagePart } from './reading';
import type { ReplyInProgress } from './replyInProgress';
import { hasPhrasesInLanguage } from './words';

/**
 * Counts paragraphs, not parts: a part that gets no text uses up none of the three.
 */
const MAX_ANSWERED_PARTS = 3;

/** Less is understood than in English, so the replies are simpler. */
export function answerNonEnglishMessage(draftReply: ReplyInProgress, messageParts: readonly InterpretedMessagePart[]) {
  // Without phrases for the language, a gesture of the responding character is the whole reply.
  if (!hasPhrasesInLanguage(draftReply.language))
    return draftReply.say(draftReply.pickUnusedLine(draftReply.respondingCharacter.does));
  const paragraphs: string[] = [];
  let before: SampleCharacter | undefined;
  for (const one of messageParts.filter(one => !isSlight(one, messageParts.length))) {
    // Must come first, because everything below reads the absent person, the responding character
    // and the parsed part from the draft.
    draftReply.selectPart(one, before);
    // Noted before answering, since findKnownAnswer may hand the part to somebody else. Parts
    // addressed to nobody leave the earlier character in place.
    if (one.part.to) before = draftReply.respondingCharacter;
    const text = draftReply.absent ? away[draftReply.language] : answerPart(draftReply, one);
    // Placeholders are filled at once, while the character who answers this part is still the
    // current one.
    if (text && paragraphs.length < MAX_ANSWERED_PARTS) paragraphs.push(draftReply.fill(text));
  }
  for (const text of paragraphs) draftReply.say(text);
}

const away: Record<string, string> = table({
  de: '{Absent} ist nicht da.',
  es: '{Absent} no está aquí.',
  ja: '{absent}は、ここにいない。',
});

/** "Hello" and "sorry" need no answer of their own beside other remarks. */
const isSlight = ({ part, parsedPart }: InterpretedMessagePart, count: number) =>
  count > 1 && /^(?:greet|sorry|agree|refuse)$/.test(parsedPart.talk ?? '') && part.text.length < 16;

/**
 * The first case that applies decides: a bid, a question, a narrated action, a known topic, and
 * last a plain remark. A question that proposes an action is treated as the action.
 */
function answerPart(draftReply: ReplyInProgress, { part, parsedPart }: InterpretedMessagePart): string | undefined {
  const { narratedAction, reactionKind, proposes, bids } = parseNonEnglishMessagePart(
    part.text,
    draftReply.language,
    draftReply.findNameSpelling,
  );
  // Only the responding character may answer a bid; the others present are not asked.
  if (bids) return findKnownAnswer(draftReply, true) ?? draftReply.chooseReactionLine('bidden');
  if (part.isQuestion && !(proposes && narratedAction))
    return findKnownAnswer(draftReply, part.to !== undefined) ?? draftReply.chooseReactionLine('asked');
  if (narratedAction && !part.isRefused) {
    // A line about the thing touched is preferred to a general reaction, and either one follows
    // the narrated action.
    const own = findLineAboutTouchedThings(draftReply);
    const line = own ?? (reactionKind && draftReply.chooseReactionLine(reactionKind));
    return [narratedAction, line].filter(Boolean).join(draftReply.language === 'ja' ? '' : ' ');
  }
  const own = parsedPart.topic && draftReply.respondingCharacter.asked?.[parsedPart.topic];
  if (own && !draftReply.isTold(own) && !draftReply.foreignLanguage) return own;
  // The kind of remark decides before the refusal does, and "told" is what remains.
  const kind = (parsedPart.talk && reactionKindOfRemark[parsedPart.talk]) ?? (part.isRefused ? 'refused' : 'told');
  // A statement must share two words with a line to get it as an answer; a question only one.
  return (
    (kind === 'told'
      ? findBestAnswer(draftReply, draftReply.answersKnownBy(draftReply.respondingCharacter), 2)
      : undefined) ?? draftReply.chooseReactionLine(kind)
  );
}

type Entry = [keys: string, text: string];

/**
 * Needs at least `least` matching keywords, and skips answers already told. The most matches win,
 * and on a tie the earlier entry does.
 */
const findBestAnswer = (draftReply: ReplyInProgress, entries: Entry[], least = 1): string | undefined => {
  const { text } = draftReply.parsedPart;
  const words = meaningfulWordsOf(text);
  return entries
    .map(([keys, answer]) => ({ answer, hits: countMatchingKeywords(keys, words, text) }))
    .filter(({ answer, hits }) => hits >= least && !draftReply.isTold(answer) && !draftReply.foreignLanguage)
    .sort((a, b) => b.hits - a.hits)[0]?.answer;
};

/**
 * Things of the current scene come before those of the whole story.
 */
const findLineAboutTouchedThings = (draftReply: ReplyInProgress): string | undefined =>
  draftReply.foreignLanguage
    ? undefined
    : (findBestAnswer(draftReply, Object.entries(draftReply.scene?.things ?? {})) ??
      findBestAnswer(draftReply, Object.entries(draftReply.storyContext.storyContent.things ?? {})));

/**
 * Tries the responding character's knowledge, then their line on the topic. Only a question to
 * nobody in particular goes on to the others present, and then to the things around.
 */
function findKnownAnswer(draftReply: ReplyInProgress, isForOne: boolean): string | undefined {
  if (draftReply.foreignLanguage) return undefined;
  const { parsedPart, respondingCharacter, presentCharacters } = draftReply;
  const common = parsedPart.topic && respondingCharacter.asked?.[parsedPart.topic];
  const own =
    findBestAnswer(draftReply, draftReply.answersKnownBy(respondingCharacter)) ??
    (common && !draftReply.isTold(common) ? common : undefined);
  if (own || isForOne) return own;
  for (const role of presentCharacters) {
    const answer =
      role === respondingCharacter ? undefined : findBestAnswer(draftReply, draftReply.answersKnownBy(role));
    if (!answer) continue;
    // The one who knows the answer becomes the speaker, so that the placeholders are filled for
    // them.
    draftReply.respondingCharacter = role;
    return answer;
  }
  return findLineAboutTouchedThings(draftReply);
}
