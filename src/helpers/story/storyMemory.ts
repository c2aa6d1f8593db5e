import type { Arc, Chapter } from '@/types/chat';

/** Number of messages that one chapter (a summary in the story's memory) covers. */
export const CHAPTER_SIZE = 20;
export const CHAPTERS_PER_ARC = { min: 5, max: 50 } as const;

type Chapters = readonly Chapter[];
type Arcs = readonly Arc[];

const sum = <T>(list: readonly T[], value: (item: T) => number | undefined) =>
  list.reduce((total, item) => total + (value(item) ?? 0), 0);

const isWithin = ({ chaptersFrom, chaptersTo }: Arc, { chapterNumber }: Chapter) =>
  chapterNumber >= chaptersFrom && chapterNumber <= chaptersTo;

export const isChapterInArc = (chapter: Chapter, arcs: Arcs) => arcs.some(arc => isWithin(arc, chapter));
export const listChaptersOfArc = (arc: Arc, chapters: Chapters) => chapters.filter(chapter => isWithin(arc, chapter));

/** Chapters that a new arc can include. Chapters of disabled arcs are not available either. */
export const listChaptersWithoutArc = (chapters: Chapters, arcs: Arcs) =>
  chapters.filter(chapter => !isChapterInArc(chapter, arcs));

export const countSummarisedMessages = (chapters: Chapters) =>
  sum(chapters, ({ messagesFrom, messagesTo }) => messagesTo - messagesFrom + 1);

export const countSummarisedTokens = (chapters: Chapters) => sum(chapters, ({ messagesTokens }) => messagesTokens);

export const countSummaryTokens = (chapters: Chapters, arcs: Arcs) =>
  sum(
    [...listChaptersWithoutArc(chapters, arcs), ...arcs].filter(({ disabled }) => !disabled),
    ({ summaryTokens }) => summaryTokens,
  );

/** In whole percent; negative for an increase. */
export const getPercentOfTokensSaved = (before: number | undefined, now: number | undefined) =>
  before ? Math.round(((before - (now ?? 0)) / before) * 100) : 0;

export const getPercentOfTokensSavedByChapter = ({ messagesTokens, summaryTokens }: Chapter) =>
  getPercentOfTokensSaved(messagesTokens, summaryTokens);

/** Compares an arc with the summaries of its chapters, not with the original messages. */
export function arcTokenStats(arc: Arc, chapters: Chapters) {
  const chaptersTokens = sum(listChaptersOfArc(arc, chapters), ({ summaryTokens }) => summaryTokens);
  const arcSummaryTokens = arc.summaryTokens ?? 0;
  return {
    chaptersTokens,
    arcSummaryTokens,
    percentageSaved: getPercentOfTokensSaved(chaptersTokens, arcSummaryTokens),
  };
}

/** The newest messages are never summarised. */
export function countChaptersReadyToSummarise(messageCount: number | undefined, chapters: Chapters) {
  if (!messageCount || messageCount < 2 * CHAPTER_SIZE) return 0;
  return Math.max(0, Math.floor((messageCount - countSummarisedMessages(chapters) - CHAPTER_SIZE) / CHAPTER_SIZE));
}

export const getHighestNumberOrZero = (numbers: readonly number[]) => Math.max(0, ...numbers);
