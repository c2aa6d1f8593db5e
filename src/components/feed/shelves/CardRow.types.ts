import type { ReactElement } from 'react';
import type { FeedItem, FeedSource } from '@/types/feed';

export interface CardRowProps {
  items: readonly FeedItem[];
  /** Name of the list in reports about which cards users have seen. */
  source: FeedSource;
  /** Whether the list reports which cards users have seen, in addition to the reports of the cards themselves. */
  reportsSeen: boolean;
  showCategory?: boolean;
  /** Solid background colour behind the row; browsers then need no separate layer for it. */
  ground?: string;
  /** Shown in the free space beside the cards if there are only a few. */
  rest?: ReactElement;
  isLoadingMore: boolean;
  /** Repeats a failed request; missing if there was no error. */
  retry?: () => void;
  onPress: (item: FeedItem) => void;
  onEndReached: () => void;
}

/** In pixels, before the first and after the last card, in addition to the card's margin. */
export const ROW_PADDING = 12;
