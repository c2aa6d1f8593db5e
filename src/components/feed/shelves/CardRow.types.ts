import type { ReactElement } from 'react';
import type { FeedItem, FeedSource } from '@/types/feed';

export interface CardRowProps {
  items: readonly FeedItem[];
  /** Where the cards are seen. */
  source: FeedSource;
  /** Also counts what the list itself says is seen. */
  reportsSeen: boolean;
  showCategory?: boolean;
  /** The colour behind the row, where it is one: a browser then needs no layer of its own for it. */
  ground?: string;
  /** Fills what a row of few cards leaves free. */
  rest?: ReactElement;
  isLoadingMore: boolean;
  /** Asks again for the cards that did not come; absent when all is well. */
  retry?: () => void;
  onPress: (item: FeedItem) => void;
  onEndReached: () => void;
}

/** Beside the first and the last card, which have a margin of their own. */
export const ROW_PADDING = 12;
