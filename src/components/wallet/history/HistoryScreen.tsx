/*
 * Shows a user's history as an endless list, loaded page by page from a path given by the caller.
 * The signed-in user and the query parameters together identify the list, so a change of either
 * starts another one. Placeholder rows stand in while it loads, a sign-in scene replaces it for
 * visitors, and the header button asks the caller to open its filters.
 */
import filterIcon from '@assets/filterIcon.png';
import { Stack } from 'expo-router';
import type { ReactElement, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { IconButton } from '@/components/kit/IconButton';
import { PagedList } from '@/components/kit/lists/PagedList';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { Picture } from '@/components/kit/Picture';
import { SignInScene } from '@/components/kit/SignInScene';
import { Skeleton } from '@/components/kit/Skeleton';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DETAIL_DESKTOP_MAX_WIDTH } from '@/constants/layout';
import { PAGE_SIZE_MD, SKELETON_DATA } from '@/constants/lists';
import { palette } from '@/constants/palette';
import { globalApi } from '@/helpers/net/api';
import type { Params } from '@/helpers/net/apiTypes';
import { useAppSelector } from '@/redux/store';

interface Props<Item> {
  /** Where the server has it, and the member of its answer that holds the rows. */
  path: string;
  /**
   * Has to match the response exactly: with a wrong name the list looks empty instead of failing.
   */
  member: string;
  /** What of it is shown. */
  params: Params;
  /**
   * A translation key, not the finished text.
   */
  emptyText: string;
  renderRow: (item: Item) => ReactElement;
  /** Above the rows. */
  header?: ReactElement;
  /** Opens whatever changes what is shown. */
  onFilter: () => void;
  /** The dialogs of the screen. */
  children?: ReactNode;
}

/** What happened to somebody's credit or earnings, page by page, in two columns where there is room. */
export function HistoryScreen<Item extends { _id: string }>(props: Props<Item>) {
  const { path, member, params, emptyText, renderRow, header, onFilter, children } = props;
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  // Undefined without a user, which keeps the list from loading.
  const userId = useAppSelector(state => state.auth.user?._id);
  // Until this is true a missing user may still appear, so the sign-in scene waits for it and
  // doesn't flash at startup.
  const isSettled = useAppSelector(state => state.auth.signInSettled);
  // Parameters are compared as text, because callers may build a new object on each render and its
  // identity would then restart the list. The user id keeps the rows of one account from showing
  // up under another.
  const list = usePagedList<Item>({
    key: `${userId} ${JSON.stringify(params)}`,
    enabled: userId !== undefined,
    async load(page = 1, signal) {
      // The caller's parameters come last and can therefore replace the page size or the sort
      // order, or even the page.
      const wanted = { page, pageSize: PAGE_SIZE_MD, sort: 'desc', ...params };
      const { data } = await globalApi.get<Record<string, unknown> | undefined>(path, { params: wanted, signal });
      // A response without a page count is taken as the only page.
      const { totalPages = 1 } = (data ?? {}) as { totalPages?: number };
      // Of 3 pages, page 2 gives next 3 and page 3 gives undefined, which ends the list. A missing
      // member yields no rows instead of an error.
      return { items: (data?.[member] ?? []) as Item[], next: page < totalPages ? page + 1 : undefined };
    },
  });
  // Has to stay below the hooks, which must run in the same order on each render.
  if (!userId && isSettled) return <SignInScene text={t('transaction.signIn')} />;

  // Also the key of the list: a React Native FlatList can't change numColumns while mounted, so
  // crossing the width limit mounts a new one.
  const columns = isWideLayout ? 2 : 1;
  return (
    <BodyContainer avoidKeyboard={false}>
      <Stack.Screen
        options={{
          headerRight: () => (
            <IconButton
              icon={<Picture source={filterIcon} style={styles.icon} />}
              label={t('transaction.filter.title')}
              onPress={onFilter}
              style={styles.filter}
            />
          ),
        }}
      />
      <PagedList
        key={columns}
        list={list}
        numColumns={columns}
        renderItem={({ item }) => <View style={[styles.cell, columns > 1 && styles.half]}>{renderRow(item)}</View>}
        ListHeaderComponent={header}
        waiting={
          <View role="status" aria-label={t('loadingModal.loading')} style={styles.waiting}>
            {SKELETON_DATA.map(({ _id }) => (
              <SkeletonRow key={_id} isHalf={columns > 1} />
            ))}
          </View>
        }
        empty={t(emptyText)}
        contentContainerStyle={styles.list}
      />
      {children}
    </BodyContainer>
  );
}

/**
 * Shares the cell style with real rows, so the minimum height of 80, the padding and the line stay
 * the same when data arrives.
 */
const SkeletonRow = ({ isHalf }: { isHalf: boolean }) => (
  <View style={[styles.cell, styles.placeholder, isHalf && styles.half]}>
    <Skeleton variant="circle" width={40} />
    <View style={styles.bars}>
      <Skeleton width="65%" height={14} />
      <Skeleton width="80%" height={12} />
    </View>
    <Skeleton width="18%" height={16} />
  </View>
);

/**
 * Two halves fill a row exactly, so the cells have padding inside and no gap between them.
 */
const styles = StyleSheet.create({
  filter: { marginRight: 8 },
  icon: { width: 24, height: 24 },
  list: { width: '100%', maxWidth: DETAIL_DESKTOP_MAX_WIDTH, alignSelf: 'center', paddingBottom: 60 },
  cell: {
    width: '100%',
    minHeight: 80,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: palette.whiteAlpha[12],
  },
  half: { width: '50%' },
  waiting: { flexDirection: 'row', flexWrap: 'wrap' },
  placeholder: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  bars: { flex: 1, gap: 8 },
});
