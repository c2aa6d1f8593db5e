import { i18n } from '@/config/i18n';
import type { MessageChoice } from '@/types/message';
import { endOfThinkingText, roundLabel, runningThinkingLabel, thinkingLabel } from './thinkingLabels';

const choice = (content: string, reasoning: string, reasoningElapsed?: number): MessageChoice => ({
  _id: 'c',
  content,
  reasoning,
  timing: { reasoningElapsed },
});

test.each([
  [runningThinkingLabel(undefined, i18n.t), 'Thinking'],
  [runningThinkingLabel(2600, i18n.t), 'Thinking · 3s'],
  [roundLabel(2960, i18n.t), 'Thought for 3 seconds.'],
  [roundLabel(null, i18n.t), 'Thought for ...'],
  [thinkingLabel(choice('Once', 'Hm', 2505), i18n.t), 'Thought for 2.51 seconds.'],
  [thinkingLabel(choice('Once', '', 2505), i18n.t), 'Thought for ...'],
  [thinkingLabel(choice('', 'Hm', 2505), i18n.t), 'Thought for 2.5 seconds...'],
  [thinkingLabel(choice('', 'Hm'), i18n.t), 'Thinking...'],
])('%s', (label, expected) => expect(label).toBe(expected));

test('the last line that says something is the newest thought', () => {
  expect(endOfThinkingText('First.\n\n  The gate.  \r\n \n')).toBe('The gate.');
  expect(endOfThinkingText('\n')).toBe(' ');
});
