/*
 * Checks which actions a person may take on a comment, one table row per situation. A row
 * overrides fields of a fresh comment and names the viewer; the result is joined into one string,
 * so the order of the actions is tested too.
 */
import type { UserComment } from '@/types/comment';
import { availableCommentActions } from './commentActions';

/**
 * A fixed time keeps the age of the comments independent of the clock.
 */
const now = Date.parse('2030-01-01T12:00:00Z');
const minutesAgo = (minutes: number) => new Date(now - minutes * 60_000).toISOString();
const comment: UserComment = { _id: 'c', _userId: 'author', createdAt: minutesAgo(1), content: 'Hello' };
/**
 * Six minutes is past the time for editing, while the one minute of the default comment is within
 * it.
 */
const old = { createdAt: minutesAgo(6) };
/**
 * `spoilerMarkedBy` holds a role, not a user id; it only happens to equal the creator's id used
 * below.
 */
const marked = { spoiler: true, spoilerMarkedBy: 'creator' } as const;

// The optional number at the end is the comment's level on the page. With a `maxDepth` of 3, level
// 4 can't be answered here, whereas `depth: 10` in the comment itself is the limit of the whole
// thread.
it.each<[string, string | undefined, Partial<UserComment>, string, number?]>([
  ['a signed-out visitor', undefined, {}, ''],
  ['a reader', 'reader', {}, 'reply report'],
  ['the comment’s author just after posting', 'author', {}, 'reply edit delete spoiler'],
  ['the comment’s author after the time for editing has passed', 'author', old, 'reply delete spoiler'],
  ['the comment’s author if the creator marked it as a spoiler', 'author', { ...old, ...marked }, 'reply delete'],
  ['the story’s creator', 'creator', marked, 'reply delete spoiler pin report'],
  [
    'the story’s creator if the comment is a reply',
    'creator',
    { _parentCommentId: 'p' },
    'reply delete spoiler report',
  ],
  ['the story’s creator if the comment was deleted', 'creator', { contentDeleted: true }, ''],
  ['a reader if the thread has reached its maximum depth', 'reader', { depth: 10 }, 'report'],
  ['a reader if the comment is nested too deep to reply on this page', 'reader', {}, 'report', 4],
])('lists the permitted comment actions for %s', (_, userId, more, expected, depth = 0) => {
  const place = { userId, creatorId: 'creator', depth, maxDepth: 3, now };
  expect(availableCommentActions({ ...comment, ...more }, place).join(' ')).toBe(expected);
});
