import { createContext, use, useEffect, useSyncExternalStore } from 'react';
import type { Comments } from '@/services/comments/comments';
import type { TalkState } from '@/services/comments/state';

interface Talk {
  comments: Comments;
  /** Author of the story or character; unknown on the page of a single thread. */
  creatorId?: string;
  /** Scrolls to a vertical position in the window. */
  onRequestScrollToY?: (y: number) => void;
}

const TalkContext = createContext<Talk | null>(null);
export const TalkProvider = TalkContext;

export function useTalk() {
  const talk = use(TalkContext);
  if (!talk) throw new Error('Comments stand in a talk.');
  return talk;
}

/** Selects a part of the comment state; renders again only when that part changes. */
export function useTalkState<T>(select: (state: TalkState) => T): T {
  const { comments } = useTalk();
  const read = () => select(comments.get());
  return useSyncExternalStore(comments.subscribe, read, read);
}

/** Keeps a comment at its position in the list while the user has an unsent reply to it. */
export function useHeldComment(id: string, hasWords: boolean) {
  const { comments } = useTalk();
  useEffect(() => (hasWords ? comments.hold(id) : undefined), [comments, id, hasWords]);
}
