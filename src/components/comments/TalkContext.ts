import { createContext, use, useEffect, useSyncExternalStore } from 'react';
import type { Comments } from '@/services/comments/comments';
import type { TalkState } from '@/services/comments/state';

interface Talk {
  comments: Comments;
  /** Who made what is talked about; the page of a thread does not know. */
  creatorId?: string;
  /** Brings a place in the window into view. */
  onRequestScrollToY?: (y: number) => void;
}

const TalkContext = createContext<Talk | null>(null);
export const TalkProvider = TalkContext;

export function useTalk() {
  const talk = use(TalkContext);
  if (!talk) throw new Error('Comments stand in a talk.');
  return talk;
}

/** A part of the talk; only those who read what has changed are drawn anew. */
export function useTalkState<T>(select: (state: TalkState) => T): T {
  const { comments } = useTalk();
  const read = () => select(comments.get());
  return useSyncExternalStore(comments.subscribe, read, read);
}

/** While there are words of somebody's at a comment, it stays in its place. */
export function useHeldComment(id: string, hasWords: boolean) {
  const { comments } = useTalk();
  useEffect(() => (hasWords ? comments.hold(id) : undefined), [comments, id, hasWords]);
}
