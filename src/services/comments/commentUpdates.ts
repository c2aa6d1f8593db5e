/*
 * Passes comment changes between the stores of this tab and on to other tabs. A store subscribes a
 * listener and names that same function when it publishes, so it doesn't receive its own change a
 * second time.
 */
import { openChannelBetweenTabs } from '@/helpers/device/window/otherTabs';
import type { commentsReducer } from './commentsState';

/**
 * Taken from the reducer's actions, so a listener can dispatch an update as it is.
 */
export type CommentUpdate = Extract<Parameters<typeof commentsReducer>[1], { type: 'changed' | 'said' | 'deleted' }>;
type Listener = (update: CommentUpdate) => void;

const listeners = new Set<Listener>();
/**
 * Updates from another tab go to every listener, since the one that made the change isn't in this
 * tab.
 */
const tabs = openChannelBetweenTabs<CommentUpdate>('comments', update => {
  for (const listener of listeners) listener(update);
});

/**
 * Returns the function that ends the subscription. Adding the same function twice has no further
 * effect, and one call removes it.
 */
export function subscribeToCommentUpdates(listener: Listener) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Sends the update to all listeners except `teller`, the one that made the change. */
export function publishCommentUpdate(update: CommentUpdate, teller: Listener) {
  for (const listener of listeners) if (listener !== teller) listener(update);
  tabs.tell(update);
}
