import { createContext, use, useEffect, useSyncExternalStore } from 'react';
import type { CommentThreadStore } from '@/services/comments/comments';
import type { CommentsState } from '@/services/comments/commentsState';

interface Talk {
  comments: CommentThreadStore;
  /** Unknown on the page of a single thread. */
  creatorId?: string;
  onRequestScrollToY?: (y: number) => void;
}

const TalkContext = createContext<Talk | null>(null);
export const CommentsProvider = TalkContext;

export function useCommentsContext() {
  const talk = use(TalkContext);
  if (!talk) throw new Error('Comments stand in a talk.');
  return talk;
}

export function useCommentsState<T>(select: (state: CommentsState) => T): T {
  const { comments } = useCommentsContext();
  const read = () => select(comments.get());
  return useSyncExternalStore(comments.subscribe, read, read);
}

/** Keeps a comment at its position in the list while the user has an unsent reply to it. */
export function useKeepCommentPosition(id: string, hasWords: boolean) {
  const { comments } = useCommentsContext();
  useEffect(() => (hasWords ? comments.hold(id) : undefined), [comments, id, hasWords]);
}
