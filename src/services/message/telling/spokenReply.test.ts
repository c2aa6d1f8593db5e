/*
 * Checks which parts of a reply are read aloud, and in which order: plain text first, then the
 * story's ending on its own line. A flagged reply must not reveal its content.
 */
import type { MessageChoice, ToolCall } from '@/types/message';
import { getReplyTextToReadAloud } from './spokenReply';

const call = (name: string, result: object): ToolCall =>
  ({ id: name, name, status: 'completed', result: JSON.stringify(result) }) as unknown as ToolCall;

// The expected value may also be a matcher such as `expect.not.stringContaining`, which `toEqual`
// accepts in place of a string.
test.each<[string, Partial<MessageChoice>, string]>([
  [
    'its text without the Markdown formatting',
    { content: '*Rain.* "Come **in**," she says.' },
    'Rain. "Come in," she says.',
  ],
  [
    'its text and then the story’s ending',
    { content: 'She waves.', toolCalls: [call('end_story', { ended: true, title: 'Home', endingType: 'happy' })] },
    'She waves.\nTHE END. Home',
  ],
  [
    'not its content if it was flagged',
    { content: 'No.', flagged: true } as Partial<MessageChoice>,
    expect.not.stringContaining('No.'),
  ],
])('the text read aloud for a reply is %s', (_, choice, expected) =>
  expect(getReplyTextToReadAloud({ _id: 'c1', ...choice })).toEqual(expected),
);
