import type { Arc, Chapter } from '@/types/chat';

/** What the story's memory holds, and what it saves: figures of a branch's chapters and arcs. */

/** The messages that a chapter covers, and the chapters that an arc may cover. */
export const CHAPTER_SIZE = 20;
export const ARC_SIZE = { min: 5, max: 50 } as const;

type Chapters = readonly Chapter[];
type Arcs = readonly Arc[];

const sum = <T>(list: readonly T[], value: (item: T) => number | undefined) =>
  list.reduce((total, item) => total + (value(item) ?? 0), 0);

const isWithin = ({ chaptersFrom, chaptersTo }: Arc, { chapterNumber }: Chapter) =>
  chapterNumber >= chaptersFrom && chapterNumber <= chaptersTo;

export const isCovered = (chapter: Chapter, arcs: Arcs) => arcs.some(arc => isWithin(arc, chapter));
export const chaptersOf = (arc: Arc, chapters: Chapters) => chapters.filter(chapter => isWithin(arc, chapter));

/** The chapters that a new arc can take. An arc that is switched off holds its chapters all the same. */
export const uncoveredChapters = (chapters: Chapters, arcs: Arcs) =>
  chapters.filter(chapter => !isCovered(chapter, arcs));

export const summarisedMessages = (chapters: Chapters) =>
  sum(chapters, ({ messagesFrom, messagesTo }) => messagesTo - messagesFrom + 1);

/** The tokens of all messages that chapters stand for. */
export const sourceTokens = (chapters: Chapters) => sum(chapters, ({ messagesTokens }) => messagesTokens);

/** What the storyteller reads in their place. */
export const tokensInUse = (chapters: Chapters, arcs: Arcs) =>
  sum(
    [...uncoveredChapters(chapters, arcs), ...arcs].filter(({ disabled }) => !disabled),
    ({ summaryTokens }) => summaryTokens,
  );

/** How much less `now` is than `before`, in whole percent; negative when it is more. */
export const percentSaved = (before: number | undefined, now: number | undefined) =>
  before ? Math.round(((before - (now ?? 0)) / before) * 100) : 0;

export const percentSavedByChapter = ({ messagesTokens, summaryTokens }: Chapter) =>
  percentSaved(messagesTokens, summaryTokens);

/** An arc saves on the summaries of its chapters, not on their messages. */
export function arcTokenStats(arc: Arc, chapters: Chapters) {
  const chaptersTokens = sum(chaptersOf(arc, chapters), ({ summaryTokens }) => summaryTokens);
  const arcSummaryTokens = arc.summaryTokens ?? 0;
  return { chaptersTokens, arcSummaryTokens, percentageSaved: percentSaved(chaptersTokens, arcSummaryTokens) };
}

/** How many chapters can be written now. The newest messages always stay as they are. */
export function chaptersOffered(messageCount: number | undefined, chapters: Chapters) {
  if (!messageCount || messageCount < 2 * CHAPTER_SIZE) return 0;
  return Math.max(0, Math.floor((messageCount - summarisedMessages(chapters) - CHAPTER_SIZE) / CHAPTER_SIZE));
}

export const latestNumber = (numbers: readonly number[]) => Math.max(0, ...numbers);
