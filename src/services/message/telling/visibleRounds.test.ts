/*
 * Checks how a reply is cut into thinking, text and tool call parts, and which of them may show
 * while text is still being typed. Partial replies go through `outline`, which turns the built
 * items into short strings that are easy to compare.
 */
import type { MessageChoice, ToolCall } from '@/types/message';
import { buildRoundItems, hidePartsAfterTypingText } from './visibleRounds';

const calls: ToolCall[] = [
  { id: 'one', name: 'roll_dice' },
  { id: 'two', name: 'read_codex' },
];
/**
 * Cuts the result to exactly `length` characters, so that boundaries can be given as positions.
 */
const words = (length: number) => 'a word '.repeat(length).slice(0, length);

const outline = (choice: Partial<MessageChoice>) =>
  buildRoundItems(choice as MessageChoice)?.map(item => {
    if (item.type === 'thinking') return `${item.key} +${item.text.length} ${item.elapsedMs}`;
    return item.type === 'content' ? `${item.key}-${item.end}` : `${item.key} ${item.calls.map(({ id }) => id)}`;
  });

// In the last row, c 3 is raised to 5 and c 400 lowered to the text length of 14, while the
// whitespace from 5 to 9 yields no item.
test.each<[string, Partial<MessageChoice>, string[] | undefined]>([
  ['no round boundaries', { content: 'Once', roundBoundaries: [] }, undefined],
  [
    'alternating thinking, tool calls and text',
    {
      reasoning: words(30),
      content: words(80),
      toolCalls: calls,
      timing: { reasoningElapsed: 900 },
      roundBoundaries: [
        { r: 10, c: 0, t: 1, e: 400 },
        { r: 30, c: 50, t: 1 },
      ],
    },
    ['r0 +10 400', 't0 one', 'r10 +20 null', 'c0-50', 'c50-80', 't1 two'],
  ],
  [
    'invalid boundaries and parts that are only whitespace',
    {
      content: 'Once.\n\n  Then.',
      roundBoundaries: [
        { r: 5, c: 5, t: 0 },
        { r: 0, c: 3, t: 0 },
        { r: 0, c: 9, t: 0 },
        { r: 0, c: 400, t: 3 },
      ],
    },
    ['c0-5', 'c9-14'],
  ],
])('visible parts of a reply with %s', (_, choice, expected) => expect(outline(choice)).toEqual(expected));

test('tool call cards appear only after the text before them has been typed', () => {
  const items = buildRoundItems({ content: words(80), toolCalls: calls, roundBoundaries: [{ r: 0, c: 50, t: 1 }] })!;
  // At 49 `c0` is unfinished and hides the rest; at 50 it is complete, so `t0` and the next text
  // show, and `t1` waits for 80.
  const keys = (length: number) => hidePartsAfterTypingText(items, length).map(({ key }) => key);
  expect([0, 49, 50, 79, 80].map(keys)).toEqual([
    ['c0'],
    ['c0'],
    ['c0', 't0', 'c50'],
    ['c0', 't0', 'c50'],
    ['c0', 't0', 'c50', 't1'],
  ]);
});
