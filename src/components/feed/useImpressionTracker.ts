import { useLayoutEffect, useRef, useState } from 'react';
import { trackImpressions } from '@/services/feeds/impressions';
import type { FeedItem, FeedSource } from '@/types/feed';

/** For a screen that knows by itself what is seen. `track` never changes, and reports under the newest source. */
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
