import type { UserComment } from '@/types/comment';
import { availableCommentActions } from './commentActions';

const now = Date.parse('2030-01-01T12:00:00Z');
const minutesAgo = (minutes: number) => new Date(now - minutes * 60_000).toISOString();
const comment: UserComment = { _id: 'c', _userId: 'author', createdAt: minutesAgo(1), content: 'Hello' };
const old = { createdAt: minutesAgo(6) };
const marked = { spoiler: true, spoilerMarkedBy: 'creator' } as const;

it.each<[string, string | undefined, Partial<UserComment>, string, number?]>([
  ['a visitor', undefined, {}, ''],
  ['a reader', 'reader', {}, 'reply report'],
  ['its author', 'author', {}, 'reply edit delete spoiler'],
  ['its author later', 'author', old, 'reply delete spoiler'],
  ['its author, after the creator marked it', 'author', { ...old, ...marked }, 'reply delete'],
  ['the creator', 'creator', marked, 'reply delete spoiler pin report'],
  ['the creator, of a reply', 'creator', { _parentCommentId: 'p' }, 'reply delete spoiler report'],
  ['anybody, when it was deleted', 'creator', { contentDeleted: true }, ''],
  ['a reader, at the end of a thread', 'reader', { depth: 10 }, 'report'],
  ['a reader, deeper than is drawn in place', 'reader', {}, 'report', 4],
])('lists the permitted comment actions for %s', (_, userId, more, expected, depth = 0) => {
  const place = { userId, creatorId: 'creator', depth, maxDepth: 3, now };
  expect(availableCommentActions({ ...comment, ...more }, place).join(' ')).toBe(expected);
});
