import type { ReactElement, Ref } from 'react';
import type { ScrollEvent } from '@/components/layout/ScrollProvider';
import type { FeedItem, FeedSource } from '@/types/feed';

export interface CardGridHandle {
  scrollToTop: () => void;
}

export interface CardGridProps {
  ref?: Ref<CardGridHandle>;
  items: readonly FeedItem[];
  /** As many placeholders stand in for the cards while nothing is known; 0 for an empty list. */
  placeholders: number;
  columns: number;
  cardWidth: number;
  /** The kind of content, where the records do not say theirs. */
  type?: string;
  /** Under which name the cards report that they were seen; without one they don't. */
  source?: FeedSource;
  onPress: (item: FeedItem) => void;
  header?: ReactElement | null;
  footer?: ReactElement | null;
  /** Around the cards, the header and the footer. */
  padding: { top: number; bottom: number; side: number };
  hasScrollbar?: boolean;
  refreshing: boolean;
  onRefresh: () => void;
  onEndReached: () => void;
  onScroll?: (event: ScrollEvent) => void;
}

/** So many screens before its end a list asks for more. */
export const END_REACHED = 0.8;
