/*
 * Reports the stories of a section as seen when the list says that its viewable items have
 * changed.
 */
import { useState } from 'react';
import { VIEWABILITY_CONFIG } from '@/constants/lists';
import { trackImpressions } from '@/services/feeds/impressions';
import type { FeedItem, FeedSource } from '@/types/feed';

/**
 * An item may be one story, a group of stories or nothing; `flatMap` turns `[a, [b, c], null]`
 * into `[a, b, c]`.
 */
type Entry = FeedItem | readonly FeedItem[] | null | undefined;

/** The returned properties stay the same objects, because lists don't allow changing them. */
export function useSectionImpressions(source: FeedSource) {
  const [handlers] = useState(() => ({
    viewabilityConfig: VIEWABILITY_CONFIG,
    onViewableItemsChanged: ({ viewableItems }: { viewableItems: readonly { item: Entry }[] }) =>
      trackImpressions(
        viewableItems.flatMap(({ item }) => item ?? []),
        source,
      ),
  }));
  return handlers;
}
