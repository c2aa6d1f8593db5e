/*
 * Checks the colour thresholds, the handling of a typed limit and the effect of chapter summaries
 * on the estimate.
 */
import { palette } from '@/constants/palette';
import type { Chapter } from '@/types/chat';
import type { Message } from '@/types/message';
import { estimateContextTokens } from './estimateContextTokens';

/**
 * The model's limit is 1000, so 10 tokens are one percent and the table can probe each threshold
 * by a single token.
 */
const estimate = (read: number, limitText = '', chapters: Partial<Chapter>[] = []) =>
  estimateContextTokens({
    latest: { choices: [{ llmUsages: [{ estimatedFullInputTokens: read }] }] } as Message,
    chapters: chapters as Chapter[],
    arcs: [],
    model: { _id: 'm', contextLimit: 1000 },
    limitText,
  });

// Exactly 50 and 100 percent still belong to the lower band. A typed 5000 is ignored in favour of
// 1000, and a typed 0 is exceeded by any token but not by none.
it.each([
  // Columns: tokens used, typed limit, colour, whether the limit is exceeded.
  [500, '', palette.green[575], false],
  [501, '', palette.pink[375], false],
  [801, '', palette.orange[375], false],
  [1000, '', palette.orange[375], false],
  [1001, '', palette.red[375], true],
  [300, '200', palette.red[375], true],
  [300, '0', palette.red[375], true],
  [1001, '5000', palette.red[375], true],
  [0, '0', palette.green[575], false],
])('compares %i tokens of context with the typed limit "%s"', (read, limitText, color, isOver) => {
  expect(estimate(read, limitText)).toMatchObject({ color, isOver });
});

it('counts the summary of a chapter instead of its messages, and never estimates less than 0', () => {
  // 600 - 400 + 50 gives 250, while 100 - 400 + 50 would be -250 and is raised to 0.
  const chapter = { chapterNumber: 1, messagesTokens: 400, summaryTokens: 50 };
  expect(estimate(600, '', [chapter])).toMatchObject({ whole: 600, estimate: 250, isSummarised: true });
  expect(estimate(100, '', [chapter]).estimate).toBe(0);
});
