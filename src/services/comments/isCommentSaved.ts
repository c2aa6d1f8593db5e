/*
 * Looks for a comment among the user's own on the server, comparing text, GIF, place and age.
 */
import { globalApi } from '@/helpers/net/api';
import type { UserComment } from '@/types/comment';
import type { CommentContent, CommentSubject } from './commentApi';

/**
 * The same words sent 20 minutes ago are a different comment, not this one.
 */
const MAX_COMMENT_AGE_MS = 15 * 60_000;

/** Spaces are ignored, because a server may remove blank lines. */
const withoutRoom = (text: string) => text.replace(/\s+/g, '');

/**
 * A reply never matches a top-level comment, even with equal text. Only the first 15 results are
 * compared, and a failed request rejects.
 */
export async function isCommentSaved(
  { content, gif }: CommentContent,
  place: CommentSubject | { _parentCommentId: string },
) {
  const params = { page: 1, pageSize: 15 };
  const { data } = await globalApi.get<{ data?: UserComment[] } | undefined>('userComments/own', { params });
  return Boolean(
    data?.data?.some(
      comment =>
        withoutRoom(comment.content) === withoutRoom(content) &&
        comment.gif?.id === gif?.id &&
        Object.entries(place).every(([name, id]) => comment[name as keyof UserComment] === id) &&
        Boolean(comment._parentCommentId) === '_parentCommentId' in place &&
        Date.now() - Date.parse(comment.createdAt) < MAX_COMMENT_AGE_MS,
    ),
  );
}
