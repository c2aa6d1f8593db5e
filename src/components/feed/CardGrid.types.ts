import type { ReactElement, Ref } from 'react';
import type { ScrollEvent } from '@/components/layout/ScrollProvider';
import type { FeedItem, FeedSource } from '@/types/feed';

export interface CardGridHandle {
  scrollToTop: () => void;
}

export interface CardGridProps {
  ref?: Ref<CardGridHandle>;
  items: readonly FeedItem[];
  /** Number of placeholders while loading; 0 for an empty list. */
  placeholders: number;
  columns: number;
  cardWidth: number;
  /** Content type for records that don't name theirs. */
  type?: string;
  /** Name of the list in reports about which cards users have seen; without it nothing is reported. */
  source?: FeedSource;
  onPress: (item: FeedItem) => void;
  header?: ReactElement | null;
  footer?: ReactElement | null;
  padding: { top: number; bottom: number; side: number };
  hasScrollbar?: boolean;
  refreshing: boolean;
  onRefresh: () => void;
  onEndReached: () => void;
  onScroll?: (event: ScrollEvent) => void;
}

export const LOAD_MORE_DISTANCE_SCREENS = 0.8;
