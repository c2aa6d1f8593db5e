import { useLayoutEffect, useRef, useState } from 'react';
import { trackImpressions } from '@/services/feeds/impressions';
import type { FeedItem, FeedSource } from '@/types/feed';

/** `track` is always the same function and uses the latest source. */
export function useImpressionTracker(source: FeedSource) {
  const newest = useRef(source);
  useLayoutEffect(() => {
    newest.current = source;
  });
  const [tracker] = useState(() => ({
    track: (items: readonly FeedItem[]) => trackImpressions(items, newest.current),
  }));
  return tracker;
}
