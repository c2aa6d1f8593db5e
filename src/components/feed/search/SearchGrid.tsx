import { type Href, useRouter } from 'expo-router';
import type { ReactElement, Ref } from 'react';
import { usePullToRefresh } from '@/components/kit/lists/usePullToRefresh';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useScrollEmitter } from '@/components/layout/ScrollProvider';
import { useCardGrid } from '@/components/layout/useCardGrid';
import { useWidthWithoutSidebar } from '@/components/layout/useWidthWithoutSidebar';
import type { FeedItem, FeedSource } from '@/types/feed';
import { CardGrid } from '../CardGrid';
import type { CardGridHandle } from '../CardGrid.types';
import { SearchFooter } from './SearchFooter';
import { useSearch } from './SearchProvider';

interface Props {
  ref?: Ref<CardGridHandle>;
  /** Name of the list in reports about which cards users have seen; without it nothing is reported. */
  source?: FeedSource;
  /** Variant of the cards; "creation" for the user's own works. */
  cards?: string;
  /** Receives the space beside the cards, in pixels. */
  header: (side: number) => ReactElement;
  top: number;
  bottom: number;
  /** Reloads the list; resolves to false if that failed. */
  refresh: () => Promise<boolean>;
  /** Replaces the default action, which opens the item's page. */
  onPress?: (item: FeedItem) => void;
}

export function SearchGrid({ ref, source, cards, header, top, bottom, refresh, onPress }: Props) {
  const router = useRouter();
  const emitScroll = useScrollEmitter();
  const { numColumns, cardWidth, side } = useCardGrid(useWidthWithoutSidebar());
  const { fullSearchQuery, searchData, searchLoading, searchRefreshing, loadMoreSearch } = useSearch();
  const { isWideLayout } = useLayoutContext();
  const { pull } = usePullToRefresh(refresh);
  const kind = fullSearchQuery.type === 'character' ? 'character' : 'storyline';
  const from = source ? `?src=${source}` : '';
  const open = ({ _id, type = kind }: FeedItem) =>
    router.push((type === 'character' ? `/characters/${_id}` : `/storylines/${_id}${from}`) as Href);
  return (
    <CardGrid
      ref={ref}
      items={searchData}
      placeholders={searchLoading && !searchData.length ? numColumns * 3 : 0}
      columns={numColumns}
      cardWidth={cardWidth}
      type={cards ?? kind}
      source={source}
      onPress={onPress ?? open}
      header={header(side)}
      footer={<SearchFooter />}
      padding={{ top, bottom, side }}
      hasScrollbar={isWideLayout && cards !== 'creation'}
      refreshing={searchRefreshing}
      onRefresh={pull}
      onEndReached={() => void loadMoreSearch()}
      onScroll={emitScroll}
    />
  );
}
