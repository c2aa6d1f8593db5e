/*
 * Lists the signed-in user's own comments page by page, in two columns on a wide layout and in one
 * otherwise. Requests wait until a user id is known, and the id is the list's key, so each account
 * has its own list. Deleting a comment takes it out of the loaded items without fetching the list
 * again.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { PagedList } from '@/components/kit/lists/PagedList';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { Skeleton } from '@/components/kit/Skeleton';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { NOTIFICATION_PAGE_SIZE } from '@/constants/lists';
import { globalApi } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { deleteOwnComment } from '@/services/comments/deleteOwnComment';
import type { UserComment } from '@/types/comment';
import { OwnComment } from './OwnComment';

export function OwnCommentsScreen() {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  const readerId = useAppSelector(({ auth }) => auth.user?._id);
  // A missing readerId can also mean that sign-in is still running, so this checks that it has
  // settled. In that case loading is overridden with null below, because no request will run to
  // end the waiting state.
  const isNobody = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  const list = usePagedList<UserComment>({
    key: readerId ?? '',
    enabled: readerId !== undefined,
    // With totalPages 3, page 2 gives next = 3 and page 3 gives undefined. A missing total counts
    // as 1 and ends the list.
    load: async (page = 1, signal) => {
      const params = { page, pageSize: NOTIFICATION_PAGE_SIZE };
      type Found = { data?: UserComment[]; totalPages?: number } | undefined;
      const { data } = await globalApi.get<Found>('userComments/own', { params, signal });
      return { items: data?.data ?? [], next: page < (data?.totalPages ?? 1) ? page + 1 : undefined };
    },
  });
  const remove = async ({ _id }: UserComment) => {
    // The row stays if the deletion does not succeed. The updater form works on the current items,
    // which may have grown during the request.
    if (await deleteOwnComment(_id)) list.setItems(comments => comments.filter(comment => comment._id !== _id));
  };
  // Also the key of the list, so a layout change mounts a new one; React Native's FlatList cannot
  // change numColumns in place.
  const columns = isWideLayout ? 2 : 1;
  return (
    <BodyContainer>
      <PagedList
        key={columns}
        numColumns={columns}
        list={isNobody ? { ...list, loading: null } : list}
        renderItem={({ item }) => (
          <View style={{ width: `${100 / columns}%` }}>
            <OwnComment comment={item} onRemove={remove} />
          </View>
        )}
        waiting={<Waiting columns={columns} />}
        empty={t('comment.empty')}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    </BodyContainer>
  );
}

/**
 * Multiplying by the columns keeps the number of placeholder lines equal in both layouts.
 */
const Waiting = ({ columns }: { columns: number }) => (
  <View style={styles.waiting}>
    {Array.from({ length: NOTIFICATION_PAGE_SIZE * columns }, (_, i) => (
      <View key={i} style={[styles.row, { width: `${100 / columns}%` }]}>
        <Skeleton variant="circle" width={50} />
        <View style={styles.words}>
          <Skeleton width="60%" height={14} />
          <Skeleton width="80%" height={12} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: 48 },
  waiting: { flexDirection: 'row', flexWrap: 'wrap' },
  row: { height: 80, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  words: { flex: 1, gap: 8 },
});
