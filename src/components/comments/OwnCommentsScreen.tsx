import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { FailedScene } from '@/components/kit/FailedScene';
import { ListFooter } from '@/components/kit/ListFooter';
import { PullRefresh } from '@/components/kit/PullRefresh';
import { Skeleton } from '@/components/kit/Skeleton';
import { usePagedList } from '@/components/kit/usePagedList';
import { usePull } from '@/components/kit/usePull';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { NOTIFICATION_PAGE_SIZE } from '@/constants/lists';
import { palette } from '@/constants/palette';
import { globalApi } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import type { UserComment } from '@/types/comment';
import { OwnComment } from './OwnComment';

/** What the reader has said, and the way back to it. */
export function OwnCommentsScreen() {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  const readerId = useAppSelector(({ auth }) => auth.user?._id);
  const isUnknown = useAppSelector(({ auth }) => !auth.signInSettled);
  const list = usePagedList<UserComment>({
    key: readerId ?? '',
    enabled: readerId !== undefined,
    load: async (page = 1, signal) => {
      const params = { page, pageSize: NOTIFICATION_PAGE_SIZE };
      type Found = { data?: UserComment[]; totalPages?: number } | undefined;
      const { data } = await globalApi.get<Found>('userComments/own', { params, signal });
      return { items: data?.data ?? [], next: page < (data?.totalPages ?? 1) ? page + 1 : undefined };
    },
  });
  const { isRefreshing, pull } = usePull(list.refresh);
  const columns = isWideLayout ? 2 : 1;
  const isWaiting = readerId === undefined ? isUnknown : list.loading !== null;
  return (
    <BodyContainer>
      <FlatList
        key={columns}
        numColumns={columns}
        data={list.items}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => (
          <View style={{ width: `${100 / columns}%` }}>
            <OwnComment comment={item} />
          </View>
        )}
        ListEmptyComponent={
          isWaiting ? (
            <Waiting columns={columns} />
          ) : list.error ? (
            <FailedScene error={list.error} retry={list.retry} />
          ) : (
            <Text role="status" style={styles.empty}>
              {t('comment.empty')}
            </Text>
          )
        }
        ListFooterComponent={<ListFooter list={list} />}
        onEndReached={list.loadMore}
        onEndReachedThreshold={0.2}
        refreshControl={<PullRefresh refreshing={isRefreshing} onRefresh={pull} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    </BodyContainer>
  );
}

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
  empty: { padding: 48, color: palette.blueGray[200], fontSize: 15, textAlign: 'center' },
  waiting: { flexDirection: 'row', flexWrap: 'wrap' },
  row: { height: 80, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  words: { flex: 1, gap: 8 },
});
