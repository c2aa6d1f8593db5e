import { otherTabs } from '@/helpers/device/window/otherTabs';
import type { talkAfter } from './state';

/** What was changed in one place: a story's page, the page of a thread above it, the same in another tab. */
export type CommentUpdate = Extract<Parameters<typeof talkAfter>[1], { type: 'changed' | 'said' | 'deleted' }>;
type Listener = (news: CommentUpdate) => void;

const listeners = new Set<Listener>();
const tabs = otherTabs<CommentUpdate>('comments', news => {
  for (const listener of listeners) listener(news);
});

export function subscribeToCommentUpdates(listener: Listener) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Tells it everywhere but to its own `teller`. */
export function publishCommentUpdate(news: CommentUpdate, teller: Listener) {
  for (const listener of listeners) if (listener !== teller) listener(news);
  tabs.tell(news);
}
