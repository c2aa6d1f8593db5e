/*
 * Shows one kind of a creator's works as a grid under a header supplied by the caller. The data
 * and column sizes come from `page`, pulling down runs `page.refresh`, and reaching the end asks
 * the list for its next page. The footer tells apart a list in use, a failed first load and an
 * empty result.
 */
import curious from '@assets/vesk/renvi/renvi_curiosity.webp';
import { type Href, router } from 'expo-router';
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CardGrid } from '@/components/feed/CardGrid';
import { EmptyScene } from '@/components/kit/EmptyScene';
import { FailedScene } from '@/components/kit/FailedScene';
import { ListFooter } from '@/components/kit/lists/ListFooter';
import { usePull } from '@/components/kit/lists/usePull';
import { PROFILE_CONTENT_SKELETON_ROWS } from '@/constants/lists';
import type { CreatorPage } from './useCreatorPage';

/** What the creator has made of the chosen kind. */
export function WorkGrid({ page, header }: { page: CreatorPage; header: ReactElement }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { isRefreshing, pull } = usePull(page.refresh);
  const { list, type, grid } = page;
  // Placeholders need both `loading` and an empty list, so works already on screen stay there
  // during a refresh. An error with works present is left to `ListFooter`; `FailedScene` appears
  // when there is nothing else to show.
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
          <EmptyScene picture={curious} text={t('profile.noContent')} />
        )
      }
      padding={{ top: 0, bottom: 60 + bottom, side: grid.side }}
      refreshing={isRefreshing}
      onRefresh={pull}
      onEndReached={() => void list.loadMore()}
    />
  );
}
