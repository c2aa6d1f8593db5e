/*
 * Lays out the items of an offer wall in one column, or in two on a desktop layout, with a header,
 * placeholders while loading and a message for an empty list. Loading stays with the `list` that
 * the caller got from `usePagedList`. Placeholders and real rows share their width styles, so the
 * columns stay in place when the items arrive.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { PagedList } from '@/components/kit/lists/PagedList';
import type { usePagedList } from '@/components/kit/lists/usePagedList';
import { Skeleton } from '@/components/kit/Skeleton';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import type { Glyph } from '@/types/glyph';

interface Props<Item> {
  /** Identifies the list; a change scrolls to the top. */
  name: string;
  list: ReturnType<typeof usePagedList<Item>>;
  /** Replaces the items of `list`, for example after sorting. */
  items?: readonly Item[];
  /**
   * The result is the React key of the row and has to be unique within the list.
   */
  idOf: (item: Item) => string;
  renderRow: (item: Item) => ReactElement;
  header: ReactNode;
  empty: { icon: Glyph; text: string };
  /** Number of placeholder rows while loading. */
  waiting: number;
}

/**
 * The column count is part of the key because React Native's `FlatList` can't change `numColumns`
 * while mounted; a new key mounts a new list. `items` replaces only that field of `list`. An empty
 * array replaces it too, so a filter without matches doesn't bring back the full list.
 */
export function OfferWallList<Item>({ name, list, items, idOf, renderRow, header, empty, waiting }: Props<Item>) {
  const { isDesktopLayout } = useLayoutContext();
  const { bottom } = useSafeAreaInsets();
  const columns = isDesktopLayout ? 2 : 1;
  return (
    <PagedList
      key={`${name} ${columns}`}
      list={items ? { ...list, items } : list}
      keyExtractor={idOf}
      numColumns={columns}
      columnWrapperStyle={columns > 1 ? styles.line : undefined}
      renderItem={({ item }) => <View style={columns > 1 ? styles.half : styles.whole}>{renderRow(item)}</View>}
      ListHeaderComponent={<View style={styles.header}>{header}</View>}
      waiting={
        <View style={styles.waiting}>
          {Array.from({ length: waiting }, (_, i) => (
            <View key={i} style={columns > 1 ? styles.half : styles.whole}>
              <WaitingRow />
            </View>
          ))}
        </View>
      }
      empty={<EmptyListMessage {...empty} />}
      contentContainerStyle={[styles.page, { paddingBottom: 24 + bottom }]}
    />
  );
}

/**
 * Follows the shape of an offer row: a square picture, two lines of text and a rounded tag.
 */
const WaitingRow = () => (
  <View style={styles.row}>
    <Skeleton width={60} height={60} borderRadius={12} />
    <View style={styles.words}>
      <Skeleton width="60%" height={16} />
      <Skeleton width="90%" height={12} />
    </View>
    <Skeleton width={64} height={30} borderRadius={99} />
  </View>
);

/**
 * Space below each row. The gap between columns comes from the two widths of 49%, which leave 2%
 * of the line, or 16 points at a width of 800.
 */
const GAP = 12;

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: 900, alignSelf: 'center', padding: 16 },
  header: { gap: 14, marginBottom: 14 },
  line: { justifyContent: 'space-between' },
  half: { width: '49%', marginBottom: GAP },
  whole: { width: '100%', marginBottom: GAP },
  waiting: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: palette.navy[650],
  },
  words: { flex: 1, gap: 8 },
});
