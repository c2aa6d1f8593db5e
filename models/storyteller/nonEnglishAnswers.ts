import { table } from '../../kit/table';
import type { SampleCharacter } from '../../world/story';
import { reactionKindOfRemark } from './answering/reactions';
import type { InterpretedMessagePart } from './chosenOption';
import { countMatchingKeywords, meaningfulWordsOf, parseNonEnglishMessagePart } from './reading';
import type { ReplyInProgress } from './replyInProgress';
import { hasPhrasesInLanguage } from './words';

const MAX_ANSWERED_PARTS = 3;

/** Less is understood than in English, so the replies are simpler. */
export function answerNonEnglishMessage(page: ReplyInProgress, heard: readonly InterpretedMessagePart[]) {
  if (!hasPhrasesInLanguage(page.language)) return page.say(page.fresh(page.who.does));
  const paragraphs: string[] = [];
  let before: SampleCharacter | undefined;
  for (const one of heard.filter(one => !isSlight(one, heard.length))) {
    page.turnTo(one, before);
    if (one.part.to) before = page.who;
    const text = page.absent ? away[page.language] : answer(page, one);
    if (text && paragraphs.length < MAX_ANSWERED_PARTS) paragraphs.push(page.fill(text));
  }
  for (const text of paragraphs) page.say(text);
}

const away: Record<string, string> = table({
  de: '{Absent} ist nicht da.',
  es: '{Absent} no está aquí.',
  ja: '{absent}は、ここにいない。',
});

/** "Hello" and "sorry" need no answer of their own beside other remarks. */
const isSlight = ({ part, reading }: InterpretedMessagePart, count: number) =>
  count > 1 && /^(?:greet|sorry|agree|refuse)$/.test(reading.talk ?? '') && part.text.length < 16;

function answer(page: ReplyInProgress, { part, reading }: InterpretedMessagePart): string | undefined {
  const { told, moment, proposes, bids } = parseNonEnglishMessagePart(part.text, page.language, page.spelled);
  if (bids) return findKnownAnswer(page, true) ?? page.moment('bidden');
  if (part.isQuestion && !(proposes && told))
    return findKnownAnswer(page, part.to !== undefined) ?? page.moment('asked');
  if (told && !part.isRefused) {
    const own = findLineAboutTouchedThings(page);
    const line = own ?? (moment && page.moment(moment));
    return [told, line].filter(Boolean).join(page.language === 'ja' ? '' : ' ');
  }
  const own = reading.topic && page.who.asked?.[reading.topic];
  if (own && !page.isTold(own) && !page.abroad) return own;
  const kind = (reading.talk && reactionKindOfRemark[reading.talk]) ?? (part.isRefused ? 'refused' : 'told');
  // A statement must share two words with a line to get it as an answer; a question only one.
  return (kind === 'told' ? best(page, page.knownBy(page.who), 2) : undefined) ?? page.moment(kind);
}

type Entry = [keys: string, text: string];

const best = (page: ReplyInProgress, entries: Entry[], least = 1): string | undefined => {
  const { text } = page.reading;
  const words = meaningfulWordsOf(text);
  return entries
    .map(([keys, answer]) => ({ answer, hits: countMatchingKeywords(keys, words, text) }))
    .filter(({ answer, hits }) => hits >= least && !page.isTold(answer) && !page.abroad)
    .sort((a, b) => b.hits - a.hits)[0]?.answer;
};

const findLineAboutTouchedThings = (page: ReplyInProgress): string | undefined =>
  page.abroad
    ? undefined
    : (best(page, Object.entries(page.scene?.things ?? {})) ??
      best(page, Object.entries(page.telling.tale.things ?? {})));

function findKnownAnswer(page: ReplyInProgress, isForOne: boolean): string | undefined {
  if (page.abroad) return undefined;
  const { reading, who, here } = page;
  const common = reading.topic && who.asked?.[reading.topic];
  const own = best(page, page.knownBy(who)) ?? (common && !page.isTold(common) ? common : undefined);
  if (own || isForOne) return own;
  for (const role of here) {
    const answer = role === who ? undefined : best(page, page.knownBy(role));
    if (!answer) continue;
    page.who = role;
    return answer;
  }
  return findLineAboutTouchedThings(page);
}
