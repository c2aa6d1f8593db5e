import { type Href, router } from 'expo-router';
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CardGrid } from '@/components/feed/CardGrid';
import { FailedScene } from '@/components/kit/FailedScene';
import { ListFooter } from '@/components/kit/lists/ListFooter';
import { usePull } from '@/components/kit/lists/usePull';
import { PROFILE_CONTENT_SKELETON_ROWS } from '@/constants/lists';
import { palette } from '@/constants/palette';
import type { CreatorPage } from './useCreatorPage';

/** What the creator has made of the chosen kind. */
export function WorkGrid({ page, header }: { page: CreatorPage; header: ReactElement }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { isRefreshing, pull } = usePull(page.refresh);
  const { list, type, grid } = page;
  const { items, loading, error } = list;
  return (
    <CardGrid
      items={items}
      placeholders={loading && !items.length ? grid.numColumns * PROFILE_CONTENT_SKELETON_ROWS : 0}
      columns={grid.numColumns}
      cardWidth={grid.cardWidth}
      type={type}
      onPress={({ _id }) => router.push(`/${type}s/${_id}` as Href)}
      header={header}
      footer={
        items.length || loading ? (
          <ListFooter list={list} />
        ) : error ? (
          <FailedScene error={error} retry={list.retry} />
        ) : (
          <Text role="status" style={styles.empty}>
            {t('profile.noContent')}
          </Text>
        )
      }
      padding={{ top: 0, bottom: 60 + bottom, side: grid.side }}
      refreshing={isRefreshing}
      onRefresh={pull}
      onEndReached={() => void list.loadMore()}
    />
  );
}

const styles = StyleSheet.create({
  empty: { paddingVertical: 60, color: palette.blueGray[200], fontSize: 15, textAlign: 'center' },
});
