/*
 * Shows a paged list in a `FlatList` and connects scrolling, pulling and retrying to the calls in
 * `list`. Further pages are asked for when the end comes near or when the loaded rows leave part
 * of the window free. While there are no items, the middle of the list shows the first of these
 * that applies: waiting, an error with retry, or the empty message.
 */
import curious from '@assets/vesk/renvi/renvi_curiosity.webp';
import { type ReactElement, useRef } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { EmptyListMessage } from '../EmptyListMessage';
import { LoadErrorMessage } from '../LoadErrorMessage';
import { ListFooter } from './ListFooter';
import { PullRefresh } from './PullRefresh';
import type { usePagedList } from './usePagedList';
import { usePullToRefresh } from './usePullToRefresh';

/**
 * `PagedList` sets these props itself, after spreading `rest`, so callers may not pass them.
 */
type Frame =
  | 'data'
  | 'ListEmptyComponent'
  | 'ListFooterComponent'
  | 'onContentSizeChange'
  | 'onEndReached'
  | 'onLayout'
  | 'refreshControl';

interface Props<Item> extends Omit<FlatListProps<Item>, Frame> {
  list: Pick<ReturnType<typeof usePagedList<Item>>, 'items' | 'loading' | 'error' | 'retry' | 'loadMore' | 'refresh'>;
  waiting: ReactElement;
  empty: string | ReactElement;
}

export function PagedList<Item>({ list, waiting, empty, ...rest }: Props<Item>) {
  const { isRefreshing, pull } = usePullToRefresh(list.refresh);
  // Content starts at infinity, so a window height that arrives first loads nothing: infinity is
  // not below 800.
  const heights = useRef({ window: 0, content: Number.POSITIVE_INFINITY });
  /** If the loaded pages don't fill the window, the list can't be scrolled, so the next page is loaded at once. */
  const fillWindow = (changed: Partial<typeof heights.current>) => {
    Object.assign(heights.current, changed);
    if (heights.current.content < heights.current.window) void list.loadMore();
  };
  // An element is shown as it is, a text gets the picture, and an empty string shows nothing.
  const nothing =
    typeof empty !== 'string' ? empty : empty ? <EmptyListMessage picture={curious} text={empty} /> : null;
  return (
    <FlatList
      keyExtractor={item => (item as { _id: string })._id}
      onEndReachedThreshold={0.4}
      keyboardShouldPersistTaps="handled"
      {...rest}
      data={list.items}
      ListEmptyComponent={
        list.loading ? waiting : list.error ? <LoadErrorMessage error={list.error} retry={list.retry} /> : nothing
      }
      ListFooterComponent={<ListFooter list={list} />}
      onEndReached={() => void list.loadMore()}
      onLayout={({ nativeEvent }) => fillWindow({ window: nativeEvent.layout.height })}
      onContentSizeChange={(_, content) => fillWindow({ content })}
      refreshControl={<PullRefresh refreshing={isRefreshing} onRefresh={pull} />}
    />
  );
}
