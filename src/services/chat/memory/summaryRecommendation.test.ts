/*
 * Checks how chapter and arc summaries change the token count of the context, starting from 5000
 * tokens for the newest reply.
 */
import type { Arc, Chapter } from '@/types/chat';
import { choice, fakeAssistantMessage } from '../fakeChatServer';
import { countContextTokens } from './summaryRecommendation';

const latest = fakeAssistantMessage(
  'm',
  choice('c', '', { llmUsages: [{ _id: 'u', estimatedFullInputTokens: 5000 }] }),
);
const chapter = (chapterNumber: number, disabled = false) =>
  ({ chapterNumber, messagesTokens: 1000, summaryTokens: 100, disabled }) as Chapter;
const arc = (chaptersFrom: number, chaptersTo: number, disabled = false) =>
  ({ chaptersFrom, chaptersTo, summaryTokens: 50, disabled }) as Arc;

// An active chapter takes away 1000 and adds its summary of 100, so two give 5000 - 2000 + 200 =
// 3200. An arc of 50 replaces the summaries it covers: 5000 - 3000 + 100 + 50 = 2150. Switched
// off, it adds nothing back: 5000 - 2000 = 3000.
it.each([
  ['no chapters', [], [], 5000],
  ['chapter summaries in place of the messages', [chapter(1), chapter(2)], [], 3200],
  ['a chapter that is switched off', [chapter(1, true)], [], 4000],
  ['an arc summary in place of its chapters’ summaries', [chapter(1), chapter(2), chapter(3)], [arc(1, 2)], 2150],
  ['a switched-off arc, which also excludes its chapters', [chapter(1), chapter(2)], [arc(1, 2, true)], 3000],
])('counts context tokens with %s', (_name, chapters, arcs, expected) => {
  expect(countContextTokens(latest, chapters, arcs)).toBe(expected);
});
