/*
 * Shows one API path as a paged list for the signed-in user, with the query, the response field
 * and the row renderer supplied by the caller. The paging hook loads a page at a time and its
 * result goes to ListScreen, which also receives the loading skeleton and the translated texts.
 * The wide layout changes only the dressing: rows are wrapped in cards and skeleton rows take half
 * the width.
 */
import type { ReactElement, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ListScreen } from '@/components/kit/lists/ListScreen';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { Skeleton } from '@/components/kit/Skeleton';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { PAGE_SIZE_MD, SKELETON_DATA } from '@/constants/lists';
import { palette } from '@/constants/palette';
import type { ApiClient, QueryParams } from '@/helpers/net/apiTypes';
import { useAppSelector } from '@/redux/store';

interface Props<Item> {
  client: ApiClient;
  /** Path in the API. */
  path: string;
  /** Field of the response that contains the rows. */
  member: string;
  /**
   * Sent with the paging fields, and also part of the list's key.
   */
  params: QueryParams;
  /**
   * A translation key; it is translated here, not by the caller.
   */
  emptyText: string;
  renderRow: (item: Item) => ReactElement;
  header?: ReactElement;
  onFilter: () => void;
  children?: ReactNode;
}

export function PaymentHistoryScreen<Item extends { _id: string }>({
  client,
  path,
  member,
  params,
  emptyText,
  renderRow,
  ...screen
}: Props<Item>) {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  const userId = useAppSelector(state => state.auth.user?._id);
  // The key holds both the user and the filters, so neither another account nor another query
  // shares a list with this one. It compares the params by their JSON text, so a new object with
  // equal content and property order keeps the same key.
  const list = usePagedList<Item>({
    key: `${userId} ${JSON.stringify(params)}`,
    enabled: userId !== undefined,
    async load(page = 1, signal) {
      // The params are spread last, so a caller's `sort` or `pageSize` replaces the default.
      const wanted = { page, pageSize: PAGE_SIZE_MD, sort: 'desc', ...params };
      const { data } = await client.get<Record<string, unknown> | undefined>(path, { params: wanted, signal });
      // A response with no body or no `totalPages` counts as a single page: 1 < 1 is false, so
      // `next` is undefined and loading ends. With 3 pages, page 2 gives `next` 3 and page 3 gives
      // none.
      const { totalPages = 1 } = (data ?? {}) as { totalPages?: number };
      return { items: (data?.[member] ?? []) as Item[], next: page < totalPages ? page + 1 : undefined };
    },
  });
  return (
    <ListScreen
      {...screen}
      list={list}
      signInText={t('transaction.signIn')}
      filterLabel={t('transaction.filter.title')}
      rowStyle={isWideLayout ? styles.cell : styles.row}
      renderRow={item => (isWideLayout ? <View style={styles.card}>{renderRow(item)}</View> : renderRow(item))}
      waiting={
        <View role="status" aria-label={t('loadingModal.loading')} style={styles.waiting}>
          {SKELETON_DATA.map(({ _id }) => (
            <SkeletonRow key={_id} isHalf={isWideLayout} />
          ))}
        </View>
      }
      empty={t(emptyText)}
    />
  );
}

/**
 * `half` stands last in the style array so that its 50% replaces the 100% of `placeholder`; two
 * such rows then fit on each line of the wrapping container.
 */
const SkeletonRow = ({ isHalf }: { isHalf: boolean }) => (
  <View style={[styles.row, styles.placeholder, isHalf && styles.half]}>
    <Skeleton variant="circle" width={40} />
    <View style={styles.bars}>
      <Skeleton width="65%" height={14} />
      <Skeleton width="80%" height={12} />
    </View>
    <Skeleton width="18%" height={16} />
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: 80, borderBottomWidth: StyleSheet.hairlineWidth, borderColor: palette.whiteAlpha[12] },
  cell: { padding: 5 },
  card: {
    flex: 1,
    paddingHorizontal: 14,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[8],
    backgroundColor: palette.whiteAlpha[4],
  },
  waiting: { flexDirection: 'row', flexWrap: 'wrap' },
  placeholder: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 16 },
  half: { width: '50%' },
  bars: { flex: 1, gap: 8 },
});
