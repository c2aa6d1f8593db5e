import { otherTabs } from '@/helpers/device/window/otherTabs';
import type { talkAfter } from './state';

/** What was changed in one place: a story's page, the page of a thread above it, the same in another tab. */
export type News = Extract<Parameters<typeof talkAfter>[1], { type: 'changed' | 'said' | 'deleted' }>;
type Listener = (news: News) => void;

const listeners = new Set<Listener>();
const tabs = otherTabs<News>('comments', news => {
  for (const listener of listeners) listener(news);
});

export function hearNews(listener: Listener) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Tells it everywhere but to its own `teller`. */
export function tellNews(news: News, teller: Listener) {
  for (const listener of listeners) if (listener !== teller) listener(news);
  tabs.tell(news);
}
