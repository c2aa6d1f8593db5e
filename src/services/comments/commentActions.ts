import { COMMENT_EDIT_WINDOW_MS } from '@/constants/comments';
import type { UserComment } from '@/types/comment';

export type CommentAction = 'reply' | 'edit' | 'delete' | 'spoiler' | 'pin' | 'report';

interface Circumstances {
  userId?: string;
  /** Id of the creator of the storyline or character. */
  creatorId?: string;
  /** Level of the comment in its thread. Comments up to the level `maxDepth` can be answered on this page. */
  depth: number;
  maxDepth: number;
  now: number;
}

const MAX_THREAD_LEVELS = 10;

export const isCommentDeleted = ({ contentDeleted, removed }: UserComment) => Boolean(contentDeleted || removed);

export function availableCommentActions(
  comment: UserComment,
  { userId, creatorId, depth, maxDepth, now }: Circumstances,
) {
  if (!userId || comment.anonymous || isCommentDeleted(comment)) return [];
  const isOwn = comment._userId === userId;
  const isCreator = creatorId === userId;
  const isCreatorsMark = comment.spoiler && comment.spoilerMarkedBy === 'creator';
  const allowed: [CommentAction, boolean][] = [
    ['reply', depth <= maxDepth && (comment.depth ?? 0) < MAX_THREAD_LEVELS],
    ['edit', isOwn && now - Date.parse(comment.createdAt) < COMMENT_EDIT_WINDOW_MS],
    ['delete', isOwn || isCreator],
    ['spoiler', isCreator || (isOwn && !isCreatorsMark)],
    ['pin', isCreator && !comment._parentCommentId],
    ['report', !isOwn],
  ];
  return allowed.flatMap(([action, isAllowed]) => (isAllowed ? action : []));
}
