/*
 * Checks the labels shown during and after the model's thinking, and the extraction of its newest
 * line. The labels differ in rounding and ending depending on whether thinking is running,
 * finished or untimed.
 */
import { i18n } from '@/config/i18n';
import type { MessageChoice } from '@/types/message';
import { formatRunningThinkingLabel, formatThinkingLabel, getEndOfThinkingText, roundLabel } from './thinkingLabels';

const choice = (content: string, reasoning: string, reasoningElapsed?: number): MessageChoice => ({
  _id: 'c',
  content,
  reasoning,
  timing: { reasoningElapsed },
});

// The same 2505 ms give "2.51" with two decimals once there is content, but "2.5" with one decimal
// before that. Missing times give dots instead of a number.
test.each([
  [formatRunningThinkingLabel(undefined, i18n.t), 'Thinking'],
  [formatRunningThinkingLabel(2600, i18n.t), 'Thinking · 3s'],
  [roundLabel(2960, i18n.t), 'Thought for 3 seconds.'],
  [roundLabel(null, i18n.t), 'Thought for ...'],
  [formatThinkingLabel(choice('Once', 'Hm', 2505), i18n.t), 'Thought for 2.51 seconds.'],
  [formatThinkingLabel(choice('Once', '', 2505), i18n.t), 'Thought for ...'],
  [formatThinkingLabel(choice('', 'Hm', 2505), i18n.t), 'Thought for 2.5 seconds...'],
  [formatThinkingLabel(choice('', 'Hm'), i18n.t), 'Thinking...'],
])('thinking label: %s', (label, expected) => expect(label).toBe(expected));

test('the newest thought is the last non-empty line of the thinking text', () => {
  expect(getEndOfThinkingText('First.\n\n  The gate.  \r\n \n')).toBe('The gate.');
  // Blank text gives a single space, not an empty string.
  expect(getEndOfThinkingText('\n')).toBe(' ');
});
