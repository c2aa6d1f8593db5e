/*
 * Checks the chapter and arc arithmetic together with the cost estimates built on the same
 * records. The helpers create consecutive chapters and arcs with only the fields a case needs, and
 * token counts are round so that each expected value can be worked out by hand.
 */
import type { Arc, Chapter } from '@/types/chat';
import type { LlmModel } from '@/types/llm';
import {
  arcTokenStats,
  countChaptersReadyToSummarise,
  countSummaryTokens,
  getPercentOfTokensSavedByChapter,
  listChaptersWithoutArc,
} from './storyMemory';
import {
  chooseSummaryModelKey,
  estimateArcRunCost,
  estimateChapterRunCost,
  getLlmPricing,
  roundCostEstimate,
} from './summaryCost';

/**
 * Chapters adjoin without gaps: chapter 1 covers messages 0 to 19 and chapter 2 covers 20 to 39.
 * The ready count depends on this, since it subtracts the messages already covered.
 */
const chapter = (chapterNumber: number, more: Partial<Chapter> = {}): Chapter => ({
  _id: `c${chapterNumber}`,
  chapterNumber,
  messagesFrom: (chapterNumber - 1) * 20,
  messagesTo: chapterNumber * 20 - 1,
  ...more,
});
const chapters = (count: number, more?: Partial<Chapter>) =>
  Array.from({ length: count }, (_, i) => chapter(i + 1, more));
const arc = (chaptersFrom: number, chaptersTo: number, more: Partial<Arc> = {}): Arc => ({
  _id: `a${chaptersFrom}`,
  arcNumber: 1,
  chaptersFrom,
  chaptersTo,
  ...more,
});

// With 59 messages and no chapters, (59 - 0 - 20) / 20 rounds down to 1. With 100 messages and 3
// chapters, (100 - 60 - 20) / 20 is 1. With 80 messages and 4 chapters the result is -1, which is
// raised to 0.
it.each([
  [undefined, 0, 0],
  [39, 0, 0],
  [40, 0, 1],
  [59, 0, 1],
  [60, 0, 2],
  [100, 3, 1],
  [80, 4, 0],
])('offers new chapters for a chat with %s messages and %i chapters: %i', (messages, written, offered) => {
  expect(countChaptersReadyToSummarise(messages, chapters(written))).toBe(offered);
});

it('counts the tokens of enabled summaries, with an arc in place of its chapters', () => {
  const all = [...chapters(6, { summaryTokens: 100 }), chapter(7, { summaryTokens: 100, disabled: true })];
  expect(countSummaryTokens(all, [])).toBe(600);
  // The arc's 150 replaces chapters 1 to 5 and chapter 6 adds 100. Chapter 7 is disabled and adds
  // nothing.
  expect(countSummaryTokens(all, [arc(1, 5, { summaryTokens: 150 })])).toBe(250);
  // A disabled arc still covers its chapters, so they don't come back into the count and only
  // chapter 6 remains.
  expect(countSummaryTokens(all, [arc(1, 5, { summaryTokens: 150, disabled: true })])).toBe(100);
  expect(
    listChaptersWithoutArc(all, [arc(1, 5, { disabled: true })]).map(({ chapterNumber }) => chapterNumber),
  ).toEqual([6, 7]);
  expect(arcTokenStats(arc(1, 5, { summaryTokens: 150 }), all)).toMatchObject({
    chaptersTokens: 500,
    percentageSaved: 70,
  });
  expect(getPercentOfTokensSavedByChapter(chapter(1, { messagesTokens: 100, summaryTokens: 150 }))).toBe(-50);
  expect(getPercentOfTokensSavedByChapter(chapter(1, { summaryTokens: 150 }))).toBe(0);
});

/**
 * The markup of 100 percent doubles both prices, to 1 for input and 2 for output per million
 * tokens.
 */
const model: LlmModel = {
  _id: 'm',
  modelGroup: 'scribe',
  markupPercent: 100,
  prices: [{ inputCostPerMToken: 0.5, outputCostPerMToken: 1 }],
};

it('estimates the cost of summaries from the tokens that the model reads and writes', () => {
  const settings = { summaryDetail: 'balanced' };
  // The model reads 3500 + 4 × 500 + 2500 tokens for the first chapter and 650 more for the second. It writes 650
  // tokens for each.
  const run = { model, settings, chapters: chapters(4) };
  // 8000 tokens read at 1 per million are 0.008 base units, or 0.8 credits; 650 written at 2 per
  // million are 0.13 credits.
  expect(estimateChapterRunCost({ ...run, count: 1 })).toBeCloseTo(0.8 + 0.13);
  expect(estimateChapterRunCost({ ...run, count: 2 })).toBeCloseTo(0.8 + 0.865 + 0.26);
  expect(estimateChapterRunCost({ ...run, count: 0 })).toBe(0);
  // The model reads 7000 + 5 × 600 tokens. An arc is a fifth as long as its chapters; a detailed one is longer.
  const arcs = { model, settings, uncovered: chapters(5), arcs: [], arcSize: 5, count: 1 };
  // 10000 tokens read cost 1 credit. A fifth of them, 2000, is written at the doubled output
  // price, which adds 0.4; the detailed level writes 4500 and adds 0.9.
  expect(estimateArcRunCost(arcs)).toBeCloseTo(1 + 0.4);
  expect(estimateArcRunCost({ ...arcs, settings: { summaryDetail: 'detailed' } })).toBeCloseTo(1 + 0.9);
  expect(getLlmPricing({ ...model, free: true })).toEqual({ inputPerM: 0, outputPerM: 0 });
  expect([9.96, 12.34, 2].map(roundCostEstimate)).toEqual([10, 12, 2]);
});

it('uses the chosen summary model, otherwise the default one', () => {
  const models = [
    { _id: '1', modelGroup: 'first', chapterReady: true },
    { _id: '2', modelGroup: 'usual', chapterReady: true, chapterDefault: true },
    { _id: '3', modelGroup: 'gone', chapterReady: true, chapterDefault: true, deleted: true },
  ];
  expect(chooseSummaryModelKey('chapter', {}, models)).toBe('usual');
  // A stored choice is returned without looking it up, so even a deleted model's key is kept.
  // Deleted models are passed over only when a default is picked.
  expect(chooseSummaryModelKey('chapter', { chapterSummarizerModel: 'gone' }, models)).toBe('gone');
  expect(chooseSummaryModelKey('arc', {}, models)).toBe('');
});
